/*
 * Plays the ranked contests through the requests of simulated clients and compares answers,
 * letters and stored state with exact numbers. `meet` builds one game with two visitors and a
 * clock that moves only by hand. A fight is a query that lists the opponents, followed by a report
 * of the result, so the tests list before they report. Ranks and season scores sit in
 * `game.world`, shared by the players, while letters and counters sit in each player's `p.my`.
 * Nightly pay arrives in `game.tick`, so it shows after `pass` has moved the clock.
 */
import { describe, expect, test } from 'vitest';
import type { ArenaData } from '../../content/protocol/Arena';
import type { MeetRecord } from '../../content/protocol/OnlineBattle';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { constants } from '../../src/rules/constants';
import { BOARD, firstLineUp } from '../../src/rules/contests';
import { blankEntry } from '../../src/rules/lineups';
import { introduce, ordinary } from '../../tests/support/ordinary';
import { diskWith, documentsOf } from '../../tests/support/snapshots';
import { type Answer, errorOf, reply, testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import { openGame } from '../core/open';
import { give } from '../shared/holdings';

/**
 * Both are in milliseconds, the unit of `clock.time`; `game.now` counts in seconds.
 */
const [HOUR, DAY] = [3600_000, 86_400_000];

/** Ann and Bob are online, on a Monday at noon. */
async function meet(level: number, power?: number) {
  // The game keeps this very clock, so adding to its time later moves the game's time as well.
  const clock = testClock();
  const game = await testGame(clock);
  // Only Ann takes the given power, so a test can make her too weak for her level while Bob stays
  // as he is.
  await ordinary(game, 'ann', { level, power });
  await ordinary(game, 'bob', { level });
  // However long the time, there is a single tick at its end. `pass(3 * DAY)` therefore tests that
  // three nights are made up for at once, not that three ticks each pay one.
  const pass = (time: number) => {
    clock.time += time;
    game.tick();
  };
  return { game, pass, ann: await visit('ann', game), bob: await visit('bob', game) };
}
/**
 * Reads the letters from the player's state without a request. The source tells the payments
 * apart: 1 is the Arena's nightly pay, 20 the nightly pay of the Grand Meet and 21 its season
 * reward.
 */
const letters = ({ p }: Visitor, source: number) => p.my.AwardCenter.mails.filter(({ awardFrom }) => awardFrom === source);

describe('the Arena', () => {
  const look = (who: Visitor) => reply<ArenaData>(who.ask('Arena', 'getArenaData'), 'onGetArenaData');
  // The last argument is the client's claim to have won. The server may still answer with a
  // defeat, as the test of the impossible victory shows.
  const beat = (who: Visitor, roleID: number) => who.ask('Arena', 'challenge', roleID, '', 1);

  test('a robot is back when the player who took his rank moves on', async () => {
    const { ann } = await meet(60);
    look(ann);
    beat(ann, 5000);
    // Number-like keys of an object come in ascending order, so the last one is the largest number
    // in front of Ann, the place nearest to her own. For a robot this number is its ID as well as
    // its rank.
    const next = Number(Object.keys(look(ann).frontN).at(-1));
    beat(ann, next);
    // Ann's step up empties rank 5000, and the robot 5000 stands behind her again.
    expect(look(ann)).toMatchObject({ rank: next, backN: { 5000: { rank: 5000 } } });
  });

  test('two who attack the same robot at once end on different ranks', async () => {
    const { ann, bob } = await meet(60);
    // Both look before either fights, so both have been offered robot 5000 while it still held its
    // rank.
    for (const who of [ann, bob]) look(who);
    for (const who of [ann, bob]) beat(who, 5000);
    // Ann's victory removes the robot from 5000. Bob's report against it is still accepted, but
    // 5000 is Ann's by then and he lands one place behind.
    expect([look(ann).rank, look(bob).rank]).toEqual([5000, 5001]);
  });

  test('two who attack the same player at once each take the rank that he holds then', async () => {
    const { game, ann, bob } = await meet(120);
    const cat = await ordinary(game, 'cat', { level: 90 });
    // The step below writes into this same object, so the reference also shows the ranks after the
    // fights.
    const { ranks } = game.world.Arena;
    game.step(() => Object.assign(game.world.Arena.ranks, { [cat.id]: 40, [ann.p.id]: 41, [bob.p.id]: 42 }));
    for (const who of [ann, bob]) look(who);
    for (const who of [ann, bob]) beat(who, cat.id);
    // Ann swaps with Cat first: Ann 40, Cat 41. Bob's victory then swaps with the place Cat holds
    // now, not the 40 that he saw: Bob 41, Cat 42.
    expect([ranks[ann.p.id], ranks[bob.p.id], ranks[cat.id]]).toEqual([40, 41, 42]);
  });

  test('a sweep of somebody who has risen meanwhile wins no rank', async () => {
    const { game, ann, bob } = await meet(60);
    // Bob starts behind Ann, so the fight she is offered has no rank to win.
    game.step(() => Object.assign(game.world.Arena.ranks, { [ann.p.id]: 2001, [bob.p.id]: 2002 }));
    look(ann);
    // Bob rises after Ann has looked and before she reports. If the report went by his new rank
    // alone, she would jump from 2001 to 1001.
    game.step(() => Object.assign(game.world.Arena.ranks, { [bob.p.id]: 1001 }));
    expect(reply(beat(ann, bob.p.id), 'onChallenge')).toMatchObject({ battleResult: 1 });
    expect(look(ann).rank).toBe(2001);
  });

  test('an impossible victory is a defeat, a sixth fight takes a pass, and the night brings new ones', async () => {
    // A power of 5000 at level 60 is so low that the claimed victories over robot 5000 aren't
    // believed.
    const { ann, pass } = await meet(60, 5000);
    look(ann);
    // Robot 1 wasn't among the opponents that Ann was shown, so the report is refused outright and
    // uses up no fight.
    expect(errorOf(beat(ann, 1))).toBe('break_target_not');
    for (let fight = 0; fight < 5; fight++) expect(reply(beat(ann, 5000), 'onChallenge')).toMatchObject({ battleResult: 0 });
    // Five defeats leave her with 100 honor and still without a rank, which reads as 0.
    expect([errorOf(beat(ann, 5000)), ann.p.my.Player.honor, look(ann).rank]).toEqual(['item_not_enough', 100, 0]);
    pass(DAY);
    // The free fights are back at five, and no letter has come, since she held no place that
    // night.
    expect([look(ann).freeBattle, letters(ann, 1)]).toEqual([5, []]);
  });

  test('every night pays the place that was held in it, all in one letter, whether the server was on or off', async () => {
    const { game, ann, pass } = await meet(60);
    look(ann);
    beat(ann, 5000);
    ann.leave();
    // From noon to noon each day crosses one night. This tick pays the first, and the next one has
    // to add three more to the same letter.
    pass(DAY);
    pass(3 * DAY);
    // Losing the rank after the fourth night must not take back what those nights earned, nor may
    // the pay be worked out from the rank at her return.
    game.step(() => void delete game.world.Arena.ranks[ann.p.id]);
    pass(HOUR);
    const back = await visit('ann', game);
    // Four nights at 500 honor make 2000, in a single letter.
    expect(letters(back, 1)).toMatchObject([{ objs: { [constants.ITEM_HONOR]: 4 * 500 }, params: { rank: 5000 } }]);
  });

  test('no clock pays a night twice, and none pays for years at once', async () => {
    const { ann, pass } = await meet(60);
    look(ann);
    beat(ann, 5000);
    // Gives the number of nights paid by one move of the clock. Pay gathers in one letter at 500 a
    // night, so the growth of its honor divided by 500 is the count; before the first letter it
    // counts as 0.
    const nights = (days: number) => {
      const paid = () => (letters(ann, 1)[0]?.objs[constants.ITEM_HONOR] ?? 0) / 500;
      const before = paid();
      pass(days * DAY);
      return paid() - before;
    };
    const year = 365;
    // what was paid ahead isn't paid again
    expect([100, -100, 1, 100, -100, 1].map(nights)).toEqual([100, 0, 0, 1, 0, 0]);
    // Six years back and forth pay nothing, and day 102 adds one night. Ten years ahead pay 183
    // nights at once, and the next day pays 183 again, because the rest is still owed.
    expect([-6 * year, 6 * year, 100, 10 * year, 1].map(nights)).toEqual([0, 0, 1, 183, 183]);
  });

  test('a game of the version that paid on return pays for each night since, and for none again', async () => {
    const { game, ann, bob, pass } = await meet(60);
    game.step(() => Object.assign(game.world.Arena.ranks, { [ann.p.id]: 5000, [bob.p.id]: 5001 }));
    ann.leave();
    pass(2 * DAY);
    // Leaves out the documents whose key starts with `paid/` or ends in `AwardCenter`, so the new
    // game finds neither a note of paid nights nor old letters.
    const old = documentsOf(game).filter(([key]) => !/^paid\/|AwardCenter$/.test(key));
    // `game.now` is in seconds and the clock wants milliseconds. The new game thus opens at the
    // moment the old one stopped.
    const clock = testClock(game.now * 1000);
    const next = await openGame({ clock, disk: diskWith(old) });
    // Nobody visits the new game, so the player is looked up directly; `letters` needs no more of
    // a visitor than `p`.
    const paid = (who: Visitor) => letters({ p: next.player(who.p.id) } as Visitor, 1).map(({ objs }) => objs[constants.ITEM_HONOR]);
    next.tick();
    // Ann left two nights ago and is owed 2 × 500. Bob stayed online until the save and is owed
    // nothing for the same nights.
    expect([ann, bob].map(paid)).toEqual([[1000], []]);
    clock.time += DAY;
    next.tick();
    // From here on both are paid by the night: 500 more for Ann, and the first 500 for Bob.
    expect([ann, bob].map(paid)).toEqual([[1500], [500]]);
  });
});

describe('the Gauntlet', () => {
  const opponents = (who: Visitor) => reply<{ roleID: number }[]>(who.ask('BreakBattle', 'query'), 'onQuery').map(({ roleID }) => roleID);
  const beat = (who: Visitor, roleID: number) => errorOf(who.ask('BreakBattle', 'challenge', roleID, '', 1));

  test('nobody is beaten twice, five fights are free, and bought ones end at the limit', async () => {
    const { game, ann } = await meet(60);
    const first = opponents(ann);
    // The repeated opponent is refused as a target although the free fights are used up as well,
    // so the target is checked before the number of fights.
    expect([...first, first[0]].map(id => beat(ann, id))).toEqual([...first.map(() => undefined), 'break_target_not']);
    expect(beat(ann, opponents(ann)[0])).toBe('break_number_not');
    expect(errorOf(ann.ask('BreakBattle', 'rewardBox'))).toBe('break_score_number_not');
    game.step(() => give(ann.p, { [constants.ITEM_DIAMOND]: 200 }));
    const errors = (request: 'buyNumber' | 'refresh', times: number) => Array.from({ length: times }, () => errorOf(ann.ask('BreakBattle', request)));
    // Successful requests give undefined, which the filter drops. One error out of eleven means
    // that ten fights were bought; likewise three of the four refreshes below go through.
    expect(errors('buyNumber', 11).filter(Boolean)).toEqual(['break_buy_number_not']);
    expect(errors('refresh', 4).filter(Boolean)).toEqual(['break_refresh_not']);
    expect([ann.p.my.BreakBattle.number, ann.p.my.Player.diamond]).toEqual([10, 80]);
  });

  test('a fight that runs through midnight still counts', async () => {
    const { ann, pass } = await meet(60);
    const [opponent] = opponents(ann);
    // The opponents were listed on the day before. The new day must not discard that list while a
    // fight from it is still being played.
    pass(DAY);
    expect(beat(ann, opponent)).toBeUndefined();
  });
});

describe('the Grand Meet', () => {
  // Six different heroes in a valid order; each case below replaces one slot, so the line-up has a
  // single reason to be refused.
  const TEAM = firstLineUp([1, 2, 3, 4, 5, 6]);

  test.each([
    ['a hero in a locked slot', { ...TEAM, 2: { ...blankEntry(2), petID: 7 } }, 'formation_join_active'],
    ['a hero twice', { ...TEAM, 1: { ...blankEntry(1), petID: 2 } }, 'formation_join_dup'],
  ])('refuses a line-up with %s', async (_, lineUp, error) => {
    const { ann } = await meet(90);
    // The stored line-up is still empty, so a refused one isn't saved even in part.
    expect([errorOf(ann.ask('OnlineBattle', 'justFormation', lineUp)), ann.p.my.OnlineBattle.lineUp]).toEqual([error, {}]);
  });

  test('a result must agree with its bouts, and a defeat costs points', async () => {
    const { ann } = await meet(90);
    ann.ask('OnlineBattle', 'challengeList');
    const [opponent] = ann.p.my.OnlineBattle.opponents;
    // `result` is the claimed outcome of the whole meeting and `bouts` lists who won each single
    // bout; the server compares the two.
    const report = (result: number, bouts: boolean[]) => ann.ask('OnlineBattle', 'challenge', opponent, '', result, 0, {}, {}, bouts);
    // One bout won out of three is no victory, and a single bout is too few to decide one.
    expect([errorOf(report(1, [true, false, false])), errorOf(report(1, [true]))]).toEqual(['thefame_battle_error', 'thefame_battle_error']);
    // The number of fights is 1, so the two refused reports counted for nothing and left the
    // opponent open to this one.
    expect(reply(report(0, [true, false, false]), 'onUpdateOnlineBattleDB')).toMatchObject({ score: 990, number: 1 });
    expect(errorOf(report(0, [false, false, false]))).toBe('break_target_not');
  });

  test('Ribbons gather from the first visit, up to a day of them', async () => {
    const { ann, pass } = await meet(90);
    const waiting = () => reply<MeetRecord>(ann.ask('OnlineBattle', 'query'), 'onUpdateOnlineBattleDB').currency;
    // This hour passes before the first query, so it earns nothing; gathering starts with
    // `waiting` below.
    pass(HOUR);
    expect([waiting(), errorOf(ann.ask('OnlineBattle', 'reward'))]).toEqual([0, 'meet_no_ribbons']);
    pass(2 * HOUR);
    // Two hours bring 80 Ribbons, which is 40 an hour.
    expect(reply(ann.ask('OnlineBattle', 'reward'), 'onReward')).toEqual({ dropData: [{ objectID: constants.ITEM_OB, objectCount: 80 }] });
    pass(2 * DAY);
    // Two days would make 1920, but gathering stops after 24 hours: 24 × 40 = 960.
    expect(waiting()).toBe(960);
  });

  test('each night pays the score of its own season, also when that ended while the server was off', async () => {
    const { game, ann, pass } = await meet(90);
    ann.ask('OnlineBattle', 'query');
    game.step(() => Object.assign(game.world.OnlineBattle.season.scores, { [ann.p.id]: 500 }));
    const ribbons = () => letters(ann, 20).map(({ objs }) => objs[constants.ITEM_OB]);
    // Monday noon to Sunday noon: six nights in the season of the 500 points, at 60 each.
    pass(6 * DAY);
    expect(ribbons()).toEqual([6 * 60]);
    pass(3 * DAY);
    // The three nights up to Wednesday fall into one tick. The first still belongs to the old
    // season and pays 60; the other two are in the new one, where Ann has no such score, and pay
    // 20 each.
    expect(ribbons()).toEqual([7 * 60 + 2 * 20]);
  });

  test('whoever has opened it during a season gets the reward that it shows, without a fight, too', async () => {
    const { ann, bob, pass } = await meet(90);
    const paid = () => [ann, bob].map(who => letters(who, 21).map(({ objs }) => objs[constants.ITEM_DIAMOND]));
    ann.ask('OnlineBattle', 'query');
    pass(7 * DAY);
    // Bob never opened the Grand Meet in this season, so he gets no letter.
    expect(paid()).toEqual([[50], []]);
    pass(7 * DAY);
    // Ann didn't open it during the second season, so the first reward stays her only one.
    expect(paid()).toEqual([[50], []]);
  });
});

test('a victory counts although the beaten one has grown out of reach during the fight', async () => {
  const { game, ann, bob } = await meet(90);
  introduce(ann.p, bob.p);
  game.step(() => Object.assign(game.world.Arena.ranks, { [ann.p.id]: 2002, [bob.p.id]: 2001 }));
  ann.ask('Arena', 'getArenaData');
  ann.ask('BreakBattle', 'query');
  // Each of the three contests keeps its own list of opponents, so Bob has to be listed in every
  // one before the reports.
  ann.ask('OnlineBattle', 'challengeList');
  const { BattleArena, BattleBreak, BattleOnline } = G_BATTLE_TYPE_TAB;
  const fights: [type: number, report: () => Answer[]][] = [
    [BattleArena, () => ann.ask('Arena', 'challenge', bob.p.id, '', 1)],
    [BattleBreak, () => ann.ask('BreakBattle', 'challenge', bob.p.id, '', 1)],
    [BattleOnline, () => ann.ask('OnlineBattle', 'challenge', bob.p.id, '', 1, 0, {}, {}, [true, true, true])],
  ];
  for (const [type, report] of fights) {
    // The round before left Bob at level 160, so he is set back before the next fight starts.
    await ordinary(game, 'bob', { level: 90 });
    // This request comes before the fight, while Bob is at level 90. The verdict has to rest on
    // his strength at this point, not on that at the time of the report.
    ann.ask('Pet', 'queryTeamAttr', type, {});
    await ordinary(game, 'bob', { level: 160 });
    expect(reply(report(), 'onChallenge')).toMatchObject({ battleResult: 1 });
  }
});

test('a like goes to somebody else among the first of a board, once a day', async () => {
  const { ann, bob } = await meet(160);
  const like = (roleID: number, board: number = BOARD.LEVEL) => errorOf(ann.ask('Rank', 'praise', roleID, board));
  // In order: the first like counts, a second for the same player on that day is a duplicate,
  // nobody likes himself, 900240 isn't among the first of the board, and the board of likes takes
  // none itself.
  expect([like(bob.p.id), like(bob.p.id), like(ann.p.id), like(900_240), like(900_001, BOARD.LIKES)]).toEqual([
    undefined,
    'rank_praise_priase_dup',
    'common_game_praram',
    'rank_praise_not_top_rank',
    'common_game_praram',
  ]);
  // Of the five tries only the accepted one has reached Bob's count.
  expect([ann, bob].map(who => reply<{ praise: number }>(who.ask('Rank', 'getRank', BOARD.LIKES), 'onGetRank').praise)).toEqual([0, 1]);
});

test.each([
  ['Arena', 21, (who: Visitor) => who.ask('Arena', 'getArenaData')],
  ['Gauntlet', 49, (who: Visitor) => who.ask('BreakBattle', 'query')],
  ['Grand Meet', 84, (who: Visitor) => who.ask('OnlineBattle', 'query')],
  ['board of power', 9, (who: Visitor) => who.ask('Rank', 'getRank', BOARD.POWER)],
] as const)('the %s is shut at level %i', async (_, level, ask) => {
  // The refusal already meets the query, so a player below the level can't even open the contest.
  const { ann } = await meet(level);
  expect(errorOf(ask(ann))).toBe('role_common_level');
});
