// Pictures that code asks for by paths put together from cells and numbers. Tables name what they show; this says where it lies.
import { CAMP_NAMES } from '../../src/rules/colours';
import type { Table } from '../schema';
import activeskill from '../tables/activeskill';
import activityachieve from '../tables/activityachieve';
import activityachievecallname from '../tables/activityachievecallname';
import activitymission from '../tables/activitymission';
import artifact from '../tables/artifact';
import artifactsuit from '../tables/artifactsuit';
import background from '../tables/background';
import battleres from '../tables/battleres';
import buff from '../tables/buff';
import dantiangangqi from '../tables/dantiangangqi';
import emojicfg from '../tables/emojicfg';
import equip from '../tables/equip';
import expeditionbuff from '../tables/expeditionbuff';
import faceframe from '../tables/faceframe';
import gongfa from '../tables/gongfa';
import item from '../tables/item';
import map from '../tables/map';
import obtainway from '../tables/obtainway';
import pet from '../tables/pet';
import shenbing from '../tables/shenbing';
import shenbingminingitem from '../tables/shenbingminingitem';
import shenbingtupu from '../tables/shenbingtupu';
import shenbingzhushi from '../tables/shenbingzhushi';
import tanbaoissue from '../tables/tanbaoissue';
import topup from '../tables/topup';
import treasure from '../tables/treasure';
import treasuresuit from '../tables/treasuresuit';
import xinfaconfig from '../tables/xinfaconfig';
import zhenfa from '../tables/zhenfa';
import { range } from '../world/words';

/**
 * The order counts, because the first folder name found anywhere in the code wins. A code that
 * held both pet and item would go to pet. The match keeps upper and lower case, so obtainway in
 * small letters does not find obtainWay, and a code with no match falls back to pet.
 */
const FOLDERS = ['pet', 'item', 'equip', 'holy', 'seer', 'animal', 'mecha', 'emoji', 'obtainWay', 'lingqi', 'fabao', 'treasure', 'dantian'];
/** An object's picture lies in the folder whose name is in its code. */
const icon = (code: string) => `icon/${FOLDERS.find(folder => code.includes(folder)) ?? 'pet'}/${code}`;
/**
 * Folder and file share one name, so jian_01 becomes spine/jian_01/jian_01.
 */
const spine = (code: string) => `spine/${code}/${code}`;
/**
 * Takes the folder first and gives back a function of the code. That lets it stand beside icon and
 * spine as a path maker in NAMED, and be handed straight to map.
 */
const below = (folder: string) => (code: string) => `${folder}/${code}`;

/**
 * Every code found in the listed columns goes through every path maker that follows. Columns are
 * plain strings, so the compiler does not catch a misspelt one: its cells read as undefined and
 * are passed over in silence.
 */
type Cells = readonly [table: Table, columns: readonly string[], ...paths: readonly ((code: string) => string)[]];
/**
 * A table has several lines when its columns lead to different places, as pet does. Two makers on
 * one line ask for both pictures: an equip code equip_12 gives icon/equip/equip_12 and
 * ui/gear/equip_12.
 */
const NAMED: readonly Cells[] = [
  [pet, ['code1'], icon],
  [pet, ['spineCode'], spine],
  [pet, ['specialEquip_icon'], below('ui/specialequip')],
  [item, ['code', 'code1'], icon],
  [equip, ['code'], icon, below('ui/gear')],
  [activeskill, ['code'], below('icon/skillicon')],
  [activeskill, ['processEftRes', 'topHurtEftRes', 'btmHurtEftRes', 'allyTopHurtEftRes', 'allyBtmHurtEftRes'], spine],
  [battleres, ['topEftRes', 'btmEftRes'], spine],
  [buff, ['icon'], below('ui/buff')],
  [background, ['code'], below('ui/battle/map')],
  [obtainway, ['code'], icon],
  [faceframe, ['faceFrame'], below('ui/photo')],
  [activityachieve, ['code'], icon],
  [activitymission, ['code'], icon],
  [activityachievecallname, ['code'], below('ui/task')],
  [topup, ['icon'], below('ui/vip')],
  [emojicfg, ['code', 'icon'], icon],
  [expeditionbuff, ['icon'], below('ui/expedition')],
  [tanbaoissue, ['icon'], below('ui/tanbao')],
  [xinfaconfig, ['icon'], icon, below('ui/xinfa')],
  [gongfa, ['code', 'code1', 'icon'], icon],
  [gongfa, ['spine'], spine],
  [zhenfa, ['code3'], spine],
  [shenbing, ['code', 'code1', 'icon'], icon],
  [shenbing, ['code2', 'drawCode'], below('icon/treasure')],
  [shenbingminingitem, ['code', 'icon'], icon],
  [shenbingminingitem, ['spineCode'], spine],
  [shenbingtupu, ['code', 'icon'], icon],
  [shenbingzhushi, ['code', 'icon'], icon],
  [treasure, ['code', 'icon'], icon],
  [treasuresuit, ['code', 'icon'], icon],
  [artifact, ['code', 'icon'], icon],
  [artifactsuit, ['code', 'icon'], icon],
  [dantiangangqi, ['code', 'icon'], icon],
];
/**
 * Yields the same path again when rows share a code; asked removes the repeats. The tables are
 * walked anew on each call of asked, while BY_NUMBER is built once on loading.
 */
