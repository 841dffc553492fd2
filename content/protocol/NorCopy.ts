/*
 * Declares the messages for stages addressed by mapNum and sceneNum: fighting them and taking
 * chests. Progress comes as StageState tuples that are read by position: [1, 3, 2, 0, 1] is a won
 * stage with 3 stars, 2 times, no resets and its chest taken.
 */
import type { BattleReply, ById, CheckList, Dropped, TeamAttributes } from '../records';
import { data, int, json, module, string } from '../schema';

/** What a player has of one stage. cleared: above 0 once it is won; box: 1 once its chest is taken. */
export type StageState = [cleared: number, star: number, times: number, resets: number, box: number];

/**
 * takeSceneBox puts one ahead of mapNum and sceneNum, while the other two calls start with mapNum.
 */
const NorCopy = module(
  55,
  {
    challenge: [
      int('mapNum'),
      int('sceneNum'),
      string('label'),
      int('star'),
      int('checkFP'),
      json<CheckList>('checkList'),
      json<TeamAttributes>('checkPetAttr'),
      int('result'),
    ],
    takeSceneBox: [int('one'), int('mapNum'), int('sceneNum')],
    takeTreasueBox: [int('mapNum'), int('sceneNum')],
  },
  {
    onSetMapDB: data<{ map: ById<StageState> }>(),
    onUpdateMapDB: data<{ map: ById<StageState> }>(),
    onChallenge: data<BattleReply>(),
    onTakeSceneBox: data<Dropped>(),
    onTakeTreasueBox: data<Dropped>(),
  },
);
export default NorCopy;
declare module '../schema' {
  interface Protocol {
    NorCopy: typeof NorCopy;
  }
}
