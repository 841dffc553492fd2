// Buffs that no hero's skill brings: forged souls of gear, and whatever else lasts through a whole battle. Ids stay below 10101.
import { AttrIDEnum } from '../../src/rules/attributes';
import { BATTLE_EFFECTS, BUFF_TYPE, effect, paramColumns, REPLACE_RULE } from '../../src/rules/battleeffects';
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
const effectId = (buff: number, level: number) => 100 * buff + level;

export const otherBuffRows = BUFFS.flatMap(({ id, name, levels }) => [
  { buffID: id, 'buffname ': name, ReplaceRule: REPLACE_RULE.NEWEST, MaxAddTimes: 1, buffType: BUFF_TYPE.PASSING },
  ...range(levels).map(level => ({ level, round: WHOLE_BATTLE, effectID: [effectId(id, level)] })),
]);
export const otherEffectRows = [
  { groupID: BATTLE_EFFECTS.attr.groupID },
  ...BUFFS.flatMap(({ id, attribute, aLevel, levels }) =>
    range(levels).map(level => {
      const [, ...params] = effect('attr', { attribute, least: aLevel * level, most: aLevel * level, isTakenBack: true });
      return { effectID: effectId(id, level), ...paramColumns(params.map(String)) };
    }),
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
      { buffID: id, 'buffname ': name, ReplaceRule: REPLACE_RULE.NEWEST, MaxAddTimes: 1, buffType: BUFF_TYPE.PASSING, icon: iconOf(state, 0, WHOLE_BATTLE) },
      ...levels[i].map((effects, n) => ({ level: n + 1, round: WHOLE_BATTLE, effectID: effects.map(({ effectID }) => effectID) })),
    ]),
    effectRows: levels.flat(2).flatMap(({ kind, params, effectID }) => [{ groupID: kind }, { effectID, ...paramColumns(params.map(written)) }]),
  };
}