function* inTables() {
  for (const [table, columns, ...paths] of NAMED)
    for (const row of table.rows) {
      // Wrapping the cell and flattening two levels treats a single value, a list and a list of
      // lists alike. Numbers and missing cells drop out. The text 'a_1;b_2' gives two codes, and a
      // closing semicolon leaves an empty piece for the next test to reject.
      const codes = columns.flatMap(column => [row[column]].flat(2)).flatMap(cell => (typeof cell === 'string' ? cell.split(';') : []));
      // A code must consist of word characters and hold at least one letter. So a_1 passes, while
      // 1003, an empty piece or anything with a slash or a space yields no path.
      for (const code of codes) if (/^\w*[a-zA-Z]\w*$/.test(code)) for (const path of paths) yield path(code);
    }
}

/**
 * Both ends are included: 100 to 102 gives three paths. Numbers are not padded, so leading zeros
 * belong in start, and a run from 9 to 10 must be split, as with battle_map_0 and battle_map_10
 * below.
 */
const numbers = (start: string, from: number, to: number) => range(to - from + 1, from).map(n => `${start}${n}`);
/** Whoever rules a map has his full picture there. */
const rulerCodes = map.rows.flatMap(({ petId }) => pet.rows.find(row => row.ID === petId)?.drawCode ?? []);
/**
 * The presence of the key isInPetList decides, whatever its value. Rows without a code1 are left
 * out.
 */
const heroCodes = pet.rows.flatMap(row => ('isInPetList' in row && row.code1 ? [row.code1] : []));
/**
 * Each number is the base of eight pictures: 1000 stands for 1001 to 1008.
 */
const QUALITY_SERIES = [1000, 1100, 1200, 1300, 1400, 1500, 1900, 2000, 2300];
/**
 * Runs may overlap, since asked drops repeats. The Set around rulerCodes only covers rulers of
 * several maps; a ruler who is also a hero still comes twice here. Each hero adds three paths, the
 * last with _large in both folder and file.
 */
const BY_NUMBER: readonly string[] = [
  ...QUALITY_SERIES.flatMap(series => numbers('ui/common3/common3_', series + 1, series + 8)),
  'ui/common3/common3_1409',
  ...numbers('ui/common3/common3_', 100, 103),
  ...numbers('ui/common3/common3_', 2103, 2106),
  ...[1600, 1700].flatMap(series => numbers('ui2/common3/common3_', series + 1, series + 8)),
  ...numbers('ui/common6/common6_', 2101, 2108),
  ...numbers('ui/common/common3_220', 1, 8),
  ...numbers('ui/common/common_', 1016, 1017),
  ...[1600, 1610].flatMap(series => numbers('ui/common4/common4_', series, series + 4)),
  ...numbers('ui/common/common_0', 17, 24),
  ...numbers('ui/common/common_0', 26, 32),
  ...numbers('ui/common7/common7_00', 1, 4),
  ...[1700, 1800].flatMap(series => numbers('ui/common5/common5_', series + 1, series + 8)),
  ...numbers('ui/team/team_05', 2, 5),
  ...numbers('ui/battle/battle_05', 2, 5),
  ...numbers('ui/battle/map/battle_map_0', 3, 9),
  'ui/battle/map/battle_map_10',
  ...numbers('ui/petbox/petbox_', 301, 308),
  ...numbers('ui/common2/common2_00', 1, 5),
  ...numbers('ui/common2/common2_10', 1, 5),
  ...numbers('ui/ranking/ranking_00', 1, 9),
  ...numbers('ui/shenbing/shenbing_', 2008, 2013),
  ...numbers('ui/shenbing/shenbing_', 1005, 1008),
  ...numbers('ui/shenbing/shenbing_', 3001, 3007),
  ...background.rows.flatMap(({ code }) => (code?.startsWith('place_') ? `ui/scene/${code}` : [])),
  ...['board', 'cart', 'cave', 'stall'].map(below('ui/house')),
  ...numbers('ui/tour/tour_', 100, 102),
  ...numbers('ui/tour/tour_', 200, 209),
  ...numbers('ui/xinfa/xinfa_00', 1, 5),
  ...numbers('ui/xinfa/xinfa_', 101, 105),
  ...numbers('ui/dantian/dantian_', 201, 205),
  ...numbers('ui/dantian/dantian_', 301, 305),
  ...numbers('ui/dailycopy/dailycopy_0', 20, 29),
  ...numbers('ui/trialroad/trialroad_00', 1, 4),
  ...numbers('chouka002_0', 1, 8).map(spine),
  ...numbers('jian_0', 1, 8).map(spine),
  ...CAMP_NAMES.map(camp => `ui/kit/ring_${camp}`),
  ...new Set(rulerCodes.map(code => `icon/lihui/${code}`)),
  ...heroCodes.flatMap(code => [`icon/lihui/${code}`, `icon/banshenxiang/${code}_bs`, spine(`${code}_large`)]),
];

/** Every path, once. */
export const asked = (): readonly string[] => [...new Set([...BY_NUMBER, ...inTables()])];
