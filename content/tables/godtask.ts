import { table } from '../schema';

const godtask = table(
  'godtask',
  {
    ID: 'int',
    godID: 'int',
    godLv: 'int',
    taskType1: 'int',
    taskType2: 'int',
    taskType3: 'int',
    taskType4: 'int',
    taskValue1: 'intarray',
    taskValue2: 'intarray',
    taskValue3: 'intarray',
    taskValue4: 'intarray',
    taskReward1: 'int',
    taskReward2: 'int',
    taskReward3: 'int',
    taskReward4: 'int',
    rewardNum1: 'int',
    rewardNum2: 'int',
    rewardNum3: 'int',
    rewardNum4: 'int',
    effectType: 'int',
    effectValue: 'number',
    name: 'text',
    godIcon: 'string',
    obtainWay1: 'int',
    obtainWay2: 'int',
    obtainWay3: 'int',
    obtainWay4: 'int',
  },
  [],
);
export default godtask;
declare module '../schema' {
  interface Tables {
    godtask: typeof godtask;
  }
}
