// Packs that are sold for money; some are free.
import { clientdb } from '../../foundation/clientdb';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { EVENT } from '../../rules/events';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { activitydata } from '../activitydata';
import { activitymamanager } from '../activitymamanager';
import { priceOf } from '../pieces/rows';
import { registerActivity } from '../types';

/** The tab of the top-up view that has the daily packs. */
const DAILY_PACKS = 2;

/**
 * Must run after this module has been evaluated, since hasFreePack is a const declared further
 * down. The handlers look up their managers when they are called, not here.
 */
export function install(): void {
  registerActivity(EVENT.DAILY_PACKS, {
    page: 'activity16',
    open: () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.RECHARGE, { index: DAILY_PACKS }),
    // True while the top-up store has no entry for the event, and after that as long as a free
    // pack is still to be had.
    isPrize: (event: Packs) => !activitymamanager.instance.getTopupDB()[event.id] || hasFreePack(event),
  });
  registerActivity([EVENT.WEEKLY_PACKS, EVENT.MINE_PACKS], { page: 'activity16', isPrize: hasFreePack });
  registerActivity(EVENT.PACKED_LUNCH, { page: 'activity27' });
  registerActivity(EVENT.ASK_BY_NAME, { page: 'supersale' });
  registerActivity(EVENT.PICK_FOUR, { page: 'activity37', isHideFrame: true, isHideTop: true, isPrize: hasFreeLot });
  registerActivity(EVENT.A_REGULAR, { open: record => tipsmanager.instance.showPetGiftTip(record) });
}

type Packs = activitydata<object, { giftId: number }>;
/**
 * The strict comparison counts a price of 0 only, so a pack whose price is undefined isn't free.
 * Rows and purchases share their keys: with bought = { 3: 1 }, the pack under key 3 no longer
 * counts.
 */
const hasFreePack = ({ casesByKey, bought }: Packs) =>
  Object.entries(casesByKey).some(([key, { giftId }]) => priceOf(clientdb.instance.getGiftRewardByGiftPack(giftId)?.cost) === 0 && !bought[key]);

function hasFreeLot({ id }: activitydata): boolean {
  const record = activitymamanager.instance.getTopupDB()[id] ?? {};
  // An event without a record and one with an empty record both count as having a free lot;
  // otherwise reward must be exactly 0.
  return !Object.keys(record).length || record.reward === 0;
}
