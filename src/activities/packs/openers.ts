// The pop-ups of packs.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { eventtip } from '../pieces/eventpage';
import { activityLayout } from '../types';
import type { supersalechoosetip } from './choosers';

/**
 * Each key becomes a method of tipsmanager that opens the layout named beside it; the type
 * argument ties the opener to the class of that pop-up.
 */
const tips = openers({
  showPetGiftTip: opens<eventtip>(activityLayout('petgiftip')),
  showDiscountsGiftTip: opens<eventtip>(activityLayout('discountsgifttip')),
  showActivitySuperSaleChooseTip: opens<supersalechoosetip>(activityLayout('supersalechoosetip')),
});
/**
 * Merges the openers into the manager's type, so a new entry in tips can be called on tipsmanager
 * without being declared again. This adds types only, no code.
 */
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
