// Effects are written as table gathereffect has them, so a parameter whose name has slipped is found.
import { expect, test, vi } from 'vitest';
import gatherbuff from '../../../../content/tables/gatherbuff';
import gathereffect from '../../../../content/tables/gathereffect';
import gatherfightitem from '../../../../content/tables/gatherfightitem';
import gathermonster from '../../../../content/tables/gathermonster';
import gatherskill from '../../../../content/tables/gatherskill';
import { drillyard, type dummy, rowsOf } from '../../../../tests/support/drillyard';
import { clientdb } from '../../../foundation/clientdb';
import { BUFF_TYPE, type EffectCode, REPLACE_RULE } from '../../../rules/battleeffects';
import { mergeBuffs } from '../../../rules/buffs';
import { GatherAttrIDEnum as ATTR } from '../../../rules/gatherbuffs';
import { gathermanager } from '../gathermanager';
import type { GatherBuffRow } from './gatherbuffentity';

/**
 * A chance in ten-thousandths that is certain, so that no result here hangs on the dice.
 */
const SURE = 10000;

/** A yard whose table holds the game's buffs, and those that a test defines: each with three levels that are alike. */
function yard() {
  // The lookup hands out this same object each time, so rows that define() adds later are found at
  // once.
  const table = mergeBuffs(rowsOf(gatherbuff), rowsOf(gathereffect));
  clientdb.instance.setLookup('gatherbuff', () => table);
  const define = (buffID: number, effects: EffectCode[], more: Partial<GatherBuffRow> = {}) => {
    // The first number of an effect is its groupID and the rest become param1, param2 and so on:
    // [1, ATTR.atk, 10, 10, 1] gives groupID 1 and param4 = 1.
    const effect = effects.map(([groupID, ...params]) => ({ groupID, ...Object.fromEntries(params.map((value, i) => [`param${i + 1}`, value])) }));
    // Rule 9 is none of the REPLACE_RULE values, so by default buffs of one id stand side by side.
    const row = { buffID, time: 2000, ReplaceRule: 9, MaxAddTimes: 3, DispelBufByFlag: [], endBuff: [], effect, ...more };
    table[buffID] = Object.fromEntries([1, 2, 3].map(level => [level, { ...row, level }]));
  };
  const field = drillyard();
  const foe = field.foe();
  let last = 100;
  // Wraps a single effect in a buff of its own, numbered from 101, so that effects given one after
  // another don't replace each other. Unless told otherwise, the owner is also the source.
  const give = (owner: dummy, effect: EffectCode, source = owner) => {
    define(++last, [effect]);
    owner.buffPart.trigBuff(last, 1, source);
  };
  return { ...field, foe, define, give };
}
/**
 * Lists buffs as "id+level", the oldest first, so expectations check the order too.
 */
const held = ({ buffPart }: dummy) => buffPart.getBuffEntityList().map(buff => `${buff.getBuffID()}+${buff.getBuffLevel()}`);

test.each([
  ['stack', REPLACE_RULE.STACK, [1, 1, 1, 1], ['1+3'], 2000],
  ['higher', REPLACE_RULE.HIGHER, [2, 1, 2], ['1+2'], 1800],
  ['higher', REPLACE_RULE.HIGHER, [2, 3], ['1+3'], 2000],
  ['newest', REPLACE_RULE.NEWEST, [3, 1], ['1+1'], 2000],
  ['first', REPLACE_RULE.FIRST, [1, 3], ['1+1'], 1900],
  ['side by side', 4, [1, 2], ['1+1', '1+2'], 1900],
])('a buff that is given again, by the rule %s', (_, ReplaceRule, levels, left, time) => {
  const { hero, define, run } = yard();
  define(1, [[1, ATTR.atk, 10, 10, 1]], { ReplaceRule });
  for (const level of levels) {
    // The pause before each giving tells a kept buff from a new one by its time. With HIGHER and
    // levels 2, 1, 2 the first buff stays and has run for two pauses: 2000 - 200 = 1800. With
    // STACK the level asked for is ignored: four givings go 1, 2, 3 and then 3 again, as
    // MaxAddTimes is 3, each with a fresh 2000.
    run(0.1);
    hero.buffPart.trigBuff(1, level, hero);
  }
  expect(held(hero)).toEqual(left);
  expect(hero.buffPart.getBuffEntityList()[0].getTime()).toBeCloseTo(time);
  // The three levels are alike, so each buff that is held adds 10, whatever its level.
  expect(hero.attrPart.atk).toBe(100 + 10 * left.length);
  run(2.01);
  expect([held(hero), hero.attrPart.atk]).toEqual([[], 100]);
});

