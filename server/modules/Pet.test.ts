/*
 * Tests how heroes join, change and leave the team and the saved line-ups, and how shards turn
 * into heroes. Requests go through ask as a client would send them, while game.step changes the
 * player's state directly where no request would do. Most tests send wrong requests first and
 * compare the error codes in order, then send good ones and look at the save. The numbers rest on
 * the ready-made account "mid", so a change to its heroes or shards changes what is expected here.
 */
import { expect, test } from 'vitest';
import { guestsAt } from '../../content/world/guests';
import { errorOf, testGame, visit } from '../../tests/support/testclient';
import { addHero, handOver, newHero, removeHero, teamOf, teamPower } from '../shared/heroes';

const kindsOf = (p: Parameters<typeof teamOf>[0]) => teamOf(p).map(([, hero]) => hero.id);

test('the team takes one of a kind, on its own place', async () => {
  const game = await testGame();
  const { p, ask } = await visit('mid', game);
  const idOf = (kind: number) => Number(Object.keys(p.my.Pet.heroes).find(id => p.my.Pet.heroes[id].id === kind));
  const [qingyu, yanlie] = [idOf(10011), idOf(10035)];
  let twin = 0;
  // A second hero of kind 10035, needed to tell a clash of kinds from a clash of places.
  game.step(() => (twin = addHero(p, newHero(p, 10035))));

  // place in battle, place in the team, who
  const refused: [number, number, number][] = [
    [1, 1, yanlie], // stands there already
    [1, 1, twin], // his twin stands on place 2
    [2, 1, qingyu], // somebody else's place in battle
    [1, 7, qingyu],
    [0, 1, qingyu],
    [1, 1, 999],
  ];
  // Taken before the refused requests, to show that none of them moved anybody.
  const before = kindsOf(p);
  expect(refused.map(wanted => errorOf(ask('Pet', 'joinFormation', ...wanted)))).toEqual([
    'formation_join_dup',
    'formation_join_dup',
    'formation_adjust_slot_dup',
    'common_game_praram',
    'common_game_praram',
    'pet_upgrade_target',
  ]);
  expect(kindsOf(p)).toEqual(before);

  expect(ask('Pet', 'joinFormation', 1, 1, qingyu).at(-1)?.[0]).toBe('Pet.onJoinFormation');
  // The twin was refused on place 1 but may go to place 2: the one he replaces there is the hero
  // of his own kind. The list of kinds therefore differs only at its first entry.
  expect(ask('Pet', 'joinFormation', 2, 2, twin).at(-1)?.[0]).toBe('Pet.onJoinFormation');
  expect(kindsOf(p)).toEqual([10011, ...before.slice(1)]);
});

test('places in battle change for the whole team at once', async () => {
  const { p, ask } = await visit('mid');
  const ids = teamOf(p).map(([id]) => id);
  const places = (...list: number[]) => Object.fromEntries(list.map((place, i) => [ids[i], place]));
  // In turn: no places at all, only three of six heroes, place 1 given twice, a place beyond the
  // sixth, and six entries of which one names hero 1, who isn't in the team.
  const wrong = [{}, places(1, 2, 3), places(1, 1, 2, 3, 4, 5), places(1, 2, 3, 4, 5, 7), { ...places(1, 2, 3, 4, 5), 1: 6 }];
  expect(wrong.map(team => errorOf(ask('Pet', 'adjustFormation', team)))).toEqual([
    'formation_adjust_slot_zero',
    'formation_adjust_pet_invalid',
    'formation_adjust_slot_dup',
    'common_game_praram',
    'formation_adjust_pet_invalid',
  ]);
  ask('Pet', 'adjustFormation', places(6, 5, 4, 3, 2, 1));
  expect(teamOf(p).map(([, hero]) => hero.formation_p)).toEqual([6, 5, 4, 3, 2, 1]);
});

test('shards pay for heroes', async () => {
  const { p, ask } = await visit('mid');
  expect(errorOf(ask('Pet', 'summon', 20024))).toBe('pet_summon_stone');
  expect(ask('Pet', 'summon', 20030).at(-1)).toMatchObject(['Pet.onSummon', { dropData: [{ objectID: 10030, objectCount: 1 }] }]);
  // The account starts with 86 of these shards and a hero costs 80, so 6 are left.
  expect(p.my.Pet.shards[20030]).toBe(6);
  // Only the 41 shards of 20019 are still enough for a hero. The other kinds and the Wild Shards
  // fall short, so the second request finds nothing to summon.
  expect(ask('Pet', 'allSummon').at(-1)).toMatchObject(['Pet.onAllSummon', { dropData: [{ objectID: 10019 }] }]);
  expect(errorOf(ask('Pet', 'allSummon'))).toBe('pet_summon_stone');
});

