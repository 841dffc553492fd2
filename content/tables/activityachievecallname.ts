import { table } from '../schema';

const activityachievecallname = table(
  'activityachievecallname',
  {
    id: 'int',
    condType1: 'int',
    condType2: 'int',
    condType3: 'int',
    condParam1: 'int',
    condParam2: 'int',
    condParam3: 'int',
    desc1: 'text',
    desc2: 'text',
    desc3: 'text',
    awardObjID1: 'int',
    awardObjID2: 'int',
    awardObjNum1: 'int',
    awardObjNum2: 'int',
    code: 'string',
  },
  [],
);
export default activityachievecallname;
declare module '../schema' {
  interface Tables {
    activityachievecallname: typeof activityachievecallname;
  }
}
