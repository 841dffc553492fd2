// The guards of the Lost Library.
import { FLOORS } from '../world/library';
import { foeTable } from '../world/road';

/**
 * flatMap unpacks floors, then teams, into a new array, so the in-place sort leaves FLOORS
 * untouched.
 */
const monster10 = foeTable(
  'monster10',
  FLOORS.flatMap(({ teams }) => teams.flat()).sort((a, b) => a.id - b.id),
);
export default monster10;
declare module '../schema' {
  interface Tables {
    monster10: typeof monster10;
  }
}
