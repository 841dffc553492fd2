// Whether the player has what something costs.
import { audiomanager } from '../../foundation/audiomanager';
import { type costentry, countOf, type TextName, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { obtain } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';

export const isCovered = ({ itemId, need }: costentry): boolean => countOf(itemId) >= need;
/** There is a next step, and everything for it. */
export const canPay = (price: readonly costentry[] | null): boolean => !!price?.every(isCovered);

/** Says that the player has too little of something, in other words if there are any, and shows where to get more. */
export function tellShort(itemID: number, words?: TextName): void {
  if (words) tipsmanager.instance.refuse(text(words));
  else audiomanager.instance.playUIWarningEffect();
  obtain.showObtainTip(itemID, !words);
}

/** The same, but offers to top up when it is Ingots that are short. */
export function offerMore(itemID: number, words?: TextName): void {
  if (itemID !== D.ITEM_DIAMOND) {
    tellShort(itemID, words);
    return;
  }
  audiomanager.instance.playUIWarningEffect();
  tipsmanager.instance.offerTopUp();
}

/** Whether the player has all of it. If not, he is told about the first thing that is short. Ask it before every request that costs something. */
export function checkPrice(price: readonly costentry[]): boolean {
  const short = price.find(cost => !isCovered(cost));
  if (short) tellShort(short.itemId);
  return !short;
}
export const checkIngots = (price: number): boolean => checkPrice([{ itemId: D.ITEM_DIAMOND, need: price }]);
