// How strong robots are, by their level.
import { foeTable } from '../world/road';
import { robotStrength } from '../world/robots';

const monster08 = foeTable('monster08', robotStrength);
export default monster08;
declare module '../schema' {
  interface Tables {
    monster08: typeof monster08;
  }
}