test('what follows a buff goes to whoever gave it, but not after a clearing, which lasting buffs survive', () => {
  const { hero, foe, define, run } = yard();
  define(1, [], { endBuff: ['2+3'], endPct: SURE });
  define(2, [], { time: -1, buffType: BUFF_TYPE.LASTING });
  // The hero is the source, so when the foe's buff runs out, 2+3 lands on the hero.
  foe.buffPart.trigBuff(1, 1, hero);
  run(2.01);
  expect([held(foe), held(hero)]).toEqual([[], ['2+3']]);

  hero.buffPart.trigBuff(1, 1, hero);
  hero.buffPart.clear();
  // Buffs stand side by side here, so a follow-up given by clear() would show as a second 2+3.
  expect(held(hero)).toEqual(['2+3']);
  hero.buffPart.clear(1);
  expect(held(hero)).toEqual([]);
});

test('a buff dispels even when its rule keeps it out; the dead and unknown buffs get nothing', () => {
  const { hero, define } = yard();
  define(1, [], { ReplaceRule: REPLACE_RULE.FIRST, DispelBufByFlag: [2], dispelPct: SURE });
  define(2, []);
  // 1+2 is kept out by FIRST but still dispels, and removeBuff takes the oldest buff of id 2, so
  // 2+1 goes and 2+2 stays. 1+7 and 77+1 have no row and change nothing.
  hero.buffPart.trigBuffs(['1+1', '2+1', '2+2', '1+2', '1+7', '77+1'], hero);
  expect(held(hero)).toEqual(['1+1', '2+2']);
  hero.attrPart.curHp = 0;
  hero.buffPart.trigBuff(2, 3, hero);
  expect(held(hero)).toEqual(['1+1', '2+2']);
});

test('controls last longer by their source, and one that is resisted takes its whole buff along', () => {
  const { hero, foe, define, give } = yard();
  // biome-ignore format: one line
  define(1, [[1, ATTR.atk, 5, 5, 1], [2, 1], [2, 2]]);
  hero.attrPart.addAttr(ATTR.controlAdd, 5000);
  foe.buffPart.trigBuff(1, 1, hero);
  // Each control effect lengthens the buff in turn, so the two multiply: 2000 × 1.5 × 1.5 = 4500.
  expect(foe.buffPart.getBuffEntityList()[0].getTime()).toBe(4500);

  give(hero, [10, 2, SURE]);
  hero.buffPart.trigBuff(1, 1, foe);
  // The attribute effect comes first in the buff, yet attack stays 100: effects are only built in
  // the constructor, and a resisted buff is dropped before active() runs.
  expect([held(hero), hero.attrPart.atk]).toEqual([['101+1'], 100]);
});

// Both have 500 of 1000 life, attack 100 and defence 10.
// biome-ignore format: a table
test.each<[string, own: EffectCode[], attackers: EffectCode[], hits: number[], life: number, attackersLife: number]>([
  ['a block stops two hits', [[2, 7, 1, SURE, 0, 2]], [], [50, 50, 50], 450, 500],
  ['but not one who is immune to it', [[2, 7, 1, SURE, 0, 2]], [[10, 7, SURE]], [50], 450, 500],
  ['stone takes less', [[2, 2, 1, 4000, 2]], [], [100], 440, 500],
  ['or more, in place of that', [[2, 2, 1, 4000, 1, 5000, 7]], [], [100], 343, 500],
  ['life is stolen', [], [[3, 1, 5, 2000]], [100], 400, 525],
  ['damage goes back', [[4, 1, 1, 1000, 3, 2, 500, 0, SURE]], [], [100], 400, 482],
  ['without its share of the hit to one who resists', [[4, 1, 1, 1000, 3, 2, 500, 0, SURE]], [[10, 101, SURE]], [100], 400, 493],
  ['and not for another kind of damage', [[4, 2, 1, 1000, 3, 2, 500, 0, SURE]], [], [100], 400, 500],
  ['a cure of what is missing', [[5, 3, 5000, 1]], [], [], 751, 500],
  ['extra damage at the start', [[6, 1, 1000, 0, 0, 0, 0, 1]], [], [], 400, 500],
  ['capped by the attack', [[6, 1, 1000, 0, 0, 3, 2000, 1]], [], [], 480, 500],
  ['only its flat part on one who resists', [[10, 101, SURE], [6, 2, 1000, 3, 0, 0, 0, 1]], [], [], 497, 500],
  ['on hits taken and dealt', [[6, 4, 1000]], [[6, 6, 2000]], [100], 370, 500],
  ['a lock holds once', [[7, SURE, 1, 100, 1, 0, 1, 1]], [], [450, 5], 0, 500],
  ['a lock counts what a shield has left', [[7, SURE, 2, 3000, 2, 3000], [9, 100]], [], [400], 300, 500],
  ['three shields take all that they can', [[9, 100], [9, 100], [9, 100]], [], [250, 100], 450, 500],
  ['a shield heals by what it takes', [[9, 0, 3, SURE, 5000]], [], [60, 60], 530, 500],
  ['a miss sets nothing off', [[4, 1, 10, 0, 0, 0, 0, 0, SURE], [7, SURE, 1, 900, 1]], [], [0], 500, 500],
])('%s', (_, own, attackers, hits, life, attackersLife) => {
  const { hero, foe, give, hit } = yard();
  // Half life leaves room for gains as well as losses. The cure row, for one, takes 5000 of the
  // missing 500 and adds 1: 500 + 251 = 751.
  hero.attrPart.curHp = foe.attrPart.curHp = 500;
  // Order matters, because effects at the start of a buff work inside trigBuff: an immunity has to
  // be listed before the effect that it is to weaken.
  for (const effect of own) give(hero, effect);
  for (const effect of attackers) give(foe, effect);
  // The hits share the same buffs, so what one uses up is gone for the next. Three shields of 100
  // take all of 250 and keep 50; the hit of 100 then costs 50 life. A hit of 0 skips every effect
  // in checkBuffEffect.
  for (const dmg of hits) hit(foe, hero, dmg);
  expect([hero.attrPart.curHp, foe.attrPart.curHp]).toEqual([life, attackersLife]);
});

