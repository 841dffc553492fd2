// Gifts for logging in: the daily check-in, and the first seven login days.
import { server } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { EVENT } from '../../rules/events';
import { SIGN_CYCLE, signState } from '../../rules/gifts';
import type { activitydata } from '../activitydata';
import { registerActivity } from '../types';

/** Values of a check-in row's column Display. */
const SHOWN = { ALWAYS: 1, AFTER_FIRST_CYCLE: 3 };

/**
 * Ties each event to the pop-up it opens and to the test for a waiting gift. The two opening
 * methods are those that openers.ts adds to tipsmanager.
 */
export function install(): void {
  registerActivity(EVENT.CHECK_IN, { open: record => tipsmanager.instance.showDailySignTip(record), isPrize: canSign });
  registerActivity(EVENT.HOUSEWARMING, { open: record => tipsmanager.instance.showSevenLoginTip(record), isPrize: hasLoginGift });
}

function canSign({
  cases,
  hasProgress,
  progress,
}: activitydata<{ checkNormal: number; normalTime: number }, { Display: number; number_days: number }>): boolean {
  // The count runs on past a cycle, so the remainder picks the row: with a cycle of 30, 29
  // check-ins lead to day 30, and 30 lead back to day 1. From then on the rows marked
  // AFTER_FIRST_CYCLE count too.
  const { checkNormal = 0 } = progress;
  const { isOpen } = signState(progress, server.getNowServerTime());
  const counts = (display: number) => display === SHOWN.ALWAYS || (display === SHOWN.AFTER_FIRST_CYCLE && checkNormal >= SIGN_CYCLE);
  return hasProgress && isOpen && cases.some(row => counts(row.Display) && row.number_days === (checkNormal % SIGN_CYCLE) + 1);
}

/**
 * Compares gifts taken with days reached, at most 7: day 3 with 2 taken is true, day 9 with 7
 * taken is false.
 */
const hasLoginGift = ({ progress: { day = 0, take = {} } }: activitydata<{ day: number; take: object }>) => Object.keys(take).length < Math.min(day, 7);
