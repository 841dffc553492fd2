/*
 * Checks how a hero's skills are learnt, drawn by weight and won on the wheel, with the dice under
 * the test's control. Before each test the roll is seeded; poolOf then puts a table of offers in
 * place and builds a pool that already owns the sword, if the table has it. Tests that need an
 * exact outcome swap in rolls of their own afterwards. Where the full set of offers is wanted,
 * ninety-nine passes empty the candidates, although a pass can draw nothing.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import gatherskill from '../../../../content/tables/gatherskill';
import gatherskillrougue from '../../../../content/tables/gatherskillrougue';
import { dice, rowsOf } from '../../../../tests/support/drillyard';
import { clientdb } from '../../../foundation/clientdb';
import { UI_EVT } from '../../../foundation/eventdef';
import { eventmanager } from '../../../foundation/eventmanager';
import { POST } from '../../../foundation/lookups';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { seeded } from '../../../rules/chance';
import { gatherskillpool } from './gatherskillpool';

const [SWORD, TOSS, COINS, WARD, STEP, JACKET, EYES] = [1006, 1201, 1202, 1203, 1301, 1302, 1303];

beforeEach(() => {
  dice.roll = seeded(1);
  POST.gatherskill!(() => rowsOf(gatherskill), clientdb.instance);
});

function poolOf(rows: object[] = rowsOf(gatherskillrougue)) {
  // Must come before the pool is made, because the constructor reads the rows once.
  clientdb.instance.setLookup('gatherskillrougue', () => rows as never);
  const pool = new gatherskillpool();
  pool.addWeaponSkill(SWORD);
  const offer = (id: number) => pool.skillPool.get(id)!;
  const learn = (id: number, level?: number) => pool.addSkill(offer(id), level);
  const drawn = (count = 99) => pool.getRandomSkill(count).map(({ id }) => id);
  return { pool, offer, learn, drawn };
}
const row = (skillID: number, type: number, weight = 100, mapNeed = 1) => ({ skillID, type, weight, coiledNum: 10000, mapNeed });

test('learning raises the level and tells the hero; every level has its row', () => {
  const { pool, offer, learn } = poolOf();
  const told: object[] = [];
  const listener = eventmanager.getInstance().on(UI_EVT.GATHER_UP_SKILL, (event: object) => told.push(event), told);
  onTestFinished(() => eventmanager.getInstance().off(listener));
  learn(STEP);
  learn(TOSS, 4);
  learn(TOSS);
  // biome-ignore format: one line
  expect(told).toMatchObject([{ id: STEP, level: 1 }, { id: TOSS, level: 4 }, { id: TOSS, level: 5 }]);
  expect(offer(TOSS).level).toBe(6);
  // The sword is listed although no event told of it: addWeaponSkill owns it silently. Passives
  // form the second list.
  expect(pool.getMySkillList().map(rows => rows.map(skill => `${skill.skillID} ${skill.level}/${skill.maxLevel}`))).toEqual([
    ['1006 1/6', '1201 5/6'],
    ['1301 1/3'],
  ]);
  // An offer of weight 0 is not drawn at level 1, so only its first row has to exist.
  for (const { id, maxLevel, weight } of pool.skillPool.values())
    for (let level = 1; level <= (weight ? maxLevel : 1); level++) expect(clientdb.instance.getSkillCfg(id, level)?.desc, `${id} ${level}`).toBeTruthy();
});

test('a last level waits for its other skill and then comes first; what is complete never comes, nor do the swords', () => {
  const { learn, drawn } = poolOf();
  learn(TOSS, 5);
  learn(STEP, 3);
  expect(drawn().sort()).toEqual([COINS, WARD, JACKET, EYES]);
  learn(EYES);
  // TOSS is at 5 of 6, and EYES now meets its condition, so its weight of 999,999,999 drowns out
  // the rest.
  for (let i = 0; i < 20; i++) expect(drawn(1)).toEqual([TOSS]);
  learn(TOSS);
  expect(drawn()).not.toContain(TOSS);
});

test('six skills of a side leave no room for a new one; other weapons and far maps stay out', () => {
  // The sword and skills 1 to 5 fill the six places, so 6 stays out; 7 is passive and counts
  // separately, and 9 needs map 100, beyond 99.
  const { learn, drawn } = poolOf([row(SWORD, 3), ...[1, 2, 3, 4, 5, 6].map(id => row(id, 1)), row(7, 2), row(8, 3), row(9, 2, 100, 100)]);
  for (const id of [1, 2, 3, 4, 5]) learn(id);
  expect(drawn().sort((a, b) => a - b)).toEqual([1, 2, 3, 4, 5, 7, SWORD]);
});

test.each([
  [0.59, [2]],
  [0.79, [1]],
  [0.81, []],
])('weights 3 and 1 leave a fifth for nothing: a roll of %f', (roll, ids) => {
  // Heavier offers come first, so 2 covers 0 to 3 and 1 covers 3 to 4 of a total of 5: 0.59 gives
  // 2.95, 0.79 gives 3.95, 0.81 gives 4.05.
  const { drawn } = poolOf([row(1, 1, 1), row(2, 1, 3)]);
  dice.roll = () => roll;
  expect(drawn(1)).toEqual(ids);
});

test('the automatic choice prefers what is owned, then what is active, and learns no item', () => {
  const shown = vi.spyOn(tipsmanager.instance, 'showTip').mockImplementation(() => {});
  const { pool, offer, learn } = poolOf([...rowsOf(gatherskillrougue), row(1101, 0)]);
  learn(STEP);
  // COINS beats WARD in the second choice only by standing first, as the sort is stable. In the
  // fourth, 1101 ranks before EYES and ends the choice.
  for (const ids of [[EYES, TOSS, STEP], [EYES, COINS, WARD], [STEP, COINS], [1101, EYES], []]) pool.autoAddSkill(ids.map(offer));
  expect(shown.mock.calls.map(([, learnt]) => learnt)).toEqual([[{ id: STEP, level: 2 }], [{ id: COINS, level: 1 }], [{ id: COINS, level: 2 }]]);
});

test('the wheel has sixteen cells and one for each winner, until all is learnt and after', () => {
  const { pool } = poolOf();
  const counts = new Set<number>();
  let won = 0;
  for (let spin = 0; spin < 40; spin++) {
    // The first roll of a spin sets the number of winners: 96 falls into the 4 percent for three,
    // 99.5 into the last percent for five.
    const rolls = spin === 1 ? [0.96] : spin === 2 ? [0.995] : [];
    const others = seeded(spin);
    dice.roll = () => rolls.pop() ?? others();
    const [cells, winners] = pool.get16RandomValues();
    expect(cells.map(({ index }) => index)).toEqual([...Array(16).keys()]);
    for (const { id, index } of winners) expect(cells[index].value.id).toBe(id);
    counts.add(winners.length);
    won += winners.length;
  }
  expect([...counts].sort()).toEqual([0, 1, 3, 5]);
  // Three active skills of six levels and three passives of three make 27 wins; the spins after
  // that yield none.
  expect(won).toBe(3 * 6 + 3 * 3);
});
