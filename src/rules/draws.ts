// What the draws of heroes cost. The screen that shows a price and the server that takes it both ask here.
import { constants } from './constants';

export type Draw = 'junior' | 'medium' | 'friend' | 'senior';
type Named = `draw_${Draw}_item_id` | `draw_friend_${'one' | 'ten'}_expend` | `draw_medium_${'' | 'ten_'}diamond_expend`;

/** Cards of the draw's kind; Ingots when there are too few Calling Cards. Either side brings its tunables and what the player has. */
export function drawPrice(draw: Draw, isTen: boolean, setting: (name: Named) => number, countOf: (item: number) => number): { itemId: number; need: number } {
  const cards = { itemId: setting(`draw_${draw}_item_id`), need: isTen ? 10 : 1 };
  if (draw === 'friend') return { ...cards, need: setting(isTen ? 'draw_friend_ten_expend' : 'draw_friend_one_expend') };
  if (draw !== 'medium' || countOf(cards.itemId) >= cards.need) return cards;
  return { itemId: constants.ITEM_DIAMOND, need: setting(isTen ? 'draw_medium_ten_diamond_expend' : 'draw_medium_diamond_expend') };
}
