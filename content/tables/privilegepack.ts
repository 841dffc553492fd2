import { table } from '../schema';

const privilegepack = table(
  'privilegepack',
  {
    id: 'int',
    unlockLevel: 'int',
    name: 'text',
    pageModel: 'int',
    bgRes: 'string',
    privilegeDesc1: 'text',
    privilegeDesc2: 'text',
    privilegeId1: 'int',
    privilegeId2: 'int',
    privilegeId3: 'int',
    privilegeId4: 'int',
    privilegeId5: 'int',
    privilegeId6: 'int',
    privilegeId7: 'int',
    privilegeId8: 'int',
    privilegeId9: 'int',
    privilegeId10: 'int',
    privilegeId11: 'int',
    privilegeId12: 'int',
    costMonth: 'int',
    costForever: 'int',
    reward1: 'intarray',
    rewardNum1: 'intarray',
    reward2: 'intarray',
    rewardNum2: 'intarray',
  },
  [],
);
export default privilegepack;
declare module '../schema' {
  interface Tables {
    privilegepack: typeof privilegepack;
  }
}
