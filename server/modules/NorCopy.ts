/*
 * Leads the player along the stages in order and records each cleared one under its row id. A
 * fight or a chest must first pass nextStage; clear then writes the record, reports the progress
 * and pays the first reward. Scene boxes are separate: they need a cleared stage and are marked in
 * the last slot of its record.
 */
import type { StageState } from '../../content/protocol/NorCopy';
import type { ById } from '../../content/records';
import mapdata from '../../content/tables/mapdata';
import monster01 from '../../content/tables/monster01';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { constants } from '../../src/rules/constants';
import { LAST_STAGE, STAGE, stageId, stageNumber } from '../../src/rules/pacing';
import { type Player, refuse, serverModule, touched } from '../frame';
import { endFight } from '../shared/fights';
import { give, goods } from '../shared/holdings';
import { lastStage } from '../shared/income';
import { rowOf } from '../shared/tables';
import { canWin } from '../shared/victories';

const STARS = 3;

/** The stages of the road, one after the other: fights to win, boxes to find. */
serverModule('NorCopy', {
  // The first stage counts as cleared from the start, with its scene box still to be taken.
  fresh: () => ({ map: { 101: [1, STARS, 1, 0, 0] } }),
  login: p => p.push.NorCopy.onSetMapDB(p.my.NorCopy),
  changed: (p, _, patch) => p.push.NorCopy.onUpdateMapDB({ map: touched(p.my.NorCopy.map, patch.map).changed }),
  ready: {
    mid: p => clearUpTo(p, 294),
    /** The last stage of the road is left for the player to try. */
    full: p => clearUpTo(p, LAST_STAGE - 1),
  },
  requests: {
    challenge(p, mapNum, sceneNum, _label, _star, _power, _checks, _attributes, result) {
      const row = nextStage(p, mapNum, sceneNum, STAGE.FIGHT);
      endFight(p, G_BATTLE_TYPE_TAB.BattleLevel);
      // A reported win isn't enough: canWin must agree. Otherwise nothing is recorded and the
      // stage stays open.
      if (result !== 1 || !canWin(p, foesOf(row))) p.push.NorCopy.onChallenge({ battleResult: 0 });
      else p.push.NorCopy.onChallenge({ battleResult: 1, dropData: clear(p, row) });
    },
    takeTreasueBox(p, mapNum, sceneNum) {
      p.push.NorCopy.onTakeTreasueBox({ dropData: clear(p, nextStage(p, mapNum, sceneNum, STAGE.CHEST)) });
    },
    takeSceneBox(p, _one, mapNum, sceneNum) {
      // Map 3, scene 7 is row 307.
      const row = rowOf(mapdata, 100 * mapNum + sceneNum);
      const stage = row && p.my.NorCopy.map[row.ID];
      if (!row?.boxRewardShowIcon.length) refuse('copyscene_box_none');
      if (!stage?.[0]) refuse('copyscene_box_cond');
      if (stage[4]) refuse('copyscene_box_dup');
      // Marks the box as taken, so that a second request meets the refusal above.
      stage[4] = 1;
      p.push.NorCopy.onTakeSceneBox({ dropData: give(p, goods(row.boxRewardShowIcon, row.boxRewardShowCount)) });
    },
  },
});

type Stage = NonNullable<ReturnType<typeof rowOf<typeof mapdata.columns>>>;

/** The row of a stage; refuses unless it is the player's next one and he may enter it. */
function nextStage(p: Player, mapNum: number, sceneNum: number, kind: number): Stage {
  const row = rowOf(mapdata, 100 * mapNum + sceneNum);
  // An unknown row gives undefined here, which never equals a number, so it is refused too. After
  // stage 57 only the row numbered 58 passes.
  const isNext = row?.mapdataID === stageNumber(lastStage(p)) + 1;
  if (!isNext || row.mapType !== kind || p.my.Player.level < row.openLv) refuse('copyscene_challenge_active');
  return row;
}

/**
 * Ids without a monster row are dropped, so the list may hold fewer than six foes.
 */
const foesOf = (row: Stage) => [row.monster1, row.monster2, row.monster3, row.monster4, row.monster5, row.monster6].flatMap(id => rowOf(monster01, id) ?? []);

function clear(p: Player, row: Stage) {
  // Replaces the whole record, box mark included, so call it only for a stage not cleared before.
  p.my.NorCopy.map[row.ID] = [1, STARS, 1, 0, 0];
  p.did(constants.T_BATTLE_LEVEL, 1, row.ID);
  return give(p, goods(row.firstRewardShowIcon, row.firstRewardShowCount));
}

/** Fills a ready-made account: clears the stages up to `last`, with all boxes taken but the last two. */
function clearUpTo(p: Player, last: number): void {
  // With `last` at 294, stages 2 to 278 have their box marked as taken, and 279 to 294 don't.
  for (let stage = 2; stage <= last; stage++) p.my.NorCopy.map[stageId(stage)] = [1, STARS, 1, 0, stage < last - 15 ? 1 : 0];
  p.my.NorCopy.map[101]![4] = 1;
  p.did(constants.T_BATTLE_LEVEL, 1, stageId(last));
}

declare module '../frame' {
  interface Save {
    NorCopy: { map: ById<StageState> };
  }
}
