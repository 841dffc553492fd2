// The foes of the Flame Tower.
import { foeTable } from '../world/road';
import { towerFoes } from '../world/towers';

const monster04 = foeTable('monster04', towerFoes(3));
export default monster04;
declare module '../schema' {
  interface Tables {
    monster04: typeof monster04;
  }
}
