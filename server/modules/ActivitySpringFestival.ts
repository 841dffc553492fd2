import { FOODS, type Food, mendTheRoad, moveItAlong, REST_SECONDS, ROUND } from '../../content/events/donation';
import { FAIR_TICKET } from '../../content/events/rows';
import type { FestivalRank, FestivalState } from '../../content/protocol/ActivitySpringFestival';
import type { ById, Drop } from '../../content/records';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT } from '../../src/rules/events';
import { CYCLE, REWARD_ROW } from '../../src/rules/fair';
import { type Player, refuse, serverModule } from '../frame';
import { eventBoard } from '../shared/eventranks';
import { eventType, type Run } from '../shared/events';
import { mustBeDue, payOfRank } from '../shared/fair';
import { give, take } from '../shared/holdings';
import { asCount } from '../shared/values';

type Donor = NonNullable<FestivalState['role']>;
type Donation = Run<Donor, Pick<ReturnType<typeof moveItAlong>, 'extra' | 'foods'> & { cases: Record<string, object> }>;
/** What all players have given in this round of the run that began at from. rebornTime is 0 until the round is over. */
interface Round {
  from: number;
  total: number;
  rebornTime: number;
}

/** The points that a run's free food brings on the road, after the beast has had its share: the neighbours' measure in the ranking. */
const PAR = 210;

/** The boxes that are not opened yet. They open in the order of their numbers. */
const closedBoxes = ({ state, rows }: Donation) => Object.values(rows.extra).filter(row => row.rewardType === REWARD_ROW.BOX && row.number_1 > state.awarded);

const donation = {
  fresh: (): Donor => ({ contribution: 0, awarded: 0, subProgress: Object.fromEntries(FOODS.map(({ id }) => [id, 0])) }),
  ready: {
    mid: (_p: Player, { state }: Donation) => Object.assign(state, { contribution: 34 }),
    full: (_p: Player, { state }: Donation) => Object.assign(state, { contribution: 72, awarded: 1 }),
  },
  owed: (run: Donation) => closedBoxes(run).flatMap(box => (box.point <= run.state.contribution ? goodsOf(box) : [])),
  leftovers: FOODS.map(({ id }) => id),
};
const beast = eventType<Donor, ReturnType<typeof moveItAlong>>(EVENT.MOVE_IT_ALONG, { ...donation, rows: moveItAlong });
const road = eventType<Donor, ReturnType<typeof mendTheRoad>>(EVENT.MEND_THE_ROAD, {
  ...donation,
  rows: mendTheRoad,
  ranks: { letter: 64, par: PAR, score: (_p, { state }) => state.contribution, pay: payOfRank },
});

/** Two events in which everybody gives food for one goal: a beast that is to leave the road (119), and the road itself (120). */
serverModule('ActivitySpringFestival', {
  world: () => ({ rounds: {} }),
  requests: {
    // the red points of both events ask with this one
    query119: (p, actId) => p.push.ActivitySpringFestival.onQuery119(recordOf(p, beast.find(p, actId) ?? road(p, actId))),
    query120: (p, actId) => p.push.ActivitySpringFestival.onQuery120(recordOf(p, road(p, actId))),
    donate119(p, actId, itemId, count) {
      const run = beast(p, actId);
      donate(p, run, foodOf(run, itemId), asCount(count, 1));
      p.push.ActivitySpringFestival.onDonate119(recordOf(p, run));
    },
    donate120(p, actId, itemId, count) {
      const run = road(p, actId);
      const food = foodOf(run, itemId);
      const { subProgress } = run.state;
      donate(p, run, food, asCount(count, food.goal - subProgress[itemId]));
      subProgress[itemId] = (subProgress[itemId] + count) % food.goal;
      p.push.ActivitySpringFestival.onDonate120(recordOf(p, run, subProgress[itemId] ? [] : give(p, { [FAIR_TICKET]: 1 })));
    },
    takeRward119: (p, actId, number) => p.push.ActivitySpringFestival.onTakeRward119(openBox(p, beast(p, actId), number)),
    takeRward120: (p, actId, number) => p.push.ActivitySpringFestival.onTakeRward120(openBox(p, road(p, actId), number)),
    getRank(p, actId) {
      const { rows, mine } = eventBoard(p, road(p, actId));
      const entry = ({ rank, name, face, frame, roleID, score }: (typeof rows)[0]): FestivalRank => ({ rank, name, face, frame, ID: roleID, score });
      p.push.ActivitySpringFestival.onGetRank({ rankList: rows.map(entry), myRank: entry(mine) });
    },
  },
});

const foodOf = ({ rows }: Donation, item: number): Food => rows.foods.find(({ id }) => id === item) ?? refuse('common_game_praram');

/** The current round. A new one begins when the pause after the last is over, or the saved one is of an earlier run. */
function roundOf(p: Player, { id, from }: Donation): Round {
  const saved = p.world.ActivitySpringFestival.rounds[id];
  const isOver = saved?.from !== from || (saved.rebornTime > 0 && saved.rebornTime <= p.now);
  return isOver ? { from, total: 0, rebornTime: 0 } : saved;
}

/** Donates food. What goes beyond the round's goal still counts for the giver. */
function donate(p: Player, run: Donation, { id, step }: Food, count: number): void {
  const round = roundOf(p, run);
  if (round.rebornTime) refuse('spring_festival_boss_reborn');
  take(p, { [id]: count });
  run.state.contribution += step * count;
  const total = Math.min(ROUND, round.total + step * count);
  p.world.ActivitySpringFestival.rounds[run.id] = { from: run.from, total, rebornTime: total < ROUND ? 0 : p.now + REST_SECONDS };
}

function openBox(p: Player, run: Donation, number: number): FestivalState {
  const [box] = closedBoxes(run);
  mustBeDue(box?.number_1 === number && box.point <= run.state.contribution, number <= run.state.awarded);
  run.state.awarded = number;
  return recordOf(p, run, give(p, goodsOf(box)));
}

function recordOf(p: Player, run: Donation, drop: Drop[] = []): FestivalState {
  const { total, rebornTime } = roundOf(p, run);
  return { actId: run.id, role: run.state, boss: { status: rebornTime ? CYCLE.RESTING : CYCLE.ACTIVE, total, rebornTime }, drop };
}

declare module '../frame' {
  interface World {
    ActivitySpringFestival: { rounds: ById<Round> };
  }
}
