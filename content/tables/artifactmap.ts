// The wings of the Lost Library.
import { table } from '../schema';
import { WINGS } from '../world/library';

/**
 * The id is the wing's position in WINGS plus one, so inserting a wing in the middle renumbers
 * those after it. openDesc puts into words what weekday holds as numbers.
 */
const artifactmap = table(
  'artifactmap',
  {
    id: 'int',
    name: 'text',
    weekday: 'intarray',
    openDesc: 'text',
    pos: 'intarray',
    desc: 'text',
  },
  WINGS.map(({ name, weekday, days, pos, about }, i) => ({ id: i + 1, name, weekday, openDesc: days, pos, desc: about })),
);
export default artifactmap;
declare module '../schema' {
  interface Tables {
    artifactmap: typeof artifactmap;
  }
}
