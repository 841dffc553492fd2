/*
 * Runs a star-rated stage mode whose saved state is the best star count per stage, the highest box
 * threshold taken per chapter and the day's free sweeps. A fight raises a stage's stars and pays
 * only for the newly gained ones. Those stars feed three checks: whether the next chapter opens,
 * which boxes can be taken and whether a chapter can be swept. The request handlers just write to
 * the save and answer with the goods; login sends the whole record, and the change hook sends the
 * parts that a patch touches.
 */
import type { TrialChapter, TrialStage } from '../../content/protocol/ConditionMap';
import type { ById } from '../../content/records';
import conditionmap from '../../content/tables/conditionmap';
import conditionmapdata from '../../content/tables/conditionmapdata';
import monster07 from '../../content/tables/monster07';
import pet from '../../content/tables/pet';
import { ADVERT } from '../../src/rules/adverts';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { constants } from '../../src/rules/constants';
import { goodsOf } from '../../src/rules/eventgoods';
import { total } from '../../src/rules/maths';
import { stageNumber } from '../../src/rules/pacing';
import { PRIVILEGE } from '../../src/rules/privileges';
import { boxesOf, canMeet, conditionsOf, isChapterOpen, STARS, trialId } from '../../src/rules/trials';
import { type Player, refuse, serverModule } from '../frame';
import { needLevel, vipOf } from '../shared/allowances';
import { endFight } from '../shared/fights';
import { teamOf } from '../shared/heroes';
import { give, take } from '../shared/holdings';
import { lastStage } from '../shared/income';
import { privilegeOf } from '../shared/privileges';
import { rowOf, rowsOf, setting } from '../shared/tables';
import { canWin, foesIn } from '../shared/victories';

/** The Trials: stages with three stars each, boxes for a chapter's stars, and sweeps of the chapters that are passed. */
serverModule('ConditionMap', {
  // A stage or chapter without an entry counts as 0 everywhere, so nothing has to be filled in
  // when tables grow.
  fresh: () => ({ sweeps: 0, stars: {}, claimed: {} }),
  login(p) {
    const ids = Object.keys(p.my.ConditionMap.stars).map(Number);
    p.push.ConditionMap.onSetConditionMapDB({
      sweeps: p.my.ConditionMap.sweeps,
      star: allStars(p),
      chapterListDB: chapters(p, ids.map(chapterOf)),
      progressListDB: stages(p, ids),
    });
  },
  changed(p, { sweeps }, patch) {
    const ids = Object.keys(patch.stars ?? {}).map(Number);
    // A chapter's entry carries both its stars and its box progress, so a change to either one
    // sends it again. A chapter named by several stages goes out once, because chapters() removes
    // duplicates.
    const chapterListDB = chapters(p, [...ids.map(chapterOf), ...Object.keys(patch.claimed ?? {}).map(Number)]);
    if (ids.length) p.push.ConditionMap.onUpdateProgressDB({ progressListDB: stages(p, ids) });
    if (ids.length) p.push.ConditionMap.onUpdateStarDB({ star: allStars(p) });
    if (chapterListDB.length) p.push.ConditionMap.onUpdateChapterDB({ chapterListDB });
    if (sweeps !== undefined) p.push.ConditionMap.onUpdateSweepsDB({ sweeps });
  },
  // Only the free sweeps are daily; stars and claimed boxes stay.
  midnight(p) {
    p.my.ConditionMap.sweeps = 0;
  },
  adverts: { [ADVERT.TRIAL_SWEEP]: p => sweepGoods(p, rowsOf(conditionmap).findLast(({ ID }) => isPassed(p, ID))?.ID ?? 1) },
  ready: {
    mid: p => passUpTo(p, trialId(3, 2)),
    full: p => passUpTo(p, trialId(24, 4)),
  },
  requests: {
    challenge(p, chapter, stage, _label, stars, _power, _checks, _attributes, result) {
      needLevel(p, 'open_lv_conditionmap');
      const mine = p.my.ConditionMap.stars;
      // The ID is computed from the client's numbers, so the mapNum test below catches both a
      // missing row and an ID that belongs to another chapter. The test for the stage before
      // relies on consecutive IDs within a chapter.
      const row = rowOf(conditionmapdata, trialId(chapter, stage));
      if (row?.mapNum !== chapter || !isOpen(p, chapter) || (stage > 1 && !mine[row.ID - 1])) refuse('copyscene_challenge_active');
      if (stars > STARS) refuse('common_game_praram');
      endFight(p, G_BATTLE_TYPE_TAB.BattleTrialRoad);
      // The reported victory counts only if canWin agrees. A lost fight leaves stars and counters
      // as they were.
      if (result !== 1 || !stars || !canWin(p, foesIn(monster07, row, 'monster'))) return p.push.ConditionMap.onChallenge({ battleResult: 0 });

      const team = teamOf(p).map(([, { id }]) => ({ petID: id, camp: rowOf(pet, id)!.camp }));
      const possible = conditionsOf(row).filter(condition => canMeet(condition, team)).length;
      const before = mine[row.ID] ?? 0;
      // The reported stars are capped by the conditions this team can meet, and a worse replay
      // can't lower the record. With 1 star before, 3 reported and 2 possible, the stage now has
      // 2, and the slice(1, 2) below pays the second star's reward alone. Without an improvement
      // the slice is empty.
      mine[row.ID] = Math.max(before, Math.min(stars, possible));
      // Counts stages won for the first time, not fights; passUpTo reports its stages to the same
      // counter.
      if (!before) p.did(constants.T_TRIAL_CNT);
      p.push.ConditionMap.onChallenge({ battleResult: 1, dropData: give(p, goodsOf(row, 'starReward', 'rewardNum').slice(before, mine[row.ID])) });
    },
    sweeps(p, chapter) {
      // Comes before the payment, so that a chapter which can't be swept costs neither a free
      // sweep nor an item.
      const goods = sweepGoods(p, chapter);
      const free = vipOf(p).conditionmapcleanuptime + privilegeOf(p, PRIVILEGE.TRIAL_SWEEPS);
      // The counter stops at the free allowance; sweeps paid with the item don't raise it.
      if (p.my.ConditionMap.sweeps < free) p.my.ConditionMap.sweeps++;
      else take(p, { [setting('conditionmap_cleanup_item')]: 1 }, 'copyscene_mopup_num');
      p.push.ConditionMap.onTakeAward({ dropData: give(p, goods) });
    },
    takeAward(p, chapter) {
      const { claimed } = p.my.ConditionMap;
      const reached = boxesOf(rowOf(conditionmap, chapter) ?? refuse('copyscene_box_none')).filter(({ need }) => need <= starsIn(p, chapter));
      const waiting = reached.filter(({ need }) => need > (claimed[chapter] ?? 0));
      if (!waiting.length) refuse(reached.length ? 'copyscene_box_dup' : 'copyscene_box_star');
      // One number stands for all boxes taken, which works only while boxesOf lists them by rising
      // need. With boxes at 3, 6 and 9 stars, 7 stars and 3 claimed, the box at 6 is paid and 6 is
      // stored.
      claimed[chapter] = waiting.at(-1)!.need;
      const goods = waiting.flatMap(box => box.goods);
      p.push.ConditionMap.onTakeAward({ dropData: give(p, goods) });
    },
  },
});

