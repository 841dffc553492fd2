// The foes of the 1,600 stages.
import { foeTable, stageFoes } from '../world/road';

const monster01 = foeTable('monster01', stageFoes);
export default monster01;
declare module '../schema' {
  interface Tables {
    monster01: typeof monster01;
  }
}
