// The foes of the Tide Tower.
import { foeTable } from '../world/road';
import { towerFoes } from '../world/towers';

const monster05 = foeTable('monster05', towerFoes(4));
export default monster05;
declare module '../schema' {
  interface Tables {
    monster05: typeof monster05;
  }
}
