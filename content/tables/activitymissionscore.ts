import { table } from '../schema';

const activitymissionscore = table(
  'activitymissionscore',
  {
    ID: 'int',
    levelMin: 'int',
    levelMax: 'int',
    index: 'int',
    score: 'int',
    awardObjID: 'intarray',
    awardObjNum: 'intarray',
  },
  [],
);
export default activitymissionscore;
declare module '../schema' {
  interface Tables {
    activitymissionscore: typeof activitymissionscore;
  }
}
