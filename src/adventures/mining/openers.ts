// Named openers of the mine's pop-ups.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { tip_mining_resultinfo } from './digging/tip_mining_resultinfo';
import type { tip_mining_smelterinfo } from './smelting/tip_mining_smelterinfo';

const tips = openers({
  showMiningResultInfo: opens<tip_mining_resultinfo>('prefab/mining/tip_mining_resultinfo'),
  showSmelterInfo: opens<tip_mining_smelterinfo>('prefab/mining/tip_mining_smelterinfo'),
});
/**
 * Adds the openers to the tipsmanager type by declaration merging. The interface is derived from
 * tips, so a key added above becomes callable there without a second edit.
 */
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
