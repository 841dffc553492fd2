// The Five Peaks, and the days on which their lords are at home.
import { type Text, table } from '../schema';
import { ESSENCES, FLAG } from '../world/arrays';
import { foes } from '../world/foes';
import { peaks } from '../world/peaks';

/**
 * Makes one row per peak, with its lord's description and its opening days in Chinese and English.
 * Days count from 1 for Monday to 7 for Sunday.
 */
const EN = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];
const ZH = '一二三四五六日';
/**
 * Days [1, 3] read 周一、三开放 and Open Mon, Wed.
 */
const openOn = (days: readonly number[]): Text => [`周${days.map(day => ZH[day - 1]).join('、')}开放`, `Open ${days.map(day => EN[day - 1]).join(', ')}`];

/**
 * Each lord must be among the foes, or this throws on load. ESSENCES follows the order of the
 * peaks.
 */
const rows = peaks.map(({ name, lord, days }, i) => ({
  id: i + 1,
  name,
  desc: foes.find(({ id }) => id === lord)!.about,
  petID: lord,
  weekday: days,
  openDesc: openOn(days),
  dropItem: [ESSENCES[i], FLAG],
}));

const zhenfamap = table(
  'zhenfamap',
  {
    id: 'int',
    name: 'text',
    desc: 'text',
    petID: 'int',
    weekday: 'intarray',
    openDesc: 'text',
    dropItem: 'intarray',
  },
  rows,
);
export default zhenfamap;
declare module '../schema' {
  interface Tables {
    zhenfamap: typeof zhenfamap;
  }
}