const chapterOf = (id: number) => rowOf(conditionmapdata, id)!.mapNum;
/**
 * Gives one number for each stage of the chapter, 0 if it isn't won; the empty array drops stages
 * of other chapters.
 */
const starsOfStages = (p: Player, chapter: number) =>
  rowsOf(conditionmapdata).flatMap(({ ID, mapNum }) => (mapNum === chapter ? (p.my.ConditionMap.stars[ID] ?? 0) : []));
const starsIn = (p: Player, chapter: number) => total(starsOfStages(p, chapter));
const allStars = (p: Player) => total(Object.values(p.my.ConditionMap.stars));
/**
 * An empty list passes too, so for a chapter without stages it is the row test in sweepGoods that
 * refuses.
 */
const isPassed = (p: Player, chapter: number) => starsOfStages(p, chapter).every(Boolean);

function isOpen(p: Player, chapter: number): boolean {
  // The first chapter has no predecessor, and isChapterOpen gets undefined for it.
  const before = chapter > 1 ? { isPassed: isPassed(p, chapter - 1), stars: starsIn(p, chapter - 1) } : undefined;
  return isChapterOpen(rowOf(conditionmap, chapter)!, stageNumber(lastStage(p)), before);
}

function sweepGoods(p: Player, chapter: number) {
  needLevel(p, 'open_lv_conditionmap');
  const row = rowOf(conditionmap, chapter);
  if (!row || !isPassed(p, chapter)) refuse('copyscene_mopup_active');
  return goodsOf(row, 'cleanupReward', 'cleanupRewardNum');
}

// ---- the client's record ----

const chapters = (p: Player, ids: readonly number[]): TrialChapter[] =>
  [...new Set(ids)].map(id => ({ chapter_id: id, star: starsIn(p, id), reward_progress: p.my.ConditionMap.claimed[id] ?? 0 }));
const stages = (p: Player, ids: readonly number[]): TrialStage[] =>
  ids.map(id => ({ chapter_id: chapterOf(id), progress_id: rowOf(conditionmapdata, id)!.sceneNum, star: p.my.ConditionMap.stars[id], first_time: 1 }));

/** A ready-made account has come this far; in its last two chapters stars are missing and boxes wait. */
function passUpTo(p: Player, last: number): void {
  const { stars, claimed } = p.my.ConditionMap;
  const passed = rowsOf(conditionmapdata).filter(({ ID }) => ID <= last);
  for (const { ID, mapNum, sceneNum } of passed) {
    // If the last stage is in chapter 3, only chapter 1 is old. Chapters 2 and 3 miss a star on
    // each even stage and get no claimed entry.
    const isOld = mapNum < chapterOf(last) - 1;
    stars[ID] = isOld || sceneNum % 2 ? STARS : STARS - 1;
    // Each stage overwrites the value of the one before, so the chapter's last row must come last
    // for the total to be right.
    if (isOld) claimed[mapNum] = STARS * sceneNum;
  }
  p.did(constants.T_TRIAL_CNT, passed.length);
}

declare module '../frame' {
  interface Save {
    /** sweeps: the free ones used today. stars: the best of each stage that is won. claimed: by chapter, the stars up to which its boxes are taken. */
    ConditionMap: { sweeps: number; stars: ById<number>; claimed: ById<number> };
  }
}
