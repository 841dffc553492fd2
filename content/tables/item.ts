// Everything that lies in the bag.
import type { Text } from '../schema';
import { table } from '../schema';
import { type Item, items } from '../world/items';
import { range } from '../world/words';
import { waysToBuy } from './obtainway';

const BUTTON = { open: 1, use: 2 };
/**
 * Stamina, vigour, raids and patrols are never named again below: restorative looks them up by the
 * first part of an item's restores. Renaming one of these keys therefore means changing the items
 * as well.
 */
const KIND = { box: 2, stamina: 4, vigour: 5, raids: 13, standIn: 18, patrols: 19, wildShard: 22 };
const PATROL = 217;

/** A chest shows what lies in it. Its rewards are rows of table reward: number of the chest, then that of the thing. */
const chest = ({ id, holds, pickOne, byChance }: Item) =>
  holds && {
    itemType: KIND.box,
    buttonType: BUTTON.open,
    quickUse: pickOne ? 0 : 1,
    rewardChoosable: pickOne ? 1 : 0,
    rewardByChance: byChance ? 1 : 0,
    previewShowIcon: holds.map(([thing]) => thing),
    previewShowCount: holds.map(([, count]) => count),
    reward: holds.map((_, i) => 100 * id + i + 1),
  };
/**
 * Gives undefined for a thing that restores nothing, and spreading undefined adds no fields. A
 * thing that restores ['stamina', 50] becomes itemType 4, buttonType 2, effect 50.
 */
const restorative = ({ restores }: Item) => restores && { itemType: KIND[restores[0]], buttonType: BUTTON.use, effect: restores[1] };
/**
 * The order of the spreads matters. Restorative comes last, so its effect replaces the one taken
 * from pages, and its itemType and buttonType would win over those of a chest. Sort is the place
 * in the list, so moving an item there moves it here too.
 */
const things = items.map((item, i) => ({
  ID: item.id,
  name: item.name,
  quality: item.quality,
  folder: 'item',
  code: `item_${item.id}`,
  instruction: item.about,
  wayNum: [...item.ways, ...waysToBuy(item.id)],
  sort: i + 1,
  effect: item.pages,
  ...chest(item),
  ...restorative(item),
}));

/** Stand-in Cards count as any hero of a quality and camp, 4 as one of every camp: 49951 is quality 5, camp 1. */
const CAMPS: readonly Text[] = [
  ['松门', 'Pine'],
  ['焰坊', 'Flame'],
  ['潮帮', 'Tide'],
  ['侠客', 'Hero'],
];
/**
 * One card for each pairing of quality and camp. Quality 5 with the second camp gives ID 49952,
 * code item_49952 and sort 551. The step of ten leaves each quality room for nine camps before
 * numbers run into the next. The sum stands in both ID and code, so change the two together.
 */
const standIns = range(6, 3).flatMap(quality =>
  CAMPS.map(([zh, en], i) => ({
    ID: 49900 + 10 * quality + i + 1,
    name: [`${zh}替帖`, `${en} Stand-in Card`] as const,
    quality,
    folder: 'item',
    code: `item_${49900 + 10 * quality + i + 1}`,
    itemType: KIND.standIn,
    sort: 500 + 10 * quality + i,
    instruction: ['觉醒时顶一位侠客。他本人在喝茶。', 'Counts as a hero when another awakens. The hero himself is having tea.'] as const,
  })),
);
/** Wild Shards: enough of them summon a random hero of their quality. */
const WILD_SHARDS: readonly (readonly [quality: number, colour: Text, needed: number])[] = [
  [4, ['紫', 'Purple'], 40],
  [5, ['橙', 'Orange'], 80],
  [6, ['红', 'Red'], 100],
  [7, ['金', 'Gold'], 100],
  [8, ['彩', 'Prism'], 100],
];
/**
 * The quality alone sets the numbers: 5 gives ID 49805, code item_49805 and sort 605, with 80
 * shards needed. A second entry of the same quality would therefore repeat an ID.
 */
const wildShards = WILD_SHARDS.map(([quality, [zh, en], compoundCostNum]) => ({
  ID: 49800 + quality,
  name: [`万能碎片·${zh}`, `Wild Shard, ${en}`] as const,
  quality,
  folder: 'item',
  code: `item_${49800 + quality}`,
  itemType: KIND.wildShard,
  compoundCostNum,
  wayNum: [PATROL],
  sort: 600 + quality,
  instruction: ['谁都像一点。凑够了，就真来一位。', 'Looks a little like everybody. Enough of them and somebody comes.'] as const,
}));
const rows = [...things, ...standIns, ...wildShards];

const item = table(
  'item',
  {
    ID: 'int',
    name: 'text',
    code: 'string',
    previewShowIcon: 'intarray',
    previewShowCount: 'intarray',
    quality: 'int',
    frameType: 'int',
    instruction: 'text',
    buttonType: 'int',
    quickUse: 'int',
    wayNum: 'intarray',
    reward: 'intarray',
    desc: 'text',
    itemType: 'int',
    rewardChoosable: 'int',
    rewardByChance: 'int',
    compoundCostNum: 'int',
    itemType2: 'int',
    sort: 'int',
    stack: 'int',
    buttonDesc: 'string',
    openItem: 'int',
    needLevel: 'int',
    needVIP: 'int',
    firstReward: 'intarray',
    interfereNum: 'int',
    interfereReward: 'intarray',
    effect: 'int',
    news: 'int',
    folder: 'string',
    isHide: 'int',
    code1: 'string',
    icon: 'string',
    fragmentWayNum: 'int',
    obtainWay: 'int',
  },
  rows,
);
export default item;
declare module '../schema' {
  interface Tables {
    item: typeof item;
  }
}