test('a hit gives buffs to either side', () => {
  const { hero, foe, define, give, hit } = yard();
  define(1, []);
  give(hero, [8, 1, SURE, '1+1;1+2']);
  give(hero, [8, 2, SURE, '1+3']);
  hit(foe, hero, 10);
  // The first two buffs on the hero are 101 and 102, which only carry the effects; the rest came
  // from the hit.
  expect([held(hero).slice(2), held(foe)]).toEqual([['1+1', '1+2'], ['1+3']]);
});

test('embers and purses pay the run', () => {
  const { hero } = yard();
  const exp = vi.spyOn(gathermanager.instance, 'addExp').mockImplementation(() => {});
  const gold = vi.spyOn(gathermanager.instance, 'addGold');
  // A quarter more experience, rounded down: 3 becomes 3.75 and is paid as 3, while 12 is paid as
  // 15.
  hero.attrPart.addAttr(ATTR.expAdd, 2500);
  hero.buffPart.trigBuffs(['1001+1', '1003+1', '1102+1'], hero);
  // Nothing is held afterwards, since a buff whose time is 0 works once and doesn't enter the
  // list.
  expect([exp.mock.calls.flat(), gold.mock.calls.flat(), held(hero)]).toEqual([[3, 15], [10], []]);
});

test('the shieldman lowers his shield after four hits, for all to see, and raises it again', () => {
  const { hero, foe, hit, run } = yard();
  const isSeen = () => foe.node.children.some(child => child.isValid);
  // The foe is its own source, so follow-up buffs come back to it and not to the hero.
  foe.buffPart.trigBuff(2101, 1, foe);
  for (let i = 0; i < 4; i++) {
    // Checked before each hit, so the picture has to last through the first three and go with the
    // fourth.
    expect(isSeen()).toBe(true);
    hit(hero, foe, 100);
  }
  expect([foe.attrPart.curHp, isSeen()]).toEqual([960, false]);
  run(6.1);
  expect([held(foe), isSeen()]).toEqual([['2101+1'], true]);
});

test('pickups and monsters alone bring every kind of effect and every rule', () => {
  yard();
  // Searches the rows as JSON text, so a reference such as "1103+1" is found in whichever column
  // it stands.
  const named = (rows: object[]): string[] => JSON.stringify(rows).match(/\d+\+\d+/g) ?? [];
  /** The buffs that these rows name, and those that follow from them. */
  function reached(rows: object[], found = new Map<string, GatherBuffRow>()): GatherBuffRow[] {
    for (const reference of named(rows).filter(one => !found.has(one))) {
      const [id, level] = reference.split('+').map(Number);
      const row = clientdb.instance.getData('gatherbuff')[id][level];
      // The reference is recorded before its row is followed, which ends the recursion when buffs
      // name each other in a circle.
      reached([row], found.set(reference, row));
    }
    return [...found.values()];
  }
  const monsters = rowsOf(gathermonster);
  // A skill counts if some column of a monster equals its ID as a string; an ID inside a longer
  // list would not match.
  const theirSkills = rowsOf(gatherskill).filter(({ ID }) => monsters.some(row => Object.values(row).includes(String(ID))));
  const met = reached([...rowsOf(gatherfightitem), ...monsters, ...theirSkills]);
  // Twelve is the number of effect classes that gatherbuffentity can build. Both counts are exact,
  // so table changes that add or drop a kind or a rule among these buffs fail here.
  expect(new Set(met.flatMap(row => Object.values(row.effect).map(({ groupID }) => groupID))).size).toBe(12);
  expect(new Set(met.map(row => row.ReplaceRule)).size).toBe(4);
});
