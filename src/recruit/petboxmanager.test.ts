/*
 * Checks what petboxmanager decides from configuration, stored settings, items and the heroes at
 * hand. Before each test a new role, clock and configuration are set up; box() then supplies the
 * card box, and setPetDB the heroes where a test needs them. Where requests matter, Server's
 * methods are replaced by ones that write down their arguments, so no answer comes, and a lost
 * connection is played through line.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Hero } from '../../content/protocol/Pet';
import type { CardBox } from '../../content/protocol/PetBox';
import { engineOn } from '../../tests/support/bundles';
import { startRole } from '../foundation/basemanager';
import { clientdb } from '../foundation/clientdb';
import { localstoragemanager } from '../foundation/localstoragemanager';
import { registerRecord } from '../foundation/objectrecords';
import { server } from '../foundation/ports';
import { scenemanager, type viewdata } from '../foundation/scenemanager';
import { petdata } from '../heroes/petdata';
import { petmanager } from '../heroes/petmanager';
import { registerPower } from '../heroes/ports';
import { popups, privileges } from '../main/ports';
import { Server } from '../net/csdefmanager';
import { line } from '../net/waiting';
import { attrdata } from '../rules/attributes';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { petboxmanager } from './petboxmanager';

const [CARD, FAVOUR, SLIP] = [45002, 47501, 40551];
/**
 * Item counts, read at the moment of asking. They outlast a test, so each test sets those it
 * depends on; an item without an entry counts as 0.
 */
const have: Record<number, number> = {};
registerRecord(4, id => ({ getBase: () => ({ ID: id }), getCount: () => have[id] ?? 0 }));

const NOW = 10_000;
/**
 * Gives each test a role name of its own, so that it doesn't start under the name for which an
 * earlier one stored settings.
 */
let role = 0;
/**
 * A box at level 5 with nothing under way; the fields in more come last and win.
 */
const box = (more: Partial<CardBox> = {}) =>
  petboxmanager.instance.setPetBoxDB({ boxLevel: 5, progress: 0, levelTime: 0, upPets: {}, useUpCount: 0, openState: 0, ...more } as CardBox);
/**
 * The kind is the same for all, so two of these can stand for a visitor and his host. They aren't
 * entered in petmanager.
 */
const hero = (quality: number, hp = 100, atk = 100) => {
  const made = new petdata(10001);
  made.setData({ id: 10001, quality, state: 0, baseAttr: { hpValue: hp, atkValue: atk } } as Hero);
  return made;
};

beforeEach(() => {
  engineOn({});
  startRole(`box ${++role}`);
  // Some tests end with a request still unanswered; if it stayed in line, it could hold up the
  // next test.
  line.forget();
  server.fill({ getNowServerTime: () => NOW });
  const control = { petbox_cost_item: CARD, dingxiang_add_zhaomucost: 1, petbox_time_item: SLIP, petbox_time_down: 60, lixian_Unlock_level: 1 };
  // Just enough rows for these tests: one kind of hero, the steps for box level 5 and 6, three
  // unlock levels for invited heroes, and four guest rooms of which the first has another type
  // than the rest.
  clientdb.instance.setServerCfg({
    control: Object.entries(control).map(([name, value]) => ({ name, value: String(value) })),
    pet: { 10001: { ID: 10001, name: '', quality: 3, skill: 1, skill1: 2 } },
    petstarlv: {},
    skillnew: {},
    petbox: { 5: { id: 5 }, 6: { id: 6, needItem: FAVOUR, boxExp: 10, boxLvStage: 2 } },
    dingxiangunlock: [1, 10, 20].map((unlockPetBoxLevel, i) => ({ ID: i + 1, unlockPetBoxLevel })),
    petpack: Object.fromEntries([1, 3, 3, 3].map((type, i) => [i + 1, { id: i + 1, type, unlockParam: 1, obtainWayID: 0 }])),
  });
});

// A visitor costs one card and one more for each invited hero. With 2 invited that is 3, so 8
// cards are enough for floor(8 / 3) = 2 of the 3 wanted, and 2 cards for none. In the first row
// the wanted 3 doesn't count, because without automatic recruiting a press calls one.
test.each([
  // invited, cards, automatic and how many at once, expected
  [0, 1, false, 3, 1],
  [0, 0, false, 1, 0],
  [2, 8, true, 3, 2],
  [2, 2, true, 3, 0],
])('%i invited heroes and %i cards', (invited, cards, isAuto, wanted, expected) => {
  box({ upPets: Object.fromEntries(Array.from({ length: invited }, (_, i) => [i + 1, 10001])) });
  have[CARD] = cards;
  // The setting is stored counting from 0: '2' means three at once.
  localstoragemanager.instance.setItem('autorecruitidx2', String(wanted - 1));
  // Has to follow box(), which makes the manager if there is none yet: its constructor writes '0'
  // to this key.
  if (isAuto) localstoragemanager.instance.setItem('isAutoRecruit', '1');
  expect(petboxmanager.instance.getCurRecruitCount()).toBe(expected);
});

