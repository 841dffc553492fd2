/*
 * Checks how rows from the server are filed into house, gate and team, and whom the lists for
 * joining, dismissal, rebirth and line-ups offer; further tests cover fragments and a comparison
 * of strength. Before each test a new role starts and a table of four kinds is loaded, then the
 * test fills the managers itself. Most checks compare ids as whole arrays, so the order of a list
 * counts as much as its members. The line-up callback is registered once and reads a variable
 * shared by the tests, which is emptied before each.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Hero } from '../../content/protocol/Pet';
import { engineOn } from '../../tests/support/bundles';
import { startRole } from '../foundation/basemanager';
import { clientdb } from '../foundation/clientdb';
import { localstoragemanager } from '../foundation/localstoragemanager';
import { attrdata } from '../rules/attributes';
import { formationmanager } from './formationmanager';
import { petmanager } from './petmanager';
import { registerLineup, registerPower } from './ports';

/**
 * By default a level 1 hero in the house (state 1) and outside the team (formation 0); `more` is
 * spread last, so it wins.
 */
const row = (id: number, more: Partial<Hero> = {}): Hero =>
  ({
    id,
    level: 1,
    exp: 0,
    grade: 0,
    floor: 0,
    awake: 0,
    quality: 3,
    power: 10,
    formation: 0,
    formation_p: 0,
    state: 1,
    source: 0,
    baseAttr: {},
    ...more,
  }) as Hero;
const ids = (heroes: readonly { getID(): number }[]) => heroes.map(hero => hero.getID());
let role = 0;
let busy: number[] = [];
// Reads the variable at each call, so a test can assign a new array after this registration.
registerLineup(() => busy);

beforeEach(() => {
  engineOn({});
  startRole(String(++role));
  busy = [];
  // Kinds 10001 to 10004 get qualities 3 to 6 and camps 1, 2, 1, 2.
  const kinds = [10001, 10002, 10003, 10004].map((ID, i) => [
    ID,
    { ID, name: '', quality: 3 + i, camp: 1 + (i % 2), expItem: 0, soulNum: 30, skill: 1, skill1: 2 },
  ]);
  clientdb.instance.setServerCfg({
    pet: Object.fromEntries(kinds),
    control: [{ name: 'newbie_pet_id', value: '10002;10009' }],
    petstarlv: {},
    skillnew: {},
  });
});

test('a visitor is remembered until he is answered, and the team follows when all has been told', () => {
  const heroes = petmanager.instance;
  // Row 9 has kind 0, so addPet drops it. A place sent as the string '1' must still sort before 2.
  heroes.setPetDB({ 1: row(10001, { formation: 2 }), 2: row(10002, { formation: '1' as never }), 9: row(0) });
  // An unknown id is added as new, and state 0 puts it at the front of the gate: 4 stands before
  // 3, and the later id is the one stored.
  heroes.updatePet(3, row(10003, { state: 0 }));
  heroes.updatePet(4, row(10004, { state: 0 }));
  expect([ids(heroes.getPetList()), ids(heroes.getUnPetList()), ids(heroes.getTeamPetList())]).toEqual([
    [1, 2],
    [4, 3],
    [2, 1],
  ]);
  expect(localstoragemanager.instance.getItem('newpetID')).toBe('4');

  // The changed state moves hero 4 into the house at once, but the team list stays at two until
  // updateInfo rebuilds it.
  heroes.updatePet(4, row(10004, { formation: 3 }));
  expect([ids(heroes.getPetList()), ids(heroes.getUnPetList()), heroes.getTeamPetList().length]).toEqual([[1, 2, 4], [3], 2]);
  heroes.updateInfo();
  expect(ids(heroes.getTeamPetList())).toEqual([2, 1, 4]);
  heroes.deletePet('3');
  expect(heroes.getPetByID(3)).toBeUndefined();
});

test('a place in the team is for kinds that are not there yet, or for another one of his kind', () => {
  const heroes = petmanager.instance;
  heroes.setPetDB({
    1: row(10001, { formation: 1 }),
    2: row(10002, { formation: 2 }),
    3: row(10001, { power: 5 }),
    4: row(10002, { power: 90 }),
    5: row(10003, { power: 20 }),
    6: row(10004, { power: 20, awake: 1 }),
  });
  // Equal power 20 leaves the order to comp, where awake 1 puts 6 first. Hero 4 is left out
  // despite power 90, because kind 10002 has a place already.
  expect(ids(heroes.getUnTeamPetList())).toEqual([6, 5]);
  expect(ids(heroes.getUnTeamPetList(heroes.getPetByID(1)))).toEqual([6, 5, 3]);
});

