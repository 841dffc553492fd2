import { table } from '../schema';

const activityachieve = table(
  'activityachieve',
  {
    ID: 'int',
    needLevel: 'int',
    seriesPos: 'int',
    lastID: 'int',
    condType: 'int',
    condParam: 'intarray',
    awardObjID: 'intarray',
    awardObjNum: 'intarray',
    score: 'int',
    code: 'string',
    jump: 'int',
  },
  [],
);
export default activityachieve;
declare module '../schema' {
  interface Tables {
    activityachieve: typeof activityachieve;
  }
}
