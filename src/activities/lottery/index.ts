// The token lottery: draws bring points, points open boxes and decide a rank.
import { countOf } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { registerDraw } from '../../recruit/summon/drawkinds';
import { EVENT } from '../../rules/events';
import { drawPrice, EVENT_DRAW } from '../fair/drawprice';
import { canOpen } from '../fair/scorerows';
import { registerActivity } from '../types';
import { type LotteryEvent, lotteryBoxes } from './lotteryevent';

/**
 * The red point waits for enough tokens for this many draws, not for a single one.
 */
const TEN_DRAWS = 10;

export function install(): void {
  registerActivity(EVENT.LUCKY_DIP, { open: record => tipsmanager.instance.showTokenLotteryTip(record), isPrize: canDrawTenOrOpen });
  registerDraw(EVENT_DRAW.LOTTERY, { price: drawPrice, again: 'requestDraw' });
}

/**
 * A score of 0 or a missing token setting gives no red point, even with 12 tokens in hand. With a
 * score, either 10 tokens or one box that can be opened is enough: 4 tokens and such a box give
 * true.
 */
function canDrawTenOrOpen(event: LotteryEvent): boolean {
  const item = event.setting('draw_item_id');
  return !!event.progress.score && !!item && (countOf(item) >= TEN_DRAWS || lotteryBoxes(event).some(canOpen));
}
