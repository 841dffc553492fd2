/*
 * Runs a series of fights that is rolled in full when it begins. setOut draws the armies and their
 * strength, challenge lets the player fight the next barrier and pays him, and at fixed intervals
 * offer lays out boons, one of which must be chosen before the march goes on. The chosen boons
 * count in the fights that follow. catchUp starts the first run and grants resets; it is called at
 * midnight, by the pulse and before requests that depend on it.
 */
import type { ExpeditionRecord } from '../../content/protocol/Expedition';
import expeditionbuff from '../../content/tables/expeditionbuff';
import expeditiondata from '../../content/tables/expeditiondata';
import expeditiongroup from '../../content/tables/expeditiongroup';
import pet from '../../content/tables/pet';
import { barrierRows } from '../../content/world/expedition';
import { range } from '../../content/world/words';
import { ADVERT } from '../../src/rules/adverts';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { BARRIERS, BOON_EVERY, ROWS_A_LEVEL } from '../../src/rules/challenges';
import { pick, wholeBetween } from '../../src/rules/chance';
import { COST_COUNT_TYPE, constants } from '../../src/rules/constants';
import { goodsOf } from '../../src/rules/eventgoods';
import { addBoons, EVERY_CAMP, ON_TEAM } from '../../src/rules/scaledfoes';
import { type Player, refuse, serverModule } from '../frame';
import { hasLevel, needLevel, payIngots, priceOf } from '../shared/allowances';
import { endFight } from '../shared/fights';
import { give } from '../shared/holdings';
import { rowOf, rowsOf, setting } from '../shared/tables';
import { canBeatArmy } from '../shared/victories';

const OFFERED = 3;
const MOST_ARMIES = 3;
/** The weights with which boons are offered, by quality. A boon for every camp weighs as much as the four single-camp ones together. */
const WEIGHTS: Readonly<Record<number, number>> = { 3: 6, 4: 3, 5: 1 };

/** The Expedition: twenty barriers made for the level at which the run began, with boons on the way. */
serverModule('Expedition', {
  // An empty barrier list means that no run has begun; catchUp looks for barrier 1 to tell.
  fresh: p => ({ barrierID: 0, barrier: {}, buff: [], choose: [], refreshNum: 0, resetNum: 0, resetTime: p.now }),
  login: p => p.push.Expedition.onSetExpeditionDB(p.my.Expedition),
  changed: (p, fields) => p.push.Expedition.onUpdateExpeditionDB(fields),
  midnight: catchUp,
  pulse: catchUp,
  inBattle(p, battleType, kind, attr) {
    // Boons may be meant for a single camp, so the hero's camp is looked up and passed along.
    if (battleType === G_BATTLE_TYPE_TAB.BattleExpedition) addBoons(attr, boonsOf(p), ON_TEAM, rowOf(pet, kind)!.camp);
  },
  adverts: { [ADVERT.EXPEDITION_BOONS]: p => void offerAgain(p) },
  ready: {
    mid: p => march(p, 4),
    full: p => march(p, 7),
  },
  requests: {
    query(p) {
      catchUp(p);
      p.push.Expedition.onQuery({});
    },
    reset(p) {
      needLevel(p, 'open_lv_expedition');
      // A pause that has just ended counts at once, without waiting for the next pulse.
      catchUp(p);
      if (!p.my.Expedition.resetNum) refuse('expedition_reset_max');
      setOut(p);
      p.push.Expedition.onReset({});
    },
    challenge(p, barrier, sort) {
      const run = p.my.Expedition;
      if (!hasLevel(p, 'open_lv_expedition')) refuse('expedition_level');
      if (run.barrierID >= BARRIERS) refuse('expedition_completed');
      if (barrier <= run.barrierID) refuse('expedition_dup');
      if (run.choose.length) refuse('expedition_choose');
      // Only the very next barrier can be fought, and sort names one of the armies waiting there.
      // A wrong number for either is refused.
      const { army, level } = (barrier === run.barrierID + 1 && run.barrier[barrier]?.[sort]) || refuse('expedition_cond');
      endFight(p, G_BATTLE_TYPE_TAB.BattleExpedition);
      const strength = rowOf(expeditiongroup, level)!;
      // A defeat leaves the run as it is, so the same barrier can be tried again.
      if (!canBeatArmy(p, rowOf(expeditiondata, army)!, 'monster', strength, boonsOf(p))) return p.push.Expedition.onChallenge({ battleResult: 0 });
      run.barrierID = barrier;
      if (barrier % BOON_EVERY === 0) run.choose = offer(p);
      p.did(constants.T_EXPEDITION_FINSH);
      // The row that sets the strength of the foes also holds the reward.
      p.push.Expedition.onChallenge({ battleResult: 1, dropData: give(p, goodsOf(strength, 'reward', 'num')) });
    },
    chooseBuff(p, id) {
      const run = p.my.Expedition;
      if (!run.choose.includes(id)) refuse('common_game_praram');
      run.buff.push(id);
      // Clearing the offer opens the way to the next barrier.
      run.choose = [];
      p.push.Expedition.onChooseBuff({});
    },
    refreshBuff(p) {
      offerAgain(p);
      // The count goes up first, so the first refresh of a run is priced as number 1. The new
      // offer is already rolled, but a refused payment undoes it. Refreshing through an advert
      // doesn't raise the count.
      payIngots(p, priceOf(COST_COUNT_TYPE.EXPEDITION_BUFF_REFRESH, ++p.my.Expedition.refreshNum));
      p.push.Expedition.onRefreshBuff({});
    },
  },
});

