// Whether the player has what something costs.
import { audiomanager } from '../../foundation/audiomanager';
import { type costentry, countOf } from '../../foundation/clientdb';
import { obtain } from '../../foundation/ports';

export const isCovered = ({ itemId, need }: costentry): boolean => countOf(itemId) >= need;
/** There is a next step, and everything for it. */
export const canPay = (price: readonly costentry[] | null): boolean => !!price?.every(isCovered);

/** Whether the player has all of it. If not, he is shown where to get the first thing that is short. */
export function checkPrice(price: readonly costentry[]): boolean {
  const short = price.find(cost => !isCovered(cost));
  if (!short) return true;
  audiomanager.instance.playUIWarningEffect();
  obtain.showObtainTip(short.itemId, true);
  return false;
}
