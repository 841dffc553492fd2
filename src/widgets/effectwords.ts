// Effects in words: "Attack +300".
import { clientdb } from '../foundation/clientdb';
import type { Effects } from '../rules/gear';

export const effectText = (type: number, value: number): string =>
  `${clientdb.instance.getEffectTypeStr(type) ?? ''} +${clientdb.instance.getAttrChangeStr(type, value)}`;
export const effectLines = (effects: Effects): string[] => Object.entries(effects).map(([type, value]) => effectText(Number(type), value));
/** Several in a line, which wraps only between them. */
export const inLine = (effects: readonly string[]): string => effects.map(effect => effect.replaceAll(' ', '\u00a0')).join('  ');

/** The effects in a row's pairs of columns, in words; empty pairs are left out. */
export function rowEffects(
  row: object | null | undefined,
  type = 'effectType',
  value = 'effectValue',
  pairs: readonly (number | string)[] = [1, 2, 3, 4],
): string[] {
  const cells = (row ?? {}) as Readonly<Record<string, number | undefined>>;
  return pairs.filter(pair => (cells[type + pair] ?? 0) > 0).map(pair => effectText(cells[type + pair]!, cells[value + pair] ?? 0));
}
