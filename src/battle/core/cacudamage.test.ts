/*
 * Checks the damage formulas on their own: a table of attribute changes and skill rows, each put
 * through one cacuDamage call between fighter 1 and fighter 101, and then the timing of the buffs
 * a skill gives. The amounts are those before the target's buffs act on them, since
 * checkBuffEffect is never called. Each case sets up its own battle, so no buff or attribute
 * carries over to the next.
 */
import { expect, test } from 'vitest';
import { stand } from '../../../tests/support/battles';
import { G_BATTLE_TYPE_TAB } from '../../rules/battle';
import { constants } from '../../rules/constants';
import { cacuDamage } from './cacudamage';
import { skilldata } from './skilldata';

const { T_CRIT, T_DODGE } = constants;
/**
 * Attack type 1 is met by getNorDef, any other by getSpeDef. With factor 1 and flat part 0 the
 * result is the bare base damage: an attack of 1000 against a defence of 300 gives 700.
 */
const HIT = { type: 1, enemyLogicCount: 1, enemy1AttType: 1, enemy1Force: [1, 0] };
/**
 * Attack type 3 turns the amount negative, which marks healing: 1000 * 1.5 + 10 becomes -1510. The
 * flat part is added after the critical factor, so a critical heal gives 1500 * 1.5 + 10 = 2260.
 */
const HEAL = { type: 2, allyLogicCount: 1, ally1AttType: 3, ally1Force: [1.5, 10] };

/** dmg of one skill, with dice that always fall in the middle. */
test.each<[what: string, atker: object, defer: object, skill: object, dmg: number, special?: number, type?: number]>([
  ['defence is taken off', {}, { _def1: 300 }, HIT, 700],
  ['magic meets inner defence', {}, { _def1: 300, _def2: 100 }, { ...HIT, enemy1AttType: 2 }, 900],
  ['a blow that no armour lets pass still leaves a trace', {}, { _def1: 5000 }, HIT, 50],
  ['criticals strike half as hard again', { _crit: 10000 }, {}, HIT, 1500, T_CRIT],
  ['critical bonus against critical resistance', { _crit: 10000, _critHurt: 5000 }, { _critHurtSub: 2000 }, HIT, 1800, T_CRIT],
  ['critical resistance never makes criticals weaker', { _crit: 10000 }, { _critHurtSub: 9000 }, HIT, 1500, T_CRIT],
  ['resistance against criticals', { _crit: 10000 }, { _uncrit: 10000 }, HIT, 1000],
  ['damage bonus has a floor', { _addhurt: 500 }, { _subhurt: 20000 }, HIT, 100],
  ['and a ceiling', { _addhurt: 300000 }, {}, HIT, 11000],
  ['a bonus against the camp that is hit', { _addhurt2: 1000 }, { camp: 2 }, HIT, 1100],
  ['final reduction and bonus', { _addFinalHurt: 10000 }, { _subFinalHurt: 9900 }, HIT, 200],
  ['duel bonuses count in duels', { _pvpAddHurt: 5000 }, { _pvpSubHurt: 2000 }, HIT, 1200, undefined, G_BATTLE_TYPE_TAB.BattleArena],
  ['and nowhere else', { _pvpAddHurt: 5000 }, { _pvpSubHurt: 2000 }, HIT, 1000],
  ['armour with gaps', { _ignoreTargetDefRate: 10000 }, { _def1: 1000 }, HIT, 350],
  ['force of the skill, skill force, flat part', { _skillHurtForce: 5000, _skillHurtForcePer: 1000 }, {}, { ...HIT, enemy1Force: [1.5, 7] }, 2207],
  ['a dodged normal attack keeps its flat part', {}, { _dodge: 10000 }, { ...HIT, enemy1Force: [2, 80] }, 80, T_DODGE],
  ['a dodged big skill does nothing', {}, { _dodge: 10000 }, { ...HIT, type: 2, enemy1Force: [2, 80] }, 0, T_DODGE],
  ['accuracy against dodging', { _exact: 6000 }, { _dodge: 10000 }, HIT, 1000],
  ['no skill heals its enemy', {}, {}, { ...HIT, type: 2, enemy1Force: [1, -5000] }, 0],
  ['heals go by attack alone', {}, { _def1: 300, _uncrit: 10000 }, HEAL, -1510],
  ['critical heals', { _crit: 10000 }, { _uncrit: 10000 }, HEAL, -2260, T_CRIT],
  ['healing force', { _skillCureForce: 5000, _skillCureForcePer: 10000 }, {}, HEAL, -4010],
  ['groups that only give buffs', {}, {}, { ...HEAL, ally1AttType: 0 }, 0],
])('%s', (_what, atker, defer, row, dmg, specialTyp, type) => {
  // Rows without a type leave it undefined here; the duel factors apply only where
  // IS_BATTLE_PVP_TAB lists the battle type, as in 1000 * 1.5 * 0.8 = 1200.
  const field = stand({ 1: atker, 101: defer }, {}, { skills: { 7: row }, type });
  const skill = new skilldata(7);
  // A middle roll makes the random spread exactly 1 and misses smaller chances: dodge 10000 less
  // accuracy 6000 leaves 40 %, so that blow lands.
  const hit = cacuDamage(field.at(1), field.at(101), skill, skill.getLogics()[0]);
  // Rounding to three decimals drops floating-point remainders from products such as 1000 * 2 *
  // 1.1 + 7. A row that names no special expects undefined, so an unexpected critical or dodge
  // fails it.
  expect([Math.round(hit.dmg * 1000) / 1000, hit.specialTyp]).toEqual([dmg, specialTyp]);
});

test('buffs come at once or with the hit, each by its own chance', () => {
  const row = { ...HIT, enemy1Buff: ['1+1', '2+1', '3+1'], enemy1Rate: [10000, 0] }; // a chance left out always hits
  // Returns two lists of buff ids: those already on the target, and those still waiting in
  // buffList.
  const given = (time: number) => {
    const field = stand({ 1: {}, 101: {} }, { 1: {}, 2: {}, 3: {} }, { skills: { 7: { ...row, enemy1Time: time } } });
    const skill = new skilldata(7);
    const { buffList } = cacuDamage(field.at(1), field.at(101), skill, skill.getLogics()[0]);
    return [
      field
        .at(101)
        .buff.getBuffEntityList()
        .map(buff => buff.getBuffID()),
      buffList.map(({ ref }) => ref[0]),
    ];
  };
  // Time 0 sends the buffs through trigBuff during the calculation; buff 2 has chance 0 and
  // appears in neither list.
  expect(given(0)).toEqual([[1, 3], []]);
  expect(given(1)).toEqual([[], [1, 3]]);
});