test('nobody whom some battle counts on may be sent away', () => {
  const heroes = petmanager.instance;
  const free = { 3: row(10001), 4: row(10002), 5: row(10003), 6: row(10004, { quality: 6 }), 7: row(10003, { level: 2 }) };
  heroes.setPetDB({ 1: row(10001, { formation: 1 }), ...free });
  expect(ids(heroes.getDecomposeAvaliablePetList())).toEqual([3, 5]); // 4 is a starting hero, 6 is too good, 7 has grown
  busy = [3];
  expect(ids(heroes.getDecomposeAvaliablePetList())).toEqual([5]);
  // The second 1 ignores line-ups, so busy hero 3 is back.
  expect(ids(heroes.getUnFormationAndUnAllyPetList(1, 1))).toContain(3);
  expect(ids(heroes.getRebornAvaliablePetList())).toEqual([7]);
});

test('who can be spared is counted outside the team and the line-ups', () => {
  const heroes = petmanager.instance;
  const bench = { 2: row(10001), 3: row(10001, { quality: 2 }), 4: row(10002, { quality: 4, grade: 1 }), 5: row(10003, { quality: 5 }), 6: row(10004) };
  heroes.setPetDB({ 1: row(10001, { formation: 1 }), ...bench });
  busy = [6];
  const [untouched, lesser] = heroes.getAutoDecomposeAvaliablePetList();
  // Hero 3 has quality 2 and is only counted, 4 has a grade, and 6 is in a line-up.
  expect([ids(untouched), lesser]).toEqual([[2, 5], 1]);
  // Only 4 and 5 exceed quality 3, one short of the three needed.
  expect([heroes.getNumOfID(1), heroes.getNumOfID(2), heroes.isEnoughRecycle()]).toEqual([2, 1, false]);
  // Camp 1 has kinds 10001 and 10003; placing hero 2 rules out everybody of kind 10001.
  expect(ids(heroes.getTowerUnFormationPetList([1], { 1: { petID: 2 } }))).toEqual([5]);
});

test('shards that are enough for a hero stand first', () => {
  const heroes = petmanager.instance;
  heroes.setFragmentDB({ 20001: 30, 20002: 31, 20003: 2, 20004: 40 });
  // 31 and 40 exceed soulNum 30 and lead; within each group the lower quality comes first.
  expect(ids(heroes.getSpiriteList())).toEqual([20002, 20004, 20001, 20003]);
  heroes.updateFragment(20003, 99);
  expect(heroes.getPetSpirite(10003).getCount()).toBe(99);
  // 99 - 99 leaves 0, which removes the record instead of keeping an empty one.
  heroes.updateSpirite(20003, -99);
  expect(ids(heroes.getSpiriteList())).not.toContain(20003);
});

test('a line-up takes one of a kind, and is complete when every team has somebody', () => {
  petmanager.instance.setPetDB({ 1: row(10001), 2: row(10001), 3: row(10002), 4: row(10003) });
  const lineups = formationmanager.instance;
  expect(ids(lineups.getFormationPetList({ 1: { petID: 1 }, 14: { petID: 3 } }))).toEqual([4]);
  lineups.setFormationDB({ 5: { 8: { petID: 1 } } });
  // Place 8 alone doesn't make two teams complete; place 1 has to be filled as well.
  expect(lineups.haveFormation(5, 2)).toBe(false);
  lineups.updateForamtion({ 5: { 1: { petID: 3 }, 8: { petID: 1 } } });
  expect([lineups.haveFormation(5, 2), lineups.haveFormation(5, 3), lineups.haveFormation(6, 1)]).toEqual([true, false, false]);
});

test('a hero outside the team is worth a place as soon as something has made him strong enough', () => {
  const weapon = new attrdata();
  registerPower('own', hero => (hero.getID() === 2 ? weapon : undefined));
  const heroes = petmanager.instance;
  heroes.setPetDB({ 1: row(10001, { formation: 1, baseAttr: { hpValue: 100 } }), 2: row(10002, { baseAttr: { hpValue: 100 } }) });
  expect(heroes.getMoreStrongPet(heroes.getPetByID(1))).toBe(false);
  // Changes the object that the callback already returns; the answer must follow without another
  // updateInfo.
  weapon._hp = 1000;
  expect(heroes.getMoreStrongPet(heroes.getPetByID(1))).toBe(true);
});