test('Wild Shards bring a hero of their quality whom the Card Box knows, and nothing else in the bag does', async () => {
  const game = await testGame();
  const { p, ask } = await visit('mid', game);
  expect([49804, 45002, 10030, 30030, 0].map(id => errorOf(ask('Pet', 'summon', id)))).toEqual([
    'pet_summon_stone',
    'common_game_praram',
    'common_game_praram',
    'common_game_praram',
    'common_game_praram',
  ]);
  game.step(() => Object.assign(p.my.Item, { 49804: 85, 49806: 100 }));
  // New heroes get higher ids than this, which is how they are found below.
  const last = p.my.Pet.lastID;
  ask('Pet', 'summon', 49806);
  ask('Pet', 'allSummon');
  // allSummon goes through hero shards before the bag. The two heroes skipped after the red one
  // come from shards 20019 and 20030; the purple ones follow.
  const [red, , , ...purple] = Object.entries(p.my.Pet.heroes).flatMap(([id, hero]) => (Number(id) > last ? [hero] : []));
  expect([red, ...purple].map(hero => hero.quality)).toEqual([6, 4, 4]);
  expect(guestsAt(p.my.PetBox.boxLevel).map(kind => kind.id)).toEqual(expect.arrayContaining([red, ...purple].map(hero => hero.id)));
  // Two purple heroes at 40 each leave 5 of 85, and the red one used up all 100. A count that
  // reaches zero is removed, hence undefined.
  expect([p.my.Item[49804], p.my.Item[49806]]).toEqual([5, undefined]);
});

test('a saved line-up holds the own heroes, one of a kind, each on a place of his own', async () => {
  const { p, ask } = await visit('mid');
  const [a, b] = teamOf(p).map(([id]) => id);
  const save = (lineup: object) => ask('Formation', 'justFormation', 5, lineup as never);
  // In turn: a hero who isn't owned, one hero on two places, two heroes on one place in battle,
  // and a place that doesn't exist.
  const wrong = [{ 1: { petID: 999 } }, { 1: { petID: a }, 8: { petID: a } }, { 1: { petID: a }, 2: { petID: b, formationSlot: 1 } }, { 99: { petID: a } }];
  expect(wrong.map(lineup => errorOf(save(lineup)))).toEqual(['pet_upgrade_target', 'formation_join_dup', 'formation_adjust_slot_dup', 'common_game_praram']);
  // A list works like an object with the index as the place, so null fills the unused place 0.
  // Slots that aren't sent take the number of the place.
  save([null, { petID: a }, { petID: b, equipSlot: 5 }]);
  expect(p.my.Formation[5]).toMatchObject({ 1: { petID: a, equipSlot: 1, formationSlot: 1 }, 2: { petID: b, equipSlot: 5 } });
  expect(save({}).at(-1)).toEqual(['Formation.onJustFormation', { 5: {} }]);
});

test('who takes a place takes it everywhere; who leaves, leaves it empty', async () => {
  const game = await testGame();
  const { p, ask } = await visit('mid', game);
  const [[old, { formation, formation_p }], [other]] = teamOf(p);
  ask('Formation', 'justFormation', 5, { 1: { petID: old }, 2: { petID: other } });
  // Kept to show that the team's power is worked out anew after the changes. No direction is
  // expected, as one hero improves and another leaves.
  const power = teamPower(p);
  let next = 0;
  game.step(() => {
    next = addHero(p, newHero(p, p.my.Pet.heroes[old].id, 8));
    // The places must be handed over while the old hero still has them, so this comes before his
    // removal. The other hero has no successor, and his place in the line-up falls to 0.
    handOver(p, old, next);
    removeHero(p, old);
    removeHero(p, other);
  });
  expect(p.my.Pet.heroes[next]).toMatchObject({ formation, formation_p });
  expect(p.my.Formation[5]).toMatchObject({ 1: { petID: next }, 2: { petID: 0 } });
  expect(p.my.Pet.heroes[old]).toBeUndefined();
  expect(teamPower(p)).not.toBe(power);
});
