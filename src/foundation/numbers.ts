// How the player's language writes numbers. amounts.ts chooses between them.
import { lanmanager } from './lanmanager';

export const isEnglish = (): boolean => lanmanager.instance.lanCode === 'en';

const IN_UNITS = new Intl.NumberFormat('en', { notation: 'compact', minimumFractionDigits: 1, maximumFractionDigits: 1 });
/** A number with thousands separators: 599,121. */
export const withCommas = (n: number): string => n.toLocaleString('en');
/** A number in English short form: 12.3K, 30.1M, 599M, 1.0B. */
export const inEnglishUnits = (n: number): string => IN_UNITS.format(n).replace(/(\d{3})\.\d/, '$1');
/** A number with all its digits; only English has commas. */
export const inFull = (n: number): string => (isEnglish() ? withCommas(n) : String(n));
/** Parts of 10,000 with two decimals: 12.50% */
export const inPercent = (parts = 0): string => `${(parts / 100).toFixed(2)}%`;