test.each([
  // who stands there, on which screen the player is, automatic recruiting, what comes next
  ['nobody', 'idle', false, 'rest'],
  ['nobody', 'elsewhere', true, 'call'],
  ['a common visitor', 'idle', false, 'ask'],
  ['a common visitor', 'in a pop-up', false, 'wait'],
  ['a common visitor', 'in a pop-up', true, 'decline'],
  ['a rare visitor', 'elsewhere', true, 'lodge'],
  ['one for the player', 'in a pop-up', true, 'ask'],
  ['one for the player', 'elsewhere', true, 'wait'],
  ['one whom he has put off', 'idle', true, 'wait'],
])('with %s at the gate, the player %s and automatic recruiting %s, the gate says: %s', (who, where, isAuto, next) => {
  box();
  const manager = petboxmanager.instance;
  // Stored counting from 0, so the wanted quality is 4: the common visitor with 1 is declined, the
  // rare one with 4 gets a room.
  localstoragemanager.instance.setItem('autorecruitidx1', '3');
  localstoragemanager.instance.setItem('isAutoRecruit', isAuto ? '1' : '0');
  // A pop-up lies over the idle screen, so only 'elsewhere' changes the screen's ID.
  vi.spyOn(scenemanager.instance, 'getCurViewData').mockReturnValue({ sysData: { sysID: where === 'elsewhere' ? 1 : SYS_VIEW_ENUM.ONHOOK } } as viewdata);
  popups.fill({ isOpen: () => where === 'in a pop-up' });
  // Source 0 together with state 0 leaves the decision to the player, even while recruiting is
  // automatic.
  const row = { id: 10001, quality: who === 'a rare visitor' ? 4 : 1, state: 0, source: who.startsWith('one') ? 0 : 1, baseAttr: {} } as Hero;
  if (who !== 'nobody') petmanager.instance.setPetDB({ 7: row });
  // next() compares by identity, so asked must be the very object from the list.
  if (who === 'one whom he has put off') manager.asked = petmanager.instance.getUnPetList()[0]!;
  expect(manager.next()).toBe(next);
  // The request does nothing and is never answered, so 'busy' must now win over whatever next()
  // said before.
  manager.ask(() => {});
  expect(manager.next()).toBe('busy');
});

// The stored '3' asks for quality 4 or more, and only the HP condition is switched on. That is why
// the last visitor passes with 101 HP against 100, though his attack is 1 against 100.
test('automatic recruiting looks for a quality, and for more than the hero in the house has', () => {
  box();
  const finds = (visitor: petdata, host?: petdata) => petboxmanager.instance.isFoundPetUp(visitor, host);
  localstoragemanager.instance.setItem('autorecruitidx1', '3');
  localstoragemanager.instance.setItem('autorecruitcondhp', '1');
  expect(finds(hero(3, 500))).toBe(false);
  expect(finds(hero(4, 1)), 'a new kind is judged by quality alone').toBe(true);
  expect(finds(hero(5, 100), hero(3, 100)), 'as much is not more').toBe(false);
  expect(finds(hero(5, 101, 1), hero(3, 100))).toBe(true);
});

test('places for invited heroes are shown up to the next one', () => {
  const places = (boxLevel: number) => {
    box({ boxLevel });
    return petboxmanager.instance.getUpSlotInfo().map(({ isLock }) => isLock);
  };
  // The unlock levels are 1, 10 and 20. At level 5 the first place is open and the second shows as
  // the next to come, while the third isn't listed; at 20 no locked one is left.
  expect([places(0), places(5), places(12), places(20)]).toEqual([[true], [false, true], [false, false, true], [false, false, false]]);
});

