// The foes of the Trials.
import { foeTable } from '../world/road';
import { trialFoes } from '../world/trials';

/**
 * Rows come straight from trialFoes; to change a foe, change it in world/trials.
 */
const monster07 = foeTable('monster07', trialFoes);
export default monster07;
declare module '../schema' {
  interface Tables {
    monster07: typeof monster07;
  }
}
