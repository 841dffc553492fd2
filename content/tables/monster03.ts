// The foes of the Pine Tower.
import { foeTable } from '../world/road';
import { towerFoes } from '../world/towers';

const monster03 = foeTable('monster03', towerFoes(2));
export default monster03;
declare module '../schema' {
  interface Tables {
    monster03: typeof monster03;
  }
}
