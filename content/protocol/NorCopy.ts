import { data, int, json, module, string } from '../schema';

const NorCopy = module(
  55,
  {
    challenge: [
      int('mapNum'),
      int('sceneNum'),
      string('label'),
      int('three'),
      json<any>('power'),
      json<any>('checkList'),
      json<any>('attrs'),
      json<any>('result'),
    ],
    takeSceneBox: [int('one'), int('mapNum'), int('sceneNum')],
    takeTreasueBox: [int('mapNum'), int('sceneNum')],
  },
  {
    onSetMapDB: data<any>(),
    onUpdateMapDB: data<any>(),
    onChallenge: data<any>(),
    onTakeSceneBox: data<any>(),
    onTakeTreasueBox: data<any>(),
  },
);
export default NorCopy;
declare module '../schema' {
  interface Protocol {
    NorCopy: typeof NorCopy;
  }
}
