/*
 * Plays the hunt with two visitors in one game whose clock the tests move by hand. `meet` sets the
 * scene, small helpers wrap the requests, and `site` and `record` read the save directly, so that
 * tests can compare what the client hears with what is stored. Many expected gains follow from the
 * rate on the ordinary points used here: 200 coins and 4 points of score for each full minute. A
 * fight takes two requests, and several tests let something happen between them.
 */
import { describe, expect, test, vi } from 'vitest';
import type { HuntLog, HuntPoint, HuntRanks } from '../../content/protocol/TreasureHunt';
import type { Dropped } from '../../content/records';
import { TANBAO_STATUS } from '../../src/rules/constants';
import { HUNT_END } from '../../src/rules/hunt';
import { isNeighbour } from '../../src/rules/neighbours';
import { freePoint, huntTeams, readyToHunt } from '../../tests/support/hunting';
import { type Answer, errorOf, reply, testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import { allGuilds, guildOf } from '../shared/guilds/guilds';
import { removeHero } from '../shared/heroes';
import { countOf, give } from '../shared/holdings';
import { holdersOf } from '../shared/hunt/huntpoints';
import { isDigging, placeIssue, sitesOf } from '../shared/hunt/huntsites';

const [MINUTE, DAY] = [60_000, 86_400_000];
const [TOKENS, SCORE, COINS, INGOTS, RUSH_SLIPS] = [40701, 40702, 43001, 43501, 40551];
const { WAIT, ING, COMPLETE, BREAK } = TANBAO_STATUS;
/**
 * Turns the last answer's goods into counts by id; an empty list gives {}, which is how a recall
 * without pay shows.
 */
const gains = (answers: Answer[]) => Object.fromEntries((answers.at(-1)![1] as Dropped).dropData!.map(drop => [drop.objectID, drop.objectCount]));

/** On a Monday at noon; each has a treasure of level 1, 30 minutes long, on his first two places. */
async function meet(annsPower?: number) {
  const clock = testClock();
  const game = await testGame(clock);
  await readyToHunt(game, 'ann', annsPower);
  await readyToHunt(game, 'bob');
  // Moving the clock alone changes nothing in the game; the tick lets it act on the time that has
  // passed.
  const pass = (time: number) => {
    clock.time += time;
    game.tick();
  };
  const [ann, bob] = [await visit('ann', game), await visit('bob', game)];
  // The free point is looked up once, before anybody sets out, so a test must occupy it before it
  // looks for another.
  return { game, clock, pass, ann, bob, slot: freePoint(ann.p) };
}
const site = ({ p }: Visitor, mapId = 1) => p.my.TreasureHunt.sites[mapId];
const record = ({ p }: Visitor) => p.my.TreasureHunt.hunt;
const occupy = (who: Visitor, slot: number, mapId = 1, team = 1) => who.ask('TreasureHunt', 'startChallenge', mapId, slot, team);
const report = (who: Visitor, slot: number) => who.ask('TreasureHunt', 'challengeInfo', 2, 1, slot, 1);
/**
 * `pointInfo` begins the fight and `report` ends it. Tests call the two apart when time has to
 * pass or a rival has to act in between.
 */
function attack(who: Visitor, slot: number) {
  who.ask('TreasureHunt', 'pointInfo', 1, slot);
  return report(who, slot);
}
const collect = (who: Visitor, mapId = 1) => who.ask('TreasureHunt', 'rewardMapData', mapId);
/**
 * Who holds a point in the eyes of `who`; undefined when nobody does. A point missing from the map
 * altogether throws instead, so a wrong slot cannot pass for a free one.
 */
const holder = (who: Visitor, slot: number) =>
  reply<{ mapData: HuntPoint[] }>(who.ask('TreasureHunt', 'queryMapData', 2), 'onLoadCrossMap').mapData.find(({ slotId }) => slotId === slot)!.tmpRoleInfo;

describe('a team on a point', () => {
  test('is paid once for its whole time, however late, and has left the point on time', async () => {
    const { game, pass, ann, bob, slot } = await meet();
    occupy(ann, slot);
    expect(errorOf(collect(ann))).toBe('hunt_not_over');
    ann.leave();
    expect(holder(bob, slot)?.roleId).toBe(ann.p.id);
    pass(30 * MINUTE);
    // Nobody has collected yet and ann is away, but the point is free as soon as the 30 minutes
    // are over.
    expect(holder(bob, slot)).toBeUndefined();
    pass(2 * DAY);
    const back = await visit('ann', game);
    // 30 minutes at 200 coins and 4 points; the two days of waiting add nothing.
    expect(gains(collect(back))).toEqual({ [COINS]: 6000, [SCORE]: 120 });
    expect(errorOf(collect(back))).toBe('hunt_no_clue');
  });

  test('of a ready-made account holds its point only while somebody plays it', async () => {
    const { game, ann, slot } = await meet();
    const full = await visit('full', game);
    const mine = sitesOf(full.p).find(isDigging)!;
    // Moves the ready-made team to a point that ann's map shows, so that she can watch it and
    // later take it.
    mine.slotId = slot;
    expect(holder(ann, slot)?.roleId).toBe(full.p.id);
    full.leave();
    expect(holder(ann, slot)).toBeUndefined();
    occupy(ann, slot);
    const back = await visit('full', game);
    // The returning account does not drive ann off: its own place has stopped digging.
    expect([holder(ann, slot)?.roleId, isDigging(sitesOf(back.p).find(({ mapId }) => mapId === mine.mapId)!)]).toEqual([ann.p.id, false]);
  });

  test('that is recalled keeps the time not begun, which costs no second join', async () => {
    const { pass, ann, slot } = await meet();
    occupy(ann, slot);
    // Recalled in the minute it set out, the team has earned nothing.
    expect(gains(ann.ask('TreasureHunt', 'fallback', 1))).toEqual({});
    occupy(ann, slot);
    pass(11 * MINUTE);
    // Eleven full minutes: 11 * 200 coins and 11 * 4 points.
    expect(gains(ann.ask('TreasureHunt', 'fallback', 1))).toEqual({ [COINS]: 2200, [SCORE]: 44 });
    // 1080 seconds are 18 minutes. Twelve of the thirty are gone though only eleven were paid,
    // since a minute once begun is not given back.
    expect(site(ann)).toMatchObject({ status: WAIT, issueId: 2001, time: 1080, teamId: 0 });
    // Both departures were for the same clue, so they count as one join.
    expect(record(ann).dailyTask.value).toBe(1);
  });

  test('is driven off by a winner, keeps its gains, and a late recall pays them once', async () => {
    const { pass, ann, bob, slot } = await meet();
    occupy(bob, slot);
    pass(16 * MINUTE);
    expect(reply(attack(ann, slot), 'onChallengeInfo')).toEqual({ battleResult: 1 });
    expect(reply(bob.news(), 'onUpdateMapDataDB')).toMatchObject([{ mapId: 1, status: BREAK }]);
    pass(10 * MINUTE);
    // 16 * 4, the minutes up to the defeat; the ten since then earn nothing.
    expect(gains(bob.ask('TreasureHunt', 'fallback', 1))[SCORE]).toBe(64);
    // The recall has paid the gains already, so there is nothing left to collect.
    expect(errorOf(collect(bob))).toBe('hunt_not_over');
    expect(reply<HuntLog[]>(bob.ask('TreasureHunt', 'log'), 'onLog')).toMatchObject([{ type: HUNT_END.DRIVEN_OFF, tmpRoleInfo: { name: 'ann' } }]);
    expect(holder(bob, slot)?.name).toBe('ann');
  });

  test('that finishes during the fight is paid in full, and the winner still gets the point', async () => {
    const { pass, ann, bob, slot } = await meet();
    occupy(bob, slot);
    bob.leave();
    // One minute before bob's team is done. The fight begins now and is reported two minutes
    // later, when his time has run out.
    pass(29 * MINUTE);
    ann.ask('TreasureHunt', 'pointInfo', 1, slot);
    pass(2 * MINUTE);
    report(ann, slot);
    // COMPLETE and not BREAK: bob gets all of 30 * 4, and ann digs on the same point.
    expect([site(ann).status, site(bob).status, site(bob).stay?.gains?.at(-1)]).toEqual([ING, COMPLETE, [SCORE, 120]]);
  });

  test('comes home with its gains when the last of its heroes leaves', async () => {
    const { game, pass, ann, bob, slot } = await meet();
    occupy(ann, slot, 1, 2);
    pass(6 * MINUTE);
    // Five of the six leave. The team stays out, and the map shows the one hero who is left.
    game.step(() => [7, 8, 9, 10, 11].map(id => removeHero(ann.p, id)));
    expect(holder(bob, slot)?.petId).toBe(ann.p.my.Pet.heroes[12].id);
    game.step(() => removeHero(ann.p, 12));
    expect(holder(bob, slot)).toBeUndefined();
    // Six full minutes at 4 points, up to the moment when hero 12 left.
    expect(gains(collect(ann))[SCORE]).toBe(24);
  });

  test('on a prime point is raided by a neighbour, of which the client knows nothing before', async () => {
    const { game, clock, pass, ann, bob } = await meet(1000);
    // Neighbours may hold all three of these points, so the loop below lets hours pass until one
    // is free.
    const prime = () => [105, 114, 123].find(slot => !holdersOf(ann.p, 1).has(slot));
    while (!prime()) pass(60 * MINUTE);
    const slot = prime()!;
    // The dice are fixed only while the team sets out, because the raid is settled then. The
    // answer must not give it away.
    const dice = vi.spyOn(clock, 'random').mockReturnValue(0.3);
    expect(JSON.stringify(occupy(ann, slot))).not.toContain('raid');
    dice.mockRestore();
    ann.leave();
    // Still short of the full 30 minutes, so the team cannot simply have finished.
    pass(29 * MINUTE);
    expect(isNeighbour(holder(bob, slot)!.roleId)).toBe(true);
    const back = await visit('ann', game);
    expect(site(back).status).toBe(BREAK);
    // he came after twelve and a half minutes
    expect(gains(collect(back))[SCORE]).toBe(12 * 8);
  });
});

describe('is refused', () => {
  test('a point that is held, without a fight or with a report of one never begun', async () => {
    const { ann, bob, slot } = await meet();
    occupy(bob, slot);
    expect(errorOf(occupy(ann, slot))).toBe('hunt_point_changed');
    // No `pointInfo` came before, so there is no fight to report.
    expect(errorOf(report(ann, slot))).toBe('common_game_praram');
    expect(errorOf(bob.ask('TreasureHunt', 'pointInfo', 2, slot))).toBe('hunt_own_point');
  });

  test('a victory over a neighbour whom another player has replaced meanwhile', async () => {
    const { ann, bob } = await meet();
    // Nobody has set out yet, so the first holder is a neighbour.
    const [slot] = holdersOf(ann.p, 1).keys();
    ann.ask('TreasureHunt', 'pointInfo', 1, slot);
    // Bob wins the point while ann's fight is still open. Her report must not count against him,
    // since he is not the one she fought.
    attack(bob, slot);
    expect(errorOf(report(ann, slot))).toBe('hunt_point_changed');
    expect([site(ann).status, site(bob).status]).toEqual([WAIT, ING]);
  });

  test('an impossible victory, and an attack on the own guild', async () => {
    // With a power of only 1000, ann cannot have beaten bob's team. The server judges the report
    // itself and answers with a defeat.
    const { game, ann, bob, slot } = await meet(1000);
    occupy(bob, slot);
    expect(reply(attack(ann, slot), 'onChallengeInfo')).toEqual({ battleResult: 0 });
    expect(site(bob).status).toBe(ING);
    game.step(() => {
      // Written straight into the first guild's members, which spares the test the way of joining.
      for (const { p } of [ann, bob]) allGuilds(p)[0].members[p.id] = { rank: 3, joined: 0, given: 0 };
    });
    expect(errorOf(ann.ask('TreasureHunt', 'pointInfo', 1, slot))).toBe('hunt_own_guild');
  });

  test('a team that is out, locked or empty, heroes moved out of one that is out, and a point of another level', async () => {
    const { ann, slot } = await meet();
    occupy(ann, slot);
    const other = freePoint(ann.p);
    // In this order: team 1 is out, team 4 is locked and team 3 has no heroes.
    expect([1, 4, 3].map(team => errorOf(occupy(ann, other, 2, team)))).toEqual(['hunt_team_busy', 'hunt_team_busy', 'hunt_team_empty']);
    // Team 2 is free, but place 1 already has a team out.
    expect(errorOf(occupy(ann, other, 1, 2))).toBe('hunt_team_out');
    expect(errorOf(occupy(ann, 601, 2, 2))).toBe('common_game_praram');
    // Heroes of the team that is out now stand in another line-up. They are still away, so team 2,
    // free a moment ago, counts as busy.
    ann.ask('Formation', 'justFormation', 8, { 7: huntTeams()[1] });
    expect(errorOf(occupy(ann, other, 2, 2))).toBe('hunt_team_busy');
  });
});

test('a refresh costs tokens for each place that it renews; they come back by the clock or for Ingots', async () => {
  const { game, pass, ann, slot } = await meet();
  occupy(ann, slot);
  for (let i = 0; i < 15; i++) ann.ask('TreasureHunt', 'refreshMapData');
  // The refreshes have used up the tokens. Place 1 keeps its clue because a team is digging there,
  // and place 4 is still locked, so it has none.
  expect([countOf(ann.p, TOKENS), site(ann).issueId, site(ann, 4).issueId]).toEqual([0, 2001, 0]);
  expect(errorOf(ann.ask('TreasureHunt', 'refreshMapData'))).toBe('hunt_no_tokens');
  pass(25 * MINUTE);
  // Gives just the difference, so that she holds exactly 200 Ingots: enough for three purchases
  // but not for a fourth.
  game.step(() => give(ann.p, { [INGOTS]: 200 - countOf(ann.p, INGOTS) }));
  const bought = [1, 2, 3, 4].map(() => errorOf(ann.ask('TreasureHunt', 'buyItem')));
  expect(bought).toEqual([undefined, undefined, undefined, 'mall_buy_object_diamond']);
  // Two tokens came back in the 25 minutes, and each of the three purchases brought twelve.
  expect(countOf(ann.p, TOKENS)).toBe(2 + 3 * 12);
});

test('thirty clues a day open boxes and tasks once; places open day by day, and the week pays its ranks once', async () => {
  const { game, pass, ann } = await meet();
  // Puts a clue on place 1 that can be collected at once, so a whole day's hunting needs no
  // waiting.
  const follow = () => {
    game.step(() => placeIssue(ann.p, site(ann), 1005));
    return collect(ann);
  };
  const claim = (id: number, kind: number) => ann.ask('TreasureHunt', 'rewardTask', id, kind);
  game.step(() => Object.assign(allGuilds(ann.p)[0].members, { [ann.p.id]: { rank: 3, joined: 0, given: 0 } }));
  expect([claim(1, 1), claim(1, 2)].map(errorOf)).toEqual(['activity_reward_not_reached', 'activity_reward_not_reached']);
  for (let i = 0; i < 30; i++) follow();
  // The thirty-first clue of the day is refused, even though it lies ready.
  expect(errorOf(follow())).toBe('hunt_no_joins');
  expect(gains(claim(3, 1))[INGOTS]).toBe(200);
  expect(gains(claim(1, 2))).toEqual({ [RUSH_SLIPS]: 5 });
  // The daily box remembers that it was taken. The weekly task has moved on to the next one, so
  // the old id reads as not reached.
  expect([claim(3, 1), claim(1, 2)].map(errorOf)).toEqual(['activity_reward_taken', 'activity_reward_not_reached']);

  pass(DAY);
  // Thirty clues at 1600 points make 48,000. The new day clears the daily count and its boxes but
  // leaves the score and the weekly task alone.
  expect(record(ann)).toMatchObject({ item2: 48_000, dailyTask: { value: 0, rewardList: [] }, weekTask: { taskId: 2 } });
  expect([4, 5, 6].map(id => [site(ann, id).lockDay, site(ann, id).issueId > 0])).toEqual([
    [0, true],
    [2, false],
    [4, false],
  ]);
  for (let i = 0; i < 30; i++) follow();
  const ranks = (type: number) => reply<HuntRanks>(ann.ask('TreasureHunt', 'rankList', type), 'onRankList').myRank;
  // Two days of thirty clues: 2 * 48,000.
  expect(ranks(1)).toMatchObject({ rank: 1, score: 96_000, symbol: guildOf(ann.p, ann.p.id)!.symbol });
  expect(ranks(2).score).toBeGreaterThan(96_000);

  // The clock jumps over more than one week's end, then over another. A prize paid twice would
  // show as a third letter below.
  pass(20 * DAY);
  pass(7 * DAY);
  const letters = ann.p.my.AwardCenter.mails.filter(({ awardFrom }) => awardFrom === 72 || awardFrom === 73);
  expect(letters).toMatchObject([{ objs: { 46002: 3 }, params: { rank: 1 } }, { awardFrom: 73 }]);
  // The new week starts again from no score and the first task.
  expect(record(ann)).toMatchObject({ item2: 0, weekTask: { taskId: 1, value: 0 } });
});
