// Named openers of the towers' pop-ups.
import { type Openers, openers } from '../../../foundation/tipsmanager';
import type { TowerRanks } from './towerranktip';

const tips = openers({
  showTowerRankTip(type: number, ranks: TowerRanks): void {
    // The values stand in the order of towerranktip.setData(type, ranks).
    this.showFilled('prefab/tower/towerranktip', [type, ranks]);
  },
  showTowerRewardTip(type: number): void {
    this.showFilled('prefab/tower/towerrewardtip', [type]);
  },
});
/**
 * Merges the openers into the manager's type, so that tipsmanager.instance.showTowerRankTip()
 * compiles with its arguments checked.
 */
declare module '../../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
