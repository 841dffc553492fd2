// The foes of the Lamp Tower.
import { foeTable } from '../world/road';
import { towerFoes } from '../world/towers';

const monster02 = foeTable('monster02', towerFoes(1));
export default monster02;
declare module '../schema' {
  interface Tables {
    monster02: typeof monster02;
  }
}
