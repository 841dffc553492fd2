// Faces that a player can wear: those of the heroes whom he has met.
import { UNLOCKED_BY } from '../../src/rules/looks';
import { table } from '../schema';
import { heroes } from '../world/heroes';

/** The faces of the three first heroes are unlocked from the start. */
const rows = heroes.map(({ id }, i) => ({
  ID: i + 1,
  face: `pet_${id}`,
  ...(i < 3 ? { unlockType: UNLOCKED_BY.NOTHING } : { unlockType: UNLOCKED_BY.HERO, unlockNum: id }),
}));

const face = table(
  'face',
  {
    ID: 'int',
    face: 'string',
    unlockType: 'int',
    unlockNum: 'int',
  },
  rows,
);
export default face;
declare module '../schema' {
  interface Tables {
    face: typeof face;
  }
}
