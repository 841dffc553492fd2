// Named openers of the pop-ups about gear.
import { type Openers, openers } from '../foundation/tipsmanager';
import type { equipmastertip } from './equipment/equipmastertip';
import type { equiponebuytip } from './equipment/equiponebuytip';
import type { shopgoods } from './ports';

const tips = openers({
  /** The masteries of a place of the team; page 1 Enhance, 2 Refine, 3 Star. */
  showEquipMasterTip(pos: number, page: number): void {
    this.showTip<equipmastertip>('prefab/tips/equipmastertip', { pos, page });
  },
  /** Buys everything of a list at once; needNum: how many. */
  showEquipOneBuyTip(shopType: number, currency: readonly (shopgoods & { needNum: number })[]): void {
    this.showTip<equiponebuytip>('prefab/equip/equiponebuytip', { shopType, currency });
  },
});
declare module '../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
