/*
 * Plays one fight in each of seven modes through the client's requests and checks which day's try
 * it uses up. A table gives each mode its request, its counter and, for some, a place and a way to
 * buy a try; one shared test runs every row. In each run a fight is begun with queryTeamAttr, the
 * clock is moved, and the win is reported. The second test covers fights begun with no try left.
 */
import { expect, test } from 'vitest';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { constants } from '../../src/rules/constants';
import { type Answer, errorOf, testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import type { Player } from '../frame';
import { countOf, give, take } from './holdings';

const { BattleArena, BattleBreak, BattleOnline, BattleDailyCopy, BattleTower, BattleZhenFaCopy, BattleGuildFight } = G_BATTLE_TYPE_TAB;
/** The first tier of the fourth drill that he hasn't won. */
const nextTier = (p: Player) => 401 + p.my.DailyCopy.record[4].length;

interface Fight {
  type: number;
  /**
   * Sent when the fight begins, and has to name the same place as the report in `win`; without it
   * an empty object is sent.
   */
  place?(p: Player): object;
  /** What his tries are counted by. */
  tries(p: Player): unknown;
  win(me: Visitor): Answer[];
  /** Leaves him with no other try than one that he has bought. */
  buy?(me: Visitor): Answer[];
}
const fights: Record<string, Fight> = {
  'the Arena': {
    type: BattleArena,
    // Tests compare this only for being the same or not, so a count of used tries serves as well
    // as the Gauntlet's, which counts down.
    tries: p => p.my.Arena.freeUsed,
    win: ({ ask, p }) => ask('Arena', 'challenge', p.my.Arena.above[0], '', 1),
  },
  'the Gauntlet': {
    type: BattleBreak,
    tries: p => p.my.BreakBattle.number,
    // Emptying the number first makes the bought try the only one left.
    buy({ ask, p }) {
      p.my.BreakBattle.number = 0;
      return ask('BreakBattle', 'buyNumber');
    },
    win: ({ ask, p }) =>
      ask(
        'BreakBattle',
        'challenge',
        p.my.BreakBattle.opponents.find(id => !p.my.BreakBattle.beaten.includes(id)),
        '',
        1,
      ),
  },
  'the Grand Meet': {
    type: BattleOnline,
    tries: p => p.my.OnlineBattle.freeUsed,
    win: ({ ask, p }) => ask('OnlineBattle', 'challenge', p.my.OnlineBattle.opponents[0], '', 1, 0, {}, {}, [true, true, true]),
  },
  'a drill': {
    type: BattleDailyCopy,
    // Worked out at each call: with three tiers won it is 404, and `win` gets the same tier until
    // that win is recorded.
    place: p => ({ tier: nextTier(p) }),
    tries: p => p.my.DailyCopy.dc_record[4] ?? 0,
    win: ({ ask, p }) => ask('DailyCopy', 'challenge', nextTier(p), '', 1),
  },
  "a camp's tower": {
    type: BattleTower,
    place: () => ({ tower: 2 }),
    tries: p => p.my.Tower.towers[2].challenges,
    win: ({ ask, p }) => ask('Tower', 'challenge', p.my.Tower.towers[2].floor + 1, 2, 0, {}, {}, 1),
  },
  'a peak': {
    type: BattleZhenFaCopy,
    place: () => ({ peak: 1 }),
    tries: p => p.my.ZhenFaCopy[1].challenges,
    buy({ ask, p }) {
      p.my.ZhenFaCopy[1].challenges = 0;
      return ask('ZhenFaCopy', 'buySweepsCount', 1);
    },
    win: ({ ask, p }) => ask('ZhenFaCopy', 'challenge', 0, {}, {}, 1, p.my.ZhenFaCopy[1].stageID + 1),
  },
  'the Guild Raid': {
    type: BattleGuildFight,
    tries: p => p.my.GuildFight.fought,
    win: ({ ask, p }) => ask('GuildFight', 'challenge', Number(Object.keys(p.my.GuildFight.best)[0]), 1000),
  },
};

test.each(Object.entries(fights))('%s: a fight that runs past midnight takes no try of the new day', async (_, { type, place, tries, win, buy }) => {
  const clock = testClock();
  const game = await testGame(clock);
  const me = await visit('full', game);
  const list = () => [me.ask('Arena', 'getArenaData'), me.ask('BreakBattle', 'query'), me.ask('OnlineBattle', 'challengeList')];
  const at = (day: number, hour: number, minute: number) => {
    // The time is set first, so that the tick already runs in the new minute.
    clock.time = new Date(2026, 0, day, hour, minute).getTime();
    game.tick();
  };
  // on Sundays everything is open
  at(11, 23, 59);
  list();
  const begin = () => errorOf(me.ask('Pet', 'queryTeamAttr', type, place?.(me.p) ?? {}));
  expect(begin()).toBeUndefined();
  at(12, 0, 1);
  // Read after the tick past midnight but before the report, so it is the new day's untouched
  // count.
  const fresh = tries(me.p);
  expect(errorOf(win(me))).toBeUndefined();
  expect(tries(me.p)).toBe(fresh);

  // The counter-check: a fight begun and won on one day must move the count, or a counter that
  // never moves would pass the part above.
  at(18, 12, 0);
  list();
  const before = tries(me.p);
  begin();
  win(me);
  expect(tries(me.p)).not.toBe(before);

  if (!buy) return;
  at(18, 23, 59);
  list();
  expect(errorOf(buy(me))).toBeUndefined();
  begin();
  at(19, 0, 1);
  win(me);
  expect(tries(me.p)).toBe(fresh); // the bought one, which had stayed his
});

test('no fight with others begins without a try, and a pass that began one is used up after midnight, too', async () => {
  const clock = testClock(new Date(2026, 0, 11, 23, 59).getTime());
  const game = await testGame(clock);
  const { p, ask } = await visit('full', game);
  const left = () => [constants.ITEM_ARENA, constants.ITEM_OBCHALLENGE].map(id => countOf(p, id));
  game.step(() => {
    take(p, { [constants.ITEM_ARENA]: left()[0], [constants.ITEM_OBCHALLENGE]: left()[1] });
    // With the passes gone as well, 99 leaves no free fight, so the refusals below come from
    // having neither.
    for (const part of [p.my.Arena, p.my.OnlineBattle]) part.freeUsed = 99;
    p.my.BreakBattle.number = 0;
  });
  const begin = (type: number) => errorOf(ask('Pet', 'queryTeamAttr', type, {}));
  expect([BattleArena, BattleOnline, BattleBreak].map(begin)).toEqual(['item_not_enough', 'item_not_enough', 'break_number_not']);

  game.step(() => void give(p, { [constants.ITEM_ARENA]: 1 }));
  ask('Arena', 'getArenaData');
  expect(begin(BattleArena)).toBeUndefined();
  // Two minutes lead from 23:59 to 00:01. The free count then goes from 99 to 0 and not to 1,
  // because the pass paid.
  clock.time += 120_000;
  ask('Arena', 'challenge', p.my.Arena.above[0], '', 1);
  expect([left()[0], p.my.Arena.freeUsed]).toEqual([0, 0]);
});
