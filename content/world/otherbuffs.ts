// Buffs that no hero's skill brings: forged souls of gear, and whatever else lasts through a whole battle. Ids stay below 10101.
import { AttrIDEnum } from '../../src/rules/attributes';
import { iconOf, STATES } from './skillcode';
import { range } from './words';

const WHOLE_BATTLE = 999;
/** Adds to one attribute; the amount, in 1/10000, grows with the level. */
const rises = (id: number, name: string, attribute: number, aLevel: number, levels = 10) => ({ id, name, attribute, aLevel, levels });

const BUFFS = [
  rises(495, 'soul_weapon', AttrIDEnum.ATKPER, 100),
  rises(497, 'soul_boots', AttrIDEnum.HPPER, 100),
  rises(499, 'soul_robe', AttrIDEnum.DEF1PER, 200),
  rises(501, 'soul_hat', AttrIDEnum.DEF2PER, 200),
];
const CHANGE_ATTRIBUTE = 1;
const effectId = (buff: number, level: number) => 100 * buff + level;

export const otherBuffRows = BUFFS.flatMap(({ id, name, levels }) => [
  { buffID: id, 'buffname ': name, ReplaceRule: 2, MaxAddTimes: 1, buffType: 1 },
  ...range(levels).map(level => ({ level, round: WHOLE_BATTLE, effectID: [effectId(id, level)] })),
]);
export const otherEffectRows = [
  { groupID: CHANGE_ATTRIBUTE },
  ...BUFFS.flatMap(({ id, attribute, aLevel, levels }) =>
    range(levels).map(level => ({
      effectID: effectId(id, level),
      param1: String(attribute),
      param2: String(aLevel * level),
      param3: String(aLevel * level),
      param4: '1',
    })),
  ),
];

/** Rows of the tables buff and effect for states (skillcode.ts) that last through a whole battle; a buff has a level for each amount. */
export function lasting(buffs: readonly { id: number; name: string; state: string; amounts: readonly number[] }[]) {
  const levels = buffs.map(({ id, state, amounts }) =>
    amounts.map((amount, i) =>
      STATES[state][2](amount, WHOLE_BATTLE, 1).map(([kind, ...params], n) => ({ kind, params, effectID: 100 * id + 10 * i + n + 1 })),
    ),
  );
  const written = (param: number | string) => String(typeof param === 'number' ? Math.round(param) : param);
  return {
    buffRows: buffs.flatMap(({ id, name, state }, i) => [
      { buffID: id, 'buffname ': name, ReplaceRule: 2, MaxAddTimes: 1, buffType: 1, icon: iconOf(state, 0, WHOLE_BATTLE) },
      ...levels[i].map((effects, n) => ({ level: n + 1, round: WHOLE_BATTLE, effectID: effects.map(({ effectID }) => effectID) })),
    ]),
    effectRows: levels
      .flat(2)
      .flatMap(({ kind, params, effectID }) => [
        { groupID: kind },
        { effectID, ...Object.fromEntries(params.map((param, i) => [`param${i + 1}`, written(param)])) },
      ]),
  };
}
