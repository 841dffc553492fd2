// What a day allows: whoever uses up all of it today can do just as much tomorrow, at the same prices. What he has bought and not used is still his.
import { expect, test } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import { MONEY } from '../../content/world/money';
import { ADVERT } from '../../src/rules/adverts';
import { weekdayOf } from '../../src/rules/challenges';
import { constants } from '../../src/rules/constants';
import { SHOP } from '../../src/rules/shops';
import { type Answer, errorOf, testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import { countOf, give } from '../shared/holdings';
import { setting } from '../shared/tables';

const DAILY = 'ActivityDaily';
/** What pays for more than the day allows: nobody has any here. */
const PASSES = [
  setting('draw_junior_item_id'),
  constants.ITEM_ARENA,
  constants.ITEM_OBCHALLENGE,
  setting('conditionmap_cleanup_item'),
  setting('worldBoss_cost_item'),
];

/** The account full on a Saturday morning. All that has its days is open then, and on Sunday, too. */
async function saturday() {
  const clock = testClock();
  const game = await testGame(clock);
  const me = await visit('full', game);
  const morningOf = (day: number) => {
    // Month 0 is January, and the 10th to 12th of 2026 are Saturday to Monday. The time is set
    // outright, not added to, so waits during one day do not shift the next morning.
    clock.time = new Date(2026, 0, day, 8).getTime();
    game.tick();
  };
  // Plenty of Ingots and no passes, so that the day's allowance and not the purse decides when a
  // use is refused. This comes before the Saturday morning is set.
  game.step(() => {
    give(me.p, { [MONEY.INGOTS]: 1_000_000 });
    for (const pass of PASSES) me.p.my.Item[pass] = 0;
  });
  morningOf(10);
  // `wait` only moves the clock, without a tick; the mornings do both.
  return { ...me, wait: (minutes: number) => void (clock.time += 60_000 * minutes), sunday: () => morningOf(11), monday: () => morningOf(12) };
}

type Saturday = Awaited<ReturnType<typeof saturday>>;

// Each function makes one use and returns the answers of that use alone, so a refusal of a
// preparing request goes unseen. Ingots are counted around the whole function, though, preparation
// included.
test.each<[what: string, use: (me: Saturday) => Answer[]]>([
  ['sweeps of the Lamp Tower', ({ ask }) => ask('Tower', 'sweeps', 1)],
  ['purchases of these sweeps', ({ ask }) => ask('Tower', 'buySweepsCount')],
  ['sweeps of a drill', ({ ask }) => ask('DailyCopy', 'reward', 101)],
  ['sweeps of a peak', ({ ask }) => ask('ZhenFaCopy', 'sweeps', 1, 1)],
  ['purchases of these sweeps at a peak', ({ ask }) => ask('ZhenFaCopy', 'buySweepsCount', 1)],
  ['sweeps of the Trials', ({ ask }) => ask('ConditionMap', 'sweeps', 1)],
  ['sweeps of the Guild Raid', ({ ask, p }) => ask('GuildFight', 'sweep', Number(Object.keys(p.my.GuildFight.best)[0]))],
  [
    'fights in the Arena',
    ({ ask, p }) => {
      // Asked first, as the opponent is read from `below` right after it.
      ask('Arena', 'getArenaData');
      return ask('Arena', 'challenge', p.my.Arena.below[0], '', 0);
    },
  ],
  [
    'fights in the Grand Meet',
    ({ ask, p }) => {
      ask('OnlineBattle', 'challengeList');
      return ask('OnlineBattle', 'challenge', p.my.OnlineBattle.opponents[0], '', 0, 0, {}, {}, [false, false, false]);
    },
  ],
  ['fights with the Kunlun Bosses', ({ ask, p }) => ask('WorldBoss', 'challenge', weekdayOf(p.now), 1, 0, {}, {})],
  ['fights in the Gauntlet that are bought', ({ ask }) => ask('BreakBattle', 'buyNumber')],
  ['new lists in the Gauntlet', ({ ask }) => ask('BreakBattle', 'refresh')],
  ['quick battles', ({ ask }) => ask('Onhook', 'speedAward')],
  [
    'speed-ups of the Homestead',
    ({ ask }) => {
      ask('Territory', 'harvest', 0);
      return ask('Territory', 'speed', 1);
    },
  ],
  ['likes', ({ ask, p }) => ask('Rank', 'praise', 900001 + p.my.Rank.liked.length, 1)],
  [
    'gifts to friends',
    ({ ask, p }) => {
      // Each call picks the first friend who has no gift yet. Once all have one, `find` gives
      // undefined, and the request is sent without a friend.
      ask('Friend', 'recvMP', p.my.Friend.waiting);
      return ask(
        'Friend',
        'sendMP',
        p.my.Friend.friends.find(id => !p.my.Friend.sent.includes(id)),
      );
    },
  ],
  ['new jobs of the Escort Agency', ({ ask }) => ask('Bounty', 'refresh')],
  ['tokens of the Treasure Hunt', ({ ask }) => ask('TreasureHunt', 'buyItem')],
  ['digs in the gold mine', ({ ask }) => ask(DAILY, 'digGoldMine')],
  ['a daily pack', ({ ask }) => ask('Topup', 'queryOrderID', { topupID: 3006, actID: EVENT_ID.DAILY_PACKS, packageID: 3 } as never)],
  ['limited goods', ({ ask }) => ask('Shop', 'buy', SHOP.INGOTS, 10103, 1)],
  ["new goods in the Expedition's shop", ({ ask }) => ask('Shop', 'refresh', SHOP.EXPEDITION)],
  ['a check-in with the guild', ({ ask }) => ask('Alliance', 'charge', 1)],
  [
    "chests of the guild's check-ins",
    ({ ask }) => {
      ask('Alliance', 'charge', 3);
      return ask('Alliance', 'chargeAward', 1);
    },
  ],
  [
    'free draws for Plain Cards',
    ({ ask, wait }) => {
      // The answers are kept before the wait. These 230 minutes and the 10 that `useUp` adds put
      // four hours between two draws.
      const answers = ask('Recruit', 'drawJunior', 0);
      wait(4 * 60 - 10);
      return answers;
    },
  ],
  ["a Patron's passes for the Arena", ({ ask }) => ask('AdReward', 'useAdRewardById', ADVERT.ARENA_PASS)],
])('%s: as many tomorrow', async (_, use) => {
  const me = await saturday();
  /** What each use costs in Ingots, to the refusal. Some have none; the highest Prestige allows 80 of others. */
  const useUp = () => {
    // One entry for each try: a number is the price, 0 if it was free, and a string is the refusal
    // that ends the list. A free use, one for 50 and a refusal give `[0, 50, 'code']`.
    const uses: (string | number)[] = [];
    while (uses.length < 90 && typeof uses.at(-1) !== 'string') {
      me.wait(10);
      // Read before the use, so that the difference afterwards is its price. A refusal takes the
      // place of the price.
      const before = countOf(me.p, MONEY.INGOTS);
      uses.push((errorOf(use(me)) as string) ?? before - countOf(me.p, MONEY.INGOTS));
    }
    return uses;
  };
  const today = useUp();
  // A list of one would mostly be a refusal at the first try, and two such days would be equal
  // without proving anything.
  expect(today.length).toBeGreaterThan(1);
  me.sunday();
  expect(useUp()).toEqual(today);
});

test.each<[what: string, left: (p: Visitor['p']) => number, buy: (me: Visitor) => Answer[], use?: (me: Visitor) => Answer[]]>([
  ['a sweep of the Lamp Tower', p => p.my.Tower.towers[1].sweeps, ({ ask }) => ask('Tower', 'buySweepsCount'), ({ ask }) => ask('Tower', 'sweeps', 1)],
  [
    'an attempt at a peak',
    p => p.my.ZhenFaCopy[1].challenges,
    ({ ask }) => ask('ZhenFaCopy', 'buySweepsCount', 1),
    ({ ask }) => ask('ZhenFaCopy', 'sweeps', 1, 1),
  ],
  [
    'a fight in the Gauntlet',
    p => p.my.BreakBattle.number,
    ({ ask }) => ask('BreakBattle', 'buyNumber'),
    ({ ask, p }) => {
      ask('BreakBattle', 'query');
      return ask('BreakBattle', 'challenge', p.my.BreakBattle.opponents[0], '', 0);
    },
  ],
  [
    'a speed-up of the Homestead',
    p => p.my.Territory.speedNum,
    ({ ask }) => ask('Territory', 'buySpeedNumber'),
    ({ ask }) => {
      ask('Territory', 'harvest', 0);
      return ask('Territory', 'speed', 1);
    },
  ],
  ['tokens of the Treasure Hunt', p => p.my.TreasureHunt.hunt.item1, ({ ask }) => ask('TreasureHunt', 'buyItem')],
])('%s that is bought and not used is there in the morning, beside the free ones, and on any later day', async (_, left, buy, use) => {
  // Runs once with the free ones left over and once with them used up before the purchase. Tokens
  // have no `use`, so they get the first run only.
  for (const isUsedUp of use ? [false, true] : [false]) {
    const me = await saturday();
    const free = left(me.p);
    const useFree = () => {
      // `use` is there whenever this runs: `isUsedUp` is true only in rows that have it, and the
      // later call asks for it.
      for (let i = 0; i < free; i++) expect(errorOf(use!(me))).toBeUndefined();
    };
    if (isUsedUp) useFree();
    const before = left(me.p);
    buy(me);
    // Measured, not assumed, as one purchase may bring several.
    const bought = left(me.p) - before;
    expect(bought).toBeGreaterThan(0);
    me.sunday();
    // Free ones lapse overnight and bought ones stay, so both runs end alike. With 3 free and 1
    // bought, 4 left in the evening and 1 left in the evening both become 4, never 7.
    expect(left(me.p)).toBe(free + bought);
    // Spends only as many as were free, so the bought ones must outlast a second night as well.
    if (use) useFree();
    me.monday();
    expect(left(me.p)).toBe(free + bought);
  }
});
