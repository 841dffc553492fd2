// How amounts are written on screens.
import { text } from './clientdb';
import { inEnglishUnits, inFull, isEnglish } from './numbers';

/** Counts from the threshold on are shown in units: ten thousands in Chinese; K, M and B in English. */
export function intToString(value: number | string, threshold = 1000000): string {
  const n = Math.floor(Number(value));
  if (!Number(value)) return String(value);
  if (n < threshold) return inFull(n);
  return isEnglish() ? inEnglishUnits(n) : text('tenThousands', Math.floor(n / 10000));
}

/** A number with all its digits, never shortened: for attributes and experience. */
export const intInFull = (value: number | string): string => intToString(value, Number.POSITIVE_INFINITY);

/** A count for the corner of a tile, which has no room for six digits and a comma. */
export const intOnTile = (value: number | string): string => intToString(value, isEnglish() ? 10000 : undefined);

/** A price that is cut to a percentage: Chinese names the tenths that are paid, English the percent that are saved. */
export const discountTo = (percent: number): string => text('percentOff', isEnglish() ? 100 - percent : percent / 10);
