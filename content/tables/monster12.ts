// The foes of the Patrol.
import { patrolFoes } from '../world/patrol';
import { foeTable } from '../world/road';

const monster12 = foeTable('monster12', patrolFoes);
export default monster12;
/**
 * Merges this table's type into Tables; it exists for the compiler and emits nothing.
 */
declare module '../schema' {
  interface Tables {
    monster12: typeof monster12;
  }
}
