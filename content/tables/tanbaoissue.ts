// The clues of the Treasure Hunt. A common one pays param1 Hunt Points at once; a treasure is dug for param1 seconds on a point of level param2.
import { TANBAO_ISSUE_TYPE } from '../../src/rules/constants';
import { type Text, table } from '../schema';

/** The names of the common clues, two of each quality from 2 to 6. */
const COMMON: readonly Text[] = [
  ['一串脚印', 'Footprints'],
  ['半张字条', 'Half a Note'],
  ['无主的钥匙', "Nobody's Key"],
  ['远处的反光', 'A Far Glint'],
  ['祖传地图', "Grandpa's Map"],
  ['往回的脚印', 'Tracks Going Back'],
  ['另半张字条', 'The Other Half'],
  ['多余的钥匙', 'A Spare Key'],
  ['山头的烟', 'Smoke on a Hill'],
  ['拿反的地图', 'Upside-Down Map'],
];
const COMMON_WEIGHTS = [40, 30, 17, 9, 4];
/** The treasures, from level 1 on. */
const TREASURES: readonly (readonly [name: Text, minutes: number, weight: number])[] = [
  [['货郎的包袱', "Pedlar's Bundle"], 30, 30],
  [['树下的坛子', 'Buried Jar'], 30, 25],
  [['沉船的箱子', 'Sunken Chest'], 45, 18],
  [['玉石矿脉', 'Vein of Jade'], 45, 13],
  [['山贼的积蓄', "Bandits' Savings"], 60, 9],
  [['前朝宝库', 'Old Royal Vault'], 60, 5],
];

// each of the three lists weighs 100, so one clue in three is a treasure
const rows = [
  ...COMMON.map((name, i) => {
    const grade = i % COMMON_WEIGHTS.length;
    const icon = `tanbao_${108 + grade}`;
    return { ID: 1001 + i, name, type: TANBAO_ISSUE_TYPE.NORMAL, quality: 2 + grade, icon, param1: [100 * 2 ** grade], weight: COMMON_WEIGHTS[grade] };
  }),
  ...TREASURES.map(([name, minutes, weight], i) => {
    const icon = `tanbao_${101 + i}`;
    return { ID: 2001 + i, name, type: TANBAO_ISSUE_TYPE.TANBAO, quality: 1 + i, icon, param1: [60 * minutes], param2: [1 + i], weight };
  }),
];

const tanbaoissue = table(
  'tanbaoissue',
  {
    ID: 'int',
    name: 'text',
    type: 'int',
    quality: 'int',
    icon: 'string',
    param1: 'intarray',
    param2: 'intarray',
    weight: 'int',
  },
  rows,
);
export default tanbaoissue;
declare module '../schema' {
  interface Tables {
    tanbaoissue: typeof tanbaoissue;
  }
}
