// How the player's language writes numbers. commontool offers it to the features.
import { lanmanager } from './lanmanager';

export const isEnglish = (): boolean => lanmanager.instance.lanCode === 'en';

const IN_UNITS = new Intl.NumberFormat('en', { notation: 'compact', minimumFractionDigits: 1, maximumFractionDigits: 1 });
/** 599,121 */
export const withCommas = (n: number): string => n.toLocaleString('en');
/** 12.3K, 30.1M, 599M, 1.0B */
export const inEnglishUnits = (n: number): string => IN_UNITS.format(n).replace(/(\d{3})\.\d/, '$1');
/** Every digit; Chinese has no commas. */
export const inFull = (n: number): string => (isEnglish() ? withCommas(n) : String(n));
