// The shards of each treasure.
import { table } from '../schema';
import { TREASURE_DRAW, TREASURE_QUALITY, TREASURES } from '../world/treasures';
import { iconCode } from '../world/words';

/**
 * The ID is the shardID that the treasure table keeps as chipId, which ties the two together. The
 * fifty in the description is plain text and has to follow compoundNum there. The icon is the one
 * of the treasure itself.
 */
const treasurechip = table(
  'treasurechip',
  {
    ID: 'int',
    obtainWay: 'intarray',
    name: 'text',
    desc: 'text',
    code: 'string',
    quality: 'int',
  },
  TREASURES.map(({ shardID, thing: [icon, zh, en] }) => ({
    ID: shardID,
    obtainWay: [TREASURE_DRAW],
    name: [`${zh}碎片`, `${en} Shard`] as const,
    desc: ['集满50片可激活这件法宝，多的用来升星。', 'Fifty of them activate this Treasure. More of them bring it stars.'] as const,
    code: iconCode('fabao', icon),
    quality: TREASURE_QUALITY,
  })),
);
export default treasurechip;
declare module '../schema' {
  interface Tables {
    treasurechip: typeof treasurechip;
  }
}
