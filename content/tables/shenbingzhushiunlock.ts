// The places for stones in each type of weapon, and the tempering that opens them.
import { table } from '../schema';
import { STONE_TYPES } from '../world/weapons';
import { range } from '../world/words';

const shenbingzhushiunlock = table(
  'shenbingzhushiunlock',
  {
    id: 'int',
    shenbingType: 'int',
    posIndex: 'int',
    needType: 'intarray',
    needQuenchLv: 'int',
    icon: 'string',
  },
  range(4).flatMap(shenbingType =>
    STONE_TYPES.map(({ temper }, i) => ({
      id: 10 * shenbingType + i + 1,
      shenbingType,
      posIndex: i + 1,
      needType: [i + 1],
      needQuenchLv: temper,
      icon: `item_stone_${i + 1}_0`,
    })),
  ),
);
export default shenbingzhushiunlock;
declare module '../schema' {
  interface Tables {
    shenbingzhushiunlock: typeof shenbingzhushiunlock;
  }
}
