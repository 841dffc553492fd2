import { audiomanager } from '../../foundation/audiomanager';
import { type costentry, countOf } from '../../foundation/clientdb';
import { obtain } from '../../foundation/ports';

/** Whether the player has all of it. If not, he is shown where to get the first thing that is short. */
export function checkPrice(price: readonly costentry[]): boolean {
  const short = price.find(({ itemId, need }) => countOf(itemId) < need);
  if (!short) return true;
  audiomanager.instance.playUIWarningEffect();
  obtain.showObtainTip(short.itemId, true);
  return false;
}