test('a newcomer gets a place in the team when he has moved in, though both answers were lost', () => {
  const asked: unknown[] = [];
  Server.PetBox = { accept: (id: number) => asked.push(['accept', id]) } as unknown as typeof Server.PetBox;
  Server.Pet = { joinFormation: (...place: number[]) => asked.push(['join', ...place]) } as unknown as typeof Server.Pet;
  // The same hero under the same ID: with state 0 he is found among the visitors, with state 1 he
  // counts as moved in.
  const row = (state: number) => ({ 7: { id: 10001, quality: 3, state, baseAttr: {} } as Hero });
  petmanager.instance.setPetDB(row(0));
  const [newcomer] = petmanager.instance.getUnPetList();
  // Plays a return from a lost connection followed by three beats. No answer arrives, yet the done
  // callback of the pending request has to run.
  const comeBack = () => {
    line.onReturn();
    for (let beats = 0; beats < 3; beats++) line.onBeat();
  };
  petboxmanager.instance.takeIn(newcomer!);
  comeBack();
  expect(asked, 'he was not accepted, so he has no place').toEqual([['accept', 7]]);
  petboxmanager.instance.takeIn(newcomer!);
  // The server did accept him, and only its answer was lost: the new row shows it before the
  // connection is back.
  petmanager.instance.setPetDB(row(1));
  comeBack();
  comeBack();
  comeBack();
  // The team is empty, so his place is 1. The first return leads to a join, the second finds him
  // still without a place and tries once more, and the third gives up; hence two joins and no
  // third.
  const join = ['join', petmanager.instance.getFreeBattlePos(), 1, 7];
  expect(asked.slice(1)).toEqual([['accept', 7], join, join]);
});

/**
 * One object shared by all rows below: each row sets its HP anew before the check. It is handed
 * out for hero 1 alone, so what it adds doesn't pass to the newcomer.
 */
const followed = new attrdata();
registerPower('worn', hero => (hero.getID() === 1 ? followed : undefined));
test.each([
  // HP of the weakest in the team, what his Maxim adds, HP of the newcomer, whether he takes the place
  [1000, 0, 1100, true],
  [1000, 200, 1100, false],
  [1000, 0, 1000, false],
])('auto-join: %i HP and a Maxim of %i against %i', (his, maxim, newcomers, joins) => {
  box();
  const asked: number[][] = [];
  Server.Pet = { joinFormation: (...places: number[]) => asked.push(places) } as unknown as typeof Server.Pet;
  followed._hp = maxim;
  localstoragemanager.instance.setItem('isAutoJoin', 'true');
  // Formation 0 means that he has no place in the team. The three heroes get different kinds,
  // since checkReplaceTeam refuses a hero whose kind is already in the team.
  const row = (id: number, formation: number, hpValue: number) =>
    ({ id, quality: 3, state: 1, formation, formation_p: formation, baseAttr: { hpValue } }) as Hero;
  petmanager.instance.setPetDB({ 1: row(10001, 2, his), 2: row(10002, 1, 5000), 3: row(10003, 0, newcomers) });
  // Hero 1 is the weakest beside one with 5000 HP. With the Maxim he counts 1000 + 200 = 1200, so
  // 1100 isn't enough; equal strength doesn't replace him either.
  expect(petboxmanager.instance.checkReplaceTeam(petmanager.instance.getPetByID(3)!)).toBe(joins);
  expect(asked).toEqual(joins ? [[2, 2, 3]] : []);
});

// The first room stays open without privileges. A sum of 2 opens two of the other three, and a sum
// of 0 locks all three again.
test('privileges open guest rooms one by one, and close them when they end', () => {
  const locks = () => petboxmanager.instance.getPetPackList().map(({ isLock }) => isLock);
  box();
  privileges.fill({ sum: () => 2 });
  expect(locks()).toEqual([false, false, false, true]);
  privileges.fill({ sum: () => 0 });
  expect(locks()).toEqual([false, true, true, true]);
});

// With 300 left and petbox_time_down at 60, five slips cover exactly 5 * 60 = 300 and raise no red
// point yet; the sixth does. At stage 2 with no advance running the point shows even without
// slips.
test.each([
  // progress, end of the advance, slips, worth a red point
  [0, 0, 0, false],
  [2, 0, 0, true],
  [2, NOW + 300, 5, false],
  [2, NOW + 300, 6, true],
])('the box at stage %i with an advance until %i and %i Rush Slips', (progress, levelTime, slips, isWaiting) => {
  have[SLIP] = slips;
  box({ progress, levelTime });
  expect(petboxmanager.instance.isRedPoint()).toBe(isWaiting);
  expect(petboxmanager.instance.isAdvanceDue()).toBe(false);
});
