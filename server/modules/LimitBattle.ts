import type { TimedRaid } from '../../content/protocol/LimitBattle';
import type { ById } from '../../content/records';
import limittimeboss from '../../content/tables/limittimeboss';
import limittimebossdata from '../../content/tables/limittimebossdata';
import { MONEY } from '../../content/world/money';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { ROWS_A_LEVEL } from '../../src/rules/challenges';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT } from '../../src/rules/events';
import { type Player, refuse, serverModule } from '../frame';
import { eventType } from '../shared/events';
import { endFight } from '../shared/fights';
import { give } from '../shared/holdings';
import { isAround } from '../shared/people';
import { rowOf, rowsOf } from '../shared/tables';
import { canBeatArmy } from '../shared/victories';
import { nameFor } from '../shared/wording';
import { sendMail } from './AwardCenter';

const { BattleLimitBattle } = G_BATTLE_TYPE_TAB;
/**
 * The levels by which the first foes are weaker than the player's own. Who pays nothing and plays daily then wins on the first day of any raid, and passes some
 * ten of its stages: eight to thirteen, in the second week as in the sixth.
 */
const LEVELS_BELOW = 8;
const firstLevel = (p: Player) => ROWS_A_LEVEL * (p.my.Player.level - LEVELS_BELOW);
const FIRST_TO_CLEAR = { letter: 23, goods: { [MONEY.CARDS]: 1 } };

/** The Timed Raid as an event. A run keeps the stages passed, and the row of limittimebossdata that its foes start from. */
const raid = eventType(EVENT.TIMED_RAID, {
  rows: () => ({ cases: {} }),
  fresh: p => ({ stage: 0, level: firstLevel(p) }),
  ready: {
    mid: (p, { state }) => Object.assign(state, { stage: 2, level: ROWS_A_LEVEL * (p.my.Player.level - 10) }),
    full: (p, { state }) => Object.assign(state, { stage: 7, level: ROWS_A_LEVEL * (p.my.Player.level - 30) }),
  },
});

/** What is remembered of a fight: how far he was in which run. */
type Begun = { stage: number; level: number; closes: number };

/** The Timed Raid: twenty stages while its event runs, and the name of whoever cleared each of them first. */
serverModule('LimitBattle', {
  world: () => ({ firsts: {} }),
  /** Runs had begun at the player's own level, with smaller steps from stage to stage. */
  renew(p) {
    const run = raid.find(p);
    if (run) run.state.level = Math.min(run.state.level, firstLevel(p));
  },
  worldMidnight({ world, now }) {
    const { firsts } = world.LimitBattle;
    for (const closes of Object.keys(firsts).map(Number)) if (closes <= now) delete firsts[closes];
  },
  shares: { redPoint: p => ({ limitBattleStage: raid.find(p)?.state.stage ?? 0 }) },
  fights: {
    [BattleLimitBattle](p): Begun {
      const { state, closes } = raid(p);
      return { ...state, closes };
    },
  },
  requests: {
    query(p) {
      p.push.LimitBattle.onSetLimitBattleDB(recordOf(p));
      p.push.LimitBattle.onQuery({});
    },
    challenge(p) {
      const begun = endFight<Begun>(p, BattleLimitBattle)?.memo;
      // a fight may last longer than its raid
      const run = begun && begun.closes !== raid.find(p)?.closes ? undefined : raid(p);
      const { stage, level } = run?.state ?? begun!;
      const row = rowOf(limittimeboss, stage + 1) ?? refuse('copyscene_challenge_active');
      const strength = rowOf(limittimebossdata, level + row.petLv) ?? rowsOf(limittimebossdata).at(-1)!;
      if (!canBeatArmy(p, row, 'petId', strength)) return p.push.LimitBattle.onChallenge({ battleResult: 0 });
      if (run) pass(p, run);
      p.push.LimitBattle.onChallenge({ battleResult: 1, dropData: give(p, goodsOf(row, 'reward', 'num')) });
    },
  },
});

/** The player who was first to clear a stage, unless p doesn't see him. */
function firstTo(p: Player, closes: number, stage: number): Player | undefined {
  const id = p.world.LimitBattle.firsts[closes]?.[stage];
  return id && isAround(p, p.player(id)) ? p.player(id) : undefined;
}

/** Books the next stage, and honours whoever is the first there. */
function pass(p: Player, { state, closes }: ReturnType<typeof raid>): void {
  const stage = ++state.stage;
  const firsts = (p.world.LimitBattle.firsts[closes] ??= {});
  if (!firstTo(p, closes, stage)) {
    firsts[stage] = p.id;
    sendMail(p, FIRST_TO_CLEAR.letter, FIRST_TO_CLEAR.goods, { stage });
  }
  p.push.LimitBattle.onUpdateLimitBattleDB(recordOf(p));
}

function recordOf(p: Player): TimedRaid {
  const { state, closes } = raid(p);
  const passList = Object.keys(p.world.LimitBattle.firsts[closes] ?? {}).flatMap(stage => {
    const first = firstTo(p, closes, Number(stage));
    return first ? [[stage, { name: nameFor(p, first), face: first.my.Player.face }]] : [];
  });
  return { limitDB: state, passList: Object.fromEntries(passList) };
}

declare module '../frame' {
  interface World {
    /** The player who was first, by the closing time of the run and then by stage. */
    LimitBattle: { firsts: ById<ById<number>> };
  }
}
