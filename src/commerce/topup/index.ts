// The top-up view with its pages. Purchases themselves begin at queryOrderID of playerdata and end in Topup.ts.
import { type Added, activitymamanager, addToStore } from '../../activities/activitymamanager';
import { player } from '../../foundation/ports';
import { registerSystem } from '../../main/system/systemmanager';
import { EVENT } from '../../rules/events';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { hasGift, hasPack } from '../prestige/gifts';

const PAGE = { PRESTIGE: 2, DAILY_PACKS: 3 };

const redpoints = addToStore({
  /** Whether a page of the top-up view (from 1) has a red point; without `page`, whether any has. */
  isRechargePrize(page?: number): boolean {
    if (page === undefined) return Object.values(PAGE).some(each => this.isRechargePrize(each));
    if (page === PAGE.PRESTIGE) return Array.from({ length: player.getMyVipLevel() + 1 }).some((_, level) => hasGift(level) || hasPack(level));
    const packs = this.controls.findLast(({ indexType }) => indexType === SYS_VIEW_ENUM.RECHARGE);
    return page === PAGE.DAILY_PACKS && !!packs && this.isActivityPrizeByActID(EVENT.DAILY_PACKS, packs.activity);
  },
});
declare module '../../activities/activitymamanager' {
  interface activitymamanager extends Added<typeof redpoints> {}
}

export function install(): void {
  registerSystem(SYS_VIEW_ENUM.RECHARGE, { isRedPoint: params => activitymamanager.instance.isRechargePrize(params?.page) });
}
