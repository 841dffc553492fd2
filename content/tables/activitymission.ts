import { table } from '../schema';

const activitymission = table(
  'activitymission',
  {
    ID: 'int',
    levelMin: 'int',
    levelMax: 'int',
    condType: 'int',
    condParam: 'intarray',
    awardObjID: 'intarray',
    awardObjNum: 'intarray',
    score: 'int',
    desc: 'text',
    folder: 'string',
    code: 'string',
    jump: 'int',
    order: 'int',
  },
  [],
);
export default activitymission;
declare module '../schema' {
  interface Tables {
    activitymission: typeof activitymission;
  }
}
