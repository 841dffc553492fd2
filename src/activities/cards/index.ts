// The two month cards: once begun, each pays every day.
import { EVENT } from '../../rules/events';
import { CARD } from '../../rules/monthcards';
import { activitymamanager } from '../activitymamanager';
import { isBeforeToday } from '../pieces/rows';
import { registerActivity } from '../types';

/**
 * Registers both cards alike; they differ only in the page and in the card number that the prize
 * check is bound to.
 */
export function install(): void {
  registerActivity(EVENT.MONTH_CARD, { page: 'monthlycard', isHideFrame: true, isHideTop: true, isPrize: () => hasTodaysPay(CARD.MONTH) });
  registerActivity(EVENT.BIG_CARD, { page: 'supercard', isHideFrame: true, isHideTop: true, isPrize: () => hasTodaysPay(CARD.SUPER) });
}

/**
 * A card with no month record reads as actDay 0, so it offers no prize. Once actDay is above 0,
 * the answer rests on useDay alone, and a missing useDay counts as 0.
 */
function hasTodaysPay(card: number): boolean {
  const { actDay = 0, useDay = 0 } = activitymamanager.instance.getMonthDB()[card] ?? {};
  return actDay > 0 && isBeforeToday(useDay);
}
