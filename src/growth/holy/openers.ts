// Named openers of the pop-ups about Chi.
import { type Openers, openers } from '../../foundation/tipsmanager';
import type { petdata } from '../../heroes/petdata';
import type { holydata } from './holydata';
import type { holyinfotip } from './holyinfotip';
import type { selectholyview } from './selectholyview';

/**
 * Written as methods because they call showTip on this; arrow functions here would not have the
 * manager as this.
 */
const tips = openers({
  // The keys are those that holyinfotip's receive takes apart, so rename them in both places.
  showHolyInfoTip(petData: petdata, holyData: holydata): void {
    this.showTip<holyinfotip>('prefab/holy/holyinfotip', { petData, holyData });
  },
  /** info: the hero already wears a Chi. */
  showSelectHolyView(petID: number, holyType: number, info = false): void {
    this.showTip<selectholyview>('prefab/holy/selectholyview', { petID, holyType, info });
  },
});
/**
 * Adds the openers to the manager's type; without this, calls such as
 * tipsmanager.instance.showHolyInfoTip would not compile.
 */
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
