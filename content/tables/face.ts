// Faces that a player can wear: those of the heroes whom he has met.
import { table } from '../schema';
import { heroes } from '../world/heroes';

const OPEN = 0;
const BY_HERO = 3;
/** The faces of the three first heroes are unlocked from the start. */
const rows = heroes.map(({ id }, i) => ({ ID: i + 1, face: `pet_${id}`, ...(i < 3 ? { unlockType: OPEN } : { unlockType: BY_HERO, unlockNum: id }) }));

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
