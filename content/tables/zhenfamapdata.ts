import { table } from '../schema';

const zhenfamapdata = table(
  'zhenfamapdata',
  {
    id: 'int',
    groupId: 'int',
    difficulty: 'int',
    background: 'int',
    monsterID: 'int',
    atkcount1: 'int',
    atkcount2: 'int',
    atkcount3: 'int',
    atkcount4: 'int',
    atkcount5: 'int',
    atkcount6: 'int',
    atkcount7: 'int',
    atkcount8: 'int',
    atkcount9: 'int',
    atkcount10: 'int',
    skill1: 'int',
    skill2: 'int',
    skill3: 'int',
    skill4: 'int',
    skill5: 'int',
    skill6: 'int',
    skill7: 'int',
    skill8: 'int',
    skill9: 'int',
    skill10: 'int',
    needLevel: 'int',
    power: 'int',
    rewardId1: 'int',
    rewardId2: 'int',
    rewardId3: 'int',
    rewardId4: 'int',
    rewardCount1: 'int',
    rewardCount2: 'int',
    rewardCount3: 'int',
    rewardCount4: 'int',
  },
  [],
);
export default zhenfamapdata;
declare module '../schema' {
  interface Tables {
    zhenfamapdata: typeof zhenfamapdata;
  }
}
