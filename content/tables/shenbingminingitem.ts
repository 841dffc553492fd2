// What digging brings up, and what it sells for.
import { constants, MINING_ITEM_TYPE } from '../../src/rules/constants';
import { table } from '../schema';
import { FINDS, MINE, ORES, RUBBISH } from '../world/mine';
import { iconCode } from '../world/words';

/**
 * Brings three lists to one shape, so that the table below can treat them alike. Rubbish is given
 * quality 1, while finds and ores bring their own. The first two get their picture from their
 * icon; an ore gets it from its quality, as in item_ore_3 for quality 3.
 */
const things = [
  ...RUBBISH.map(thing => ({ ...thing, type: MINING_ITEM_TYPE.WASTE, quality: 1, code: iconCode('item', thing.icon) })),
  ...FINDS.map(thing => ({ ...thing, type: MINING_ITEM_TYPE.COLLECTION, code: iconCode('item', thing.icon) })),
  ...ORES.map(ore => ({ ...ore, type: MINING_ITEM_TYPE.ORE, code: `item_ore_${ore.quality}` })),
];

/**
 * Only ores get a spineCode: for other types the spread meets false and adds no cell. Selling pays
 * coins, whatever the type.
 */
const shenbingminingitem = table(
  'shenbingminingitem',
  {
    id: 'int',
    name: 'text',
    quality: 'int',
    spineCode: 'string',
    code: 'string',
    type: 'int',
    desc: 'text',
    getItem1: 'int',
    getItemNum1: 'int',
    wayNum: 'intarray',
  },
  things.map(({ id, name, quality, type, code, about, coins }) => ({
    id,
    name,
    quality,
    type,
    code,
    ...(type === MINING_ITEM_TYPE.ORE && { spineCode: `ore_${quality}` }),
    desc: about,
    getItem1: constants.ITEM_GOLD,
    getItemNum1: coins,
    wayNum: [MINE],
  })),
);
export default shenbingminingitem;
declare module '../schema' {
  interface Tables {
    shenbingminingitem: typeof shenbingminingitem;
  }
}
