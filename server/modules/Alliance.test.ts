/*
 * Drives the guild requests of four players in one shared game and checks answers, saved state and
 * the passing of days. A new game before each test has ann leading a guild with bob as deputy and
 * cat as member, while dan stays outside. Refusals are compared by their codes, and `pass` moves
 * the clock to reach what happens at midnight.
 */
import { beforeEach, expect, test } from 'vitest';
import { ordinary } from '../../tests/support/ordinary';
import { type Answer, errorOf, refusedAs, testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import type { Game } from '../core/game';
import { applicationsTo } from '../shared/guilds/guildlife';
import { allGuilds, guildOf, guildsAround, memberIDs } from '../shared/guilds/guilds';
import { teamPower } from '../shared/heroes';
import { countOf } from '../shared/holdings';
import { cardOf, person } from '../shared/people';

const [COINS, INGOTS, CONTRIBUTION, WHETSTONE, CHI_TICKET] = [43001, 43501, 43553, 40571, 45006];
/**
 * These are rows of guildjoinset, as `create` and `notice` take them for the guild's condition,
 * and not the entry types that `apply` compares.
 */
const [OPEN, FROM_75, ON_REQUEST] = [1, 4, 6];

let clock: ReturnType<typeof testClock>;
let game: Game;
/** The leader, a deputy, a member, and a stranger. */
let ann: Visitor;
let bob: Visitor;
let cat: Visitor;
let dan: Visitor;

/**
 * A request pushes its own answer after the updates it causes, so the last one is taken, and of
 * that the content without the name.
 */
const reply = (answers: Answer[]) => answers.at(-1)?.[1];
/**
 * Looks the guild up anew each time, so it follows a player who changes guilds. Despite the `!` it
 * gives undefined for somebody without one, which the test of the closed guild uses.
 */
const own = ({ p }: Visitor) => guildOf(game, p.id)!;
/**
 * Ticks once for each day instead of jumping, so that whatever counts nights or asks daily gets
 * its turn at each midnight.
 */
function pass(days: number) {
  for (let day = 0; day < days; day++) {
    clock.time += 86_400_000;
    game.tick();
  }
}
async function player(name: string): Promise<Visitor> {
  const role = await ordinary(game, name);
  // The tests subtract from these sums: founding takes 500 diamonds and leaves 2500, impeaching
  // takes 2000 and leaves 1000.
  game.step(() => Object.assign(role.my.Player, { diamond: 3000, gold: 100_000 }));
  return visit(name, game, 'en');
}

beforeEach(async () => {
  clock = testClock();
  game = await testGame(clock);
  [ann, bob, cat, dan] = [await player('ann'), await player('bob'), await player('cat'), await player('dan')];
  // The guild has to be OPEN here, so that bob and cat are members at once and bob can be promoted
  // two lines on.
  ann.ask('Alliance', 'create', encodeURI('灯Hall'), 2, OPEN);
  for (const { ask } of [bob, cat]) ask('Alliance', 'apply', own(ann).id);
  ann.ask('Alliance', 'promote', bob.p.id, 1);
});

test('a stranger sees the nine guilds of the neighbours and those of players, but not that of a ready-made account', () => {
  // A neighbours' guild is saved with an empty name, hence the nine empty strings; its shown name
  // comes from a table.
  expect(guildsAround(dan.p).map(({ name }) => name)).toEqual([...Array(9).fill(''), '灯Hall']);
  expect(reply(dan.ask('Alliance', 'search', 'still%20LIT'))).toMatchObject([{ alliance_name: '~Still Lit', member_num: 12 }]);
  expect(reply(dan.ask('Alliance', 'search', encodeURI('不熄火')))).toHaveLength(1);
  expect(ann.p.my.Player.diamond).toBe(2500);
  // nor is it named anywhere, as in the profiles of its neighbours
  const hidden = allGuilds(game).find(({ name }) => name === '长明灯')!;
  expect(memberIDs(hidden).filter(id => cardOf(dan.p, person(dan.p, id)).alliance_id)).toEqual([]);
});

test('nobody does more than his office allows, and a refusal changes nothing', () => {
  // There is an application to use without anybody asking, because `create` lets neighbours apply
  // right after the founding.
  const asking = applicationsTo(game, own(ann))[0].id;
  const before = JSON.stringify(game.world.Alliance);
  // The requests run while this list is being built, in the order written, so a case that wrongly
  // succeeded would also disturb those after it.
  const cases: [string, Answer[]][] = [
    ['alliance_no_permissions', cat.ask('Alliance', 'kick', bob.p.id)],
    ['alliance_no_permissions', cat.ask('Alliance', 'join', asking)],
    ['alliance_no_permissions', cat.ask('Alliance', 'reject', asking)],
    ['alliance_no_permissions', cat.ask('Alliance', 'promote', cat.p.id, 1)],
    ['alliance_no_permissions', bob.ask('Alliance', 'kick', ann.p.id)],
    ['alliance_no_permissions', bob.ask('Alliance', 'transfer', bob.p.id)],
    ['alliance_no_permissions', bob.ask('Alliance', 'notice', '', '', ON_REQUEST)],
    ['alliance_no_permissions', bob.ask('Alliance', 'disband')],
    ['alliance_no_permissions', ann.ask('Alliance', 'leave')],
    ['alliance_no_permissions', ann.ask('Alliance', 'kick', ann.p.id)],
    ['alliance_no_rank', ann.ask('Alliance', 'promote', cat.p.id, 2)],
    ['alliance_not_joined_alliance', dan.ask('Alliance', 'members')],
    ['alliance_apply_not_exists', dan.ask('Alliance', 'cancel', asking)],
    ['alliance_impeachment_time_not_enough', bob.ask('Alliance', 'impeachment')],
    ['alliance_joined_alliance', cat.ask('Alliance', 'apply', 1)],
    ['alliance_name_exists_to_create', dan.ask('Alliance', 'create', encodeURI('灯hall'), 1, OPEN)],
    ...['~Lit', '<b>x', 'a', 'toolong', '%E0'].map((name): [string, Answer[]] => [
      'alliance_name_invalid_to_create',
      dan.ask('Alliance', 'create', name, 1, OPEN),
    ]),
  ];
  // Of the last five names `%E0` fails already at decoding, the others at the pattern. `灯hall` is
  // refused as taken because names are compared without regard to case.
  expect(cases.map(([, answers]) => errorOf(answers))).toEqual(cases.map(([code]) => code));
  expect(JSON.stringify(game.world.Alliance)).toBe(before);
});

test('the entry rule decides, and there are two deputies at most', () => {
  const { id } = own(ann);
  ann.ask('Alliance', 'notice', '', '', FROM_75);
  expect(errorOf(dan.ask('Alliance', 'apply', id))).toBe('alliane_role_level_not_enough');
  ann.ask('Alliance', 'notice', '', '', ON_REQUEST);
  const { apply_id } = reply(dan.ask('Alliance', 'apply', id)) as { apply_id: number };
  expect(errorOf(dan.ask('Alliance', 'apply', id))).toBe('alliance_applying');
  bob.ask('Alliance', 'join', apply_id);
  expect(dan.p.my.AwardCenter.mails.at(-1)).toMatchObject({ awardFrom: 33, params: { name: '灯Hall' } });
  ann.ask('Alliance', 'promote', cat.p.id, 1);
  // With bob and cat the guild has its two deputies, and dan would be the third.
  expect(errorOf(ann.ask('Alliance', 'promote', dan.p.id, 1))).toBe('alliance_vice_chairman_max');
});

test('whoever has just left is removed, too, and can get no office; nobody is told that he has no guild himself', () => {
  bob.ask('Alliance', 'leave');
  const before = JSON.stringify(game.world.Alliance);
  // A kick of somebody who is gone already is answered like a success, while the two requests that
  // would give an office are refused.
  expect((['kick', 'transfer'] as const).map(request => ann.ask('Alliance', request, bob.p.id))).toEqual([
    [['Alliance.onKick', {}]],
    refusedAs('alliance_no_rank'),
  ]);
  expect(ann.ask('Alliance', 'promote', bob.p.id, 1)).toEqual(refusedAs('alliance_no_rank'));
  expect(JSON.stringify(game.world.Alliance)).toBe(before);
});

test('who leaves waits a day; who is kicked does not', () => {
  bob.ask('Alliance', 'kick', cat.p.id);
  bob.ask('Alliance', 'leave');
  // Only `leave` notes the time from which the wait is measured. Cat was kicked, so the first
  // answer is no error.
  expect([cat, bob].map(({ ask }) => errorOf(ask('Alliance', 'apply', 2)))).toEqual([undefined, 'alliance_self_leave_apply_time_not_enough']);
  pass(1);
  // The clock stands exactly one day after the leaving, which is just long enough.
  expect(errorOf(bob.ask('Alliance', 'apply', 2))).toBeUndefined();
});

test('after five days a deputy can impeach the leader, a member not yet', () => {
  game.tick();
  ann.leave();
  pass(5);
  // The five days are measured against the asker's own rank, so the same absence is enough for bob
  // but not for cat.
  expect(errorOf(cat.ask('Alliance', 'impeachment'))).toBe('alliance_impeachment_time_not_enough');
  bob.ask('Alliance', 'impeachment');
  // The two swap more than a title: ann stays in the guild as a plain member with rank 0, and bob
  // has the leader's 2.
  expect([ann, bob].map(({ p }) => own(bob).members[p.id].rank)).toEqual([0, 2]);
  expect(bob.p.my.Player.diamond).toBe(1000);
});

test('three neighbours ask on each day that the leader plays, until fifteen are in; so large a guild is not disbanded', () => {
  const asked: number[] = [];
  for (let day = 0; day < 6; day++) {
    const waiting = applicationsTo(game, own(ann));
    // The first three have applied at the founding; later ones come at the midnights that `pass`
    // runs.
    asked.push(waiting.length);
    for (const { id } of waiting) ann.ask('Alliance', 'join', id);
    pass(1);
  }
  expect(asked).toEqual([3, 3, 3, 3, 3, 0]);
  // These are the three players and five times three neighbours.
  expect(memberIDs(own(ann))).toHaveLength(18);
  // 3, 6, 9, 12, 15 and 15 of them have checked in
  expect(own(ann)).toMatchObject({ level: 2, exp: 60 * 30 - 1000 });
  expect(errorOf(ann.ask('Alliance', 'disband'))).toBe('alliance_no_permissions');
});

test('a guild of two is closed on the third night, and its members are told once', () => {
  cat.ask('Alliance', 'leave');
  // After two nights the count stands at 2, one short of closing. The neighbours who have applied
  // don't help, as nobody admits them.
  pass(2);
  expect(own(bob)).toBeDefined();
  pass(1);
  expect(own(bob)).toBeUndefined();
  // The first listing carries the notice and clears it, so the second has 0.
  expect([1, 2].map(() => (reply(bob.ask('Alliance', 'listing')) as { tips: number }).tips)).toEqual([3, 0]);
});

test('check-ins add up to chests and levels; each is once a day, in whichever guild', () => {
  game.step(() => void (own(ann).exp = 1000 - 30)); // one check-in is just enough
  ann.ask('Alliance', 'charge', 1);
  // The 30 points lift 970 to 1000, which buys level 2 and leaves no experience over.
  expect([countOf(ann.p, COINS), countOf(ann.p, CONTRIBUTION), own(ann).level]).toEqual([50_000, 200, 2]);
  expect(errorOf(ann.ask('Alliance', 'chargeAward', 1))).toBe('alliance_charge_box_point');
  bob.ask('Alliance', 'charge', 1);
  expect(errorOf(ann.ask('Alliance', 'chargeAward', 1))).toBeUndefined(); // 20 points are just enough
  cat.ask('Alliance', 'charge', 3);
  // Since the new level bob has added 30 and cat 150; the 200 ingots are the price of the dearer
  // check-in.
  expect([countOf(cat.p, INGOTS), own(cat)]).toMatchObject([2800, { level: 2, exp: 30 + 150 }]);
  // The points of the day are 10 from ann, 10 from bob and 25 from cat.
  expect(reply(cat.ask('Alliance', 'chargeAward', 1))).toMatchObject({ point: 45, dropData: [{ objectID: 45002, objectCount: 15 }] });
  ann.ask('Alliance', 'kick', cat.p.id);
  cat.ask('Alliance', 'apply', 2);
  // The new guild hasn't seen cat check in or open a box, but both marks are in the player's own
  // save.
  expect([cat.ask('Alliance', 'charge', 1), cat.ask('Alliance', 'chargeAward', 1)].map(errorOf)).toEqual(['alliance_charged', 'alliance_charge_box_opened']);
  pass(1);
  expect(reply(ann.ask('Alliance', 'chargeInfo'))).toEqual({ point: 0, chargeLvl: 0, chargeAward: [], chargeList: [] });
  ann.ask('Alliance', 'charge', 1);
  const lines = Object.keys(reply(ann.ask('Alliance', 'recordEvent')) as object);
  // The record is an object with the lines as keys, so yesterday's check-in and today's count as
  // two only because their lines differ.
  expect(lines.filter(line => /ann.* checked in/.test(line))).toHaveLength(2);
});

test('the raid: three fights a day for all bosses, paid by chests, and a sweep repeats the best', () => {
  const fight = (boss: number, damage: number) => cat.ask('GuildFight', 'challenge', boss, damage, 0, {}, {});
  const usual = Math.round(1.15 * teamPower(cat.p));
  // None of these four refusals may use up a fight, since cat still needs all three of the day
  // below.
  expect([dan.ask('GuildFight', 'sweep', 5), cat.ask('GuildFight', 'sweep', 5), fight(4, usual), fight(16, usual)].map(errorOf)).toEqual([
    'alliance_not_joined_alliance',
    'insufficient_conditions',
    'alliance_copyScene_die',
    'common_game_praram',
  ]);
  const { hurtLevel, dropData } = reply(fight(5, usual)) as { hurtLevel: number; dropData: object[] };
  expect(Math.abs(hurtLevel - 510)).toBeLessThanOrEqual(1);
  // The whetstones follow the levels above 500: at 510 there are 100.
  expect(dropData).toEqual([
    { objectID: WHETSTONE, objectCount: 10 * (hurtLevel - 500) },
    { objectID: CHI_TICKET, objectCount: 1 },
  ]);
  // no team of this power deals that
  expect(reply(fight(15, 4e9))).toMatchObject({ hurtLevel: 1502 });
  expect(cat.p.my.GuildFight.best[15]).toBeLessThan(3 * teamPower(cat.p));
  // The sweep is the third fight of the day, after those with bosses 5 and 15, so the next one is
  // refused.
  expect(reply(cat.ask('GuildFight', 'sweep', 5))).toEqual({ dropData });
  expect(errorOf(fight(6, 1))).toBe('max_challenge_times');
  pass(1);
  fight(5, 1);
  // a record that an earlier version has believed
  game.step(() => Object.assign(cat.p.my.GuildFight.best, { 15: 4e9 }));
  // The fight claims too much and the sweep starts from a record that is too high, yet both must
  // pay the same.
  expect(reply(fight(15, 4e9))).toMatchObject(reply(cat.ask('GuildFight', 'sweep', 15)) as object);
  // The weak fight with damage 1 has not replaced the better result of the day before.
  expect(reply(ann.ask('GuildFight', 'rankList', 5))).toMatchObject({ list: [{ name: 'cat', damage: usual }] });
});
