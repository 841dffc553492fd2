// The foes of the Daily Drills.
import { drillFoes } from '../world/drills';
import { foeTable } from '../world/road';

const monster06 = foeTable('monster06', drillFoes);
export default monster06;
declare module '../schema' {
  interface Tables {
    monster06: typeof monster06;
  }
}
