import type { TimedRaid } from '../../content/protocol/LimitBattle';
import type { ById } from '../../content/records';
import limittimeboss from '../../content/tables/limittimeboss';
import limittimebossdata from '../../content/tables/limittimebossdata';
import { MONEY } from '../../content/world/money';
import { ROWS_A_LEVEL } from '../../src/rules/challenges';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT } from '../../src/rules/events';
import { type Player, refuse, serverModule } from '../frame';
import { eventType } from '../shared/events';
import { give } from '../shared/holdings';
import { rowOf, rowsOf } from '../shared/tables';
import { canBeatArmy } from '../shared/victories';
import { sendMail } from './AwardCenter';

const FIRST_TO_CLEAR = { letter: 23, goods: { [MONEY.CARDS]: 1 } };

/** The Timed Raid as an event. A run keeps the stages passed, and the row of limittimebossdata that its foes start from. */
const raid = eventType(EVENT.TIMED_RAID, {
  rows: () => ({ cases: {} }),
  fresh: p => ({ stage: 0, level: ROWS_A_LEVEL * p.my.Player.level }),
  ready: {
    mid: (p, { state }) => Object.assign(state, { stage: 2, level: ROWS_A_LEVEL * (p.my.Player.level - 10) }),
    full: (p, { state }) => Object.assign(state, { stage: 7, level: ROWS_A_LEVEL * (p.my.Player.level - 30) }),
  },
});

/** The Timed Raid: twenty stages while its event runs, and the name of whoever cleared each of them first. */
serverModule('LimitBattle', {
  world: () => ({ firsts: {} }),
  worldMidnight({ world, now }) {
    const { firsts } = world.LimitBattle;
    for (const closes of Object.keys(firsts).map(Number)) if (closes <= now) delete firsts[closes];
  },
  shares: { redPoint: p => ({ limitBattleStage: raid.find(p)?.state.stage ?? 0 }) },
  requests: {
    query(p) {
      p.push.LimitBattle.onSetLimitBattleDB(recordOf(p));
      p.push.LimitBattle.onQuery({});
    },
    challenge(p) {
      const { state, closes } = raid(p);
      const row = rowOf(limittimeboss, state.stage + 1) ?? refuse('copyscene_challenge_active');
      const strength = rowOf(limittimebossdata, state.level + row.petLv) ?? rowsOf(limittimebossdata).at(-1)!;
      if (!canBeatArmy(p, row, 'petId', strength)) return p.push.LimitBattle.onChallenge({ battleResult: 0 });
      const stage = ++state.stage;
      const firsts = (p.world.LimitBattle.firsts[closes] ??= {});
      if (!firsts[stage]) {
        firsts[stage] = p.id;
        sendMail(p, FIRST_TO_CLEAR.letter, FIRST_TO_CLEAR.goods, { stage });
      }
      p.push.LimitBattle.onUpdateLimitBattleDB(recordOf(p));
      p.push.LimitBattle.onChallenge({ battleResult: 1, dropData: give(p, goodsOf(row, 'reward', 'num')) });
    },
  },
});

function recordOf(p: Player): TimedRaid {
  const { state, closes } = raid(p);
  const passList = Object.entries(p.world.LimitBattle.firsts[closes] ?? {}).map(([stage, id]) => {
    const { roleName: name, face } = p.player(id).my.Player;
    return [stage, { name, face }];
  });
  return { limitDB: state, passList: Object.fromEntries(passList) };
}

declare module '../frame' {
  interface World {
    /** The player who was first, by the closing time of the run and then by stage. */
    LimitBattle: { firsts: ById<ById<number>> };
  }
}
