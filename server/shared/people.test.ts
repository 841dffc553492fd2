/*
 * Checks what players see of one another: profiles, last-seen times, the neighbours' level, the
 * opponents on offer and the odds of a fight. Visitors send requests through `ask` and are judged
 * by the reply; accounts from `ordinary` are passed straight to functions such as `head`, `people`
 * and `near`. Each test opens its own game, so a level set in one can't raise the neighbours in
 * another. Where chance decides, the draw is repeated and a range is checked.
 */
import { expect, test } from 'vitest';
import type { RoleDetail } from '../../content/protocol/Player';
import { robots } from '../../content/world/robots';
import { blankEntry } from '../../src/rules/lineups';
import { FIRST_NEIGHBOUR, NEIGHBOURS, usualPower } from '../../src/rules/neighbours';
import { fightPoint, readAttributes } from '../../src/rules/power';
import { introduce, ordinary } from '../../tests/support/ordinary';
import { testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import { teamPower } from './heroes';
import { lineUpPower, mainLineUp } from './lineups';
import { neighbourLineUp } from './neighbours';
import { canBeat, cardOf, detailOf, head, near, people, person, prevails } from './people';

/**
 * Takes the last message of the reply. For a refused id that is the error's text, not a record,
 * whatever the cast says.
 */
const look = ({ ask }: Visitor, id: number) => ask('Player', 'queryRoleDetailInfo', id).at(-1)![1] as RoleDetail;
const powerOf = ({ pet }: RoleDetail) => Object.values(pet).reduce((power, { attr }) => power + fightPoint(readAttributes(attr)), 0);

test('a rival’s heroes come with the sums that he fights with himself', async () => {
  const game = await testGame();
  const [mid, full] = [await visit('mid', game), await visit('full', game)];
  const own = mid.ask('Pet', 'queryTeamAttr').at(-1)![1] as Record<number, object>;
  const heroes = Object.values(look(full, mid.p.id).pet);
  expect(heroes).toHaveLength(6);
  // Matched by hero id, since both replies are keyed objects. sumHp has to equal the _hp read from
  // the owner's own figures.
  for (const { id, attr } of heroes) expect(attr).toMatchObject({ ...own[id], sumHp: readAttributes(own[id])._hp });
});

test('anybody can be looked up, in the asker’s language, but nobody who isn’t there', async () => {
  const game = await testGame();
  const [chinese, english] = [await visit('mid', game), await visit('full', game, 'en')];
  expect([chinese, english].map(asker => look(asker, FIRST_NEIGHBOUR).baseInfo.name)).toEqual(['~豆腐王', '~Tofu Wang']);
  expect(look(english, robots[0].ID)).toMatchObject({ baseInfo: { name: expect.stringMatching(/^~/), power: robots[0].fight }, pet: {} });
  const nameless = (await visit('new', game)).p.id;
  // The last two are edge cases: an account without a roleName, which exists but is refused, and
  // the first id past the neighbours' range.
  for (const id of [0, 99_999, nameless, FIRST_NEIGHBOUR + NEIGHBOURS]) expect(look(english, id)).toBe('player_login_not_found');
  // One distinct name for each neighbour and for the two named visitors: no two share a name, and
  // the nameless account adds none.
  expect(new Set(people(english.p).map(({ name }) => name)).size).toBe(NEIGHBOURS + 2);
});

test('a player was last seen when he left, a neighbour some hours ago', async () => {
  const clock = testClock();
  const game = await testGame(clock);
  const [mid, { p }] = [await visit('mid', game), await visit('full', game)];
  // In seconds, while clock.time counts milliseconds: 300_000 on the clock is 300 here.
  const agoOf = (id: number) => p.now - cardOf(p, person(p, id)).heartbeat;
  clock.time += 600_000;
  game.tick();
  expect(agoOf(mid.p.id)).toBe(0);
  mid.leave();
  clock.time += 300_000;
  game.tick();
  expect(agoOf(mid.p.id)).toBe(300);
  // A neighbour's heartbeat is drawn between one and twelve hours back, so an hour is the least.
  expect(agoOf(FIRST_NEIGHBOUR)).toBeGreaterThanOrEqual(3600);
});

test('neighbours keep ahead of the best player’s morning; a ready-made account raises only its own', async () => {
  const game = await testGame();
  const ann = await ordinary(game, 'ann', { level: 60 });
  const morning = head(ann);
  expect(morning).toBeGreaterThan(60);
  // headOf gets daily_level as well as level, and a level gained during the day must not move the
  // neighbours.
  game.step(() => ann.my.Player.level++);
  expect(head(ann)).toBe(morning);
  const full = await visit('full', game);
  // countsFor leaves a ready-made account out for everybody but itself, so `full` has its own head
  // of 160 while ann's stays.
  expect([head(full.p), head(ann)]).toEqual([160, morning]);
  full.leave();
  // Neighbours have no `player` and drop out. `full` is missing because others see a ready-made
  // account only while it is online.
  expect(people(ann).flatMap(({ player }) => player?.id ?? [])).toEqual([ann.id]);
});

test.each([1, 70, 160])('around a player of level %i, every neighbour fields three teams as strong as he is said to be', async level => {
  const ann = await ordinary(await testGame(), 'ann', { level });
  const all = Array.from({ length: 18 }, (_, i) => i + 1);
  for (const who of people(ann).filter(({ id }) => id % 16 === 0)) {
    const detail = detailOf(ann, who, neighbourLineUp(all));
    // heroesOf takes each chosen kind off its list, so 18 slots must hold 18 different heroes.
    expect(new Set(Object.values(detail.pet).map(({ id }) => id)).size).toBe(18);
    // halos come on top
    expect(powerOf(detail) / 3 / who.power).toSatisfy(share => share > 0.99 && share < 1.25);
  }
});

test('opponents are near in power, players among them, and a test can choose one', async () => {
  const game = await testGame();
  const power = 0.8 * usualPower(60);
  const [ann, bob, cat] = [await ordinary(game, 'ann', { power }), await ordinary(game, 'bob', { power }), await ordinary(game, 'cat', { level: 20 })];
  expect(teamPower(ann) / power).toBeCloseTo(1, 1);
  const offers = Array.from({ length: 200 }, () => near(ann, 5));
  for (const five of offers) {
    expect(new Set([ann, ...five].map(({ id }) => id)).size).toBe(6);
    // With five wanted, the first aims at 0.80 to 0.87 of ann's power and the last at 1.08 to
    // 1.15. The bounds are wider because the nearest person left is taken, not an exact match.
    expect(five[0].power / power).toSatisfy(share => share > 0.75 && share < 0.92);
    expect(five[4].power / power).toSatisfy(share => share > 1.03 && share < 1.2);
  }
  // Bob is about as strong as ann, and the third of the five aims at 0.94 to 1.01 of her power.
  expect(offers.flat().map(({ id }) => id)).toContain(bob.id);
  // Only two players pass the filter, so five wanted yields two, the weaker first.
  expect(near(ann, 5, 1, ({ player }) => !!player).map(({ id }) => id)).toEqual([cat.id, bob.id]);
  introduce(ann, cat);
  introduce(bob, ann);
  expect([near(ann, 3)[0].id, near(bob, 3)[0].id]).toEqual([cat.id, ann.id]);
});

test('a line-up is summed with the gear that its slots borrow, and only a possible victory counts', async () => {
  const game = await testGame();
  const { p } = await visit('full', game);
  expect(lineUpPower(p, mainLineUp(p))).toBe(teamPower(p, true));
  const { petID } = mainLineUp(p)[1];
  // The two line-ups differ in equipSlot alone, so the gap in power below comes from the borrowed
  // gear.
  const [dressed, bare] = [3, 0].map(equipSlot => ({ 8: { ...blankEntry(8), petID, equipSlot }, 9: { ...blankEntry(9), petID: 9999 } }));
  expect(lineUpPower(p, dressed)).toBeGreaterThan(1.5 * lineUpPower(p, bare));
  expect(powerOf(detailOf(p, person(p, p.id), dressed))).toBe(lineUpPower(p, dressed));
  const best = person(p, FIRST_NEIGHBOUR);
  expect([canBeat(p, best), canBeat(p, best, {}, bare)]).toEqual([true, false]);
  // A single draw proves nothing, so 1000 are counted; the bounds leave room for luck around the
  // expected share.
  expect(Array.from({ length: 1000 }, () => prevails(p, 110, 100)).filter(Boolean).length).toSatisfy(wins => wins > 760 && wins < 850);
});