const boonsOf = (p: Player) => p.my.Expedition.buff.map(id => rowOf(expeditionbuff, id)!);

/** Begins the first run when the player reaches the level; later, grants a reset once the pause is over. */
function catchUp(p: Player): void {
  const run = p.my.Expedition;
  if (!hasLevel(p, 'open_lv_expedition')) return;
  // setOut also starts the pause, so a new run begins without a reset.
  if (!run.barrier[1]) setOut(p);
  // After the clock was set back the start would lie in the future and the pause would last too
  // long; it then counts from now.
  run.resetTime = Math.min(run.resetTime, p.now);
  // Set to 1 and not added to, so resets don't pile up and calling this often does no harm.
  if (p.now - run.resetTime >= setting('expedition_reset_times')) run.resetNum = 1;
}

function setOut(p: Player): void {
  // Armies are removed from this list as they are drawn, so none appears twice in a run. Twenty
  // barriers may use up to 16 * 3 + 4 = 52 of them, and the table must have that many.
  const armies = rowsOf(expeditiondata).map(({ ID }) => ID);
  const meet = (barrier: number) => ({
    army: armies.splice(wholeBetween(0, armies.length - 1, p.random), 1)[0],
    level: ROWS_A_LEVEL * p.my.Player.level + wholeBetween(...barrierRows(barrier), p.random),
  });
  // every fifth barrier is held by a single army
  const waiting = (barrier: number) => range(barrier % 5 ? wholeBetween(2, MOST_ARMIES, p.random) : 1).map(sort => [sort, meet(barrier)]);
  const barrier = Object.fromEntries(range(BARRIERS).map(n => [n, Object.fromEntries(waiting(n))]));
  Object.assign(p.my.Expedition, { barrierID: 0, barrier, buff: [], choose: [], refreshNum: 0, resetNum: 0, resetTime: p.now });
}

/** Rolls the boons to choose from, each of another kind. */
function offer(p: Player): number[] {
  // Each boon is put in as often as it weighs: 6 times at quality 3, or 24 times if it is for
  // every camp. Each quality in the table needs a weight, since Array throws without a valid
  // length.
  let lots = rowsOf(expeditionbuff).flatMap(boon => Array<typeof boon>(WEIGHTS[boon.effectQuality] * (boon.campNum === EVERY_CAMP ? 4 : 1)).fill(boon));
  return range(OFFERED).map(() => {
    const { id, effectType } = pick(lots, p.random);
    // Removes all boons of the kind just drawn, so the table must hold at least as many kinds as
    // are offered.
    lots = lots.filter(boon => boon.effectType !== effectType);
    return id;
  });
}

function offerAgain(p: Player): void {
  if (!p.my.Expedition.choose.length) refuse('insufficient_conditions');
  p.my.Expedition.choose = offer(p);
}

/** Fills a ready-made account: its Expedition has reached this barrier. */
function march(p: Player, barrierID: number): void {
  setOut(p);
  // One boon for each offer passed on the way. Nothing is left to choose, so the next barrier can
  // be fought at once.
  Object.assign(p.my.Expedition, { barrierID, buff: offer(p).slice(0, Math.floor(barrierID / BOON_EVERY)) });
}

declare module '../frame' {
  interface Save {
    Expedition: ExpeditionRecord;
  }
}
