// Named openers of the Homestead's pop-ups.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { territorybuytip } from './territorybuytip';
import type { territoryproducetip } from './territoryproducetip';

const tips = openers({
  showTerritoryProduceTip: opens<territoryproducetip>('prefab/territory/territoryproducetip'),
  // Written as a method because it needs `this` to be the tipsmanager on which it is called.
  showTerritorybuytip(price: number, buildID: number, buy: () => void): void {
    this.showTip<territorybuytip>('prefab/territory/territorybuytip', { price, buildID, buy });
  },
});
/**
 * Merges the openers into the type of tipsmanager, so that callers can use them by name; this part
 * exists only for the type checker.
 */
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
