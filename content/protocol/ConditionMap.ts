import { data, int, json, module, string } from '../schema';

const ConditionMap = module(
  26,
  {
    challenge: [
      int('chapter'),
      int('stage'),
      string('label'),
      int('stars'),
      int('power'),
      json<any>('checkList'),
      json<any>('attributesByTeam'),
      int('result'),
      json<any>('emptyObject'),
    ],
    sweeps: [int('chapter')],
    takeAward: [int('chapter')],
  },
  {
    onSetConditionMapDB: data<any>(),
    onUpdateChapterDB: data<any>(),
    onUpdateProgressDB: data<any>(),
    onUpdateSweepsDB: data<any>(),
    onTakeAward: data<any>(),
    onUpdateStarDB: data<any>(),
    onChallenge: data<any>(),
  },
);
export default ConditionMap;
declare module '../schema' {
  interface Protocol {
    ConditionMap: typeof ConditionMap;
  }
}
