import { table } from '../schema';

const biaojuactivetasklevel = table(
  'biaojuactivetasklevel',
  {
    id: 'int',
    exp: 'int',
    baseHorseNum: 'int',
    taskQuality: 'intarray',
    taskProb: 'intarray',
    levelDesc: 'text',
  },
  [],
);
export default biaojuactivetasklevel;
declare module '../schema' {
  interface Tables {
    biaojuactivetasklevel: typeof biaojuactivetasklevel;
  }
}
