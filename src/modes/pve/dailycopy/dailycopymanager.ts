import type { DailyCopyRecord } from '../../../../content/protocol/DailyCopy';
import { vipmanager } from '../../../commerce/prestige/vipmanager';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb, type RowOf, rowsOf } from '../../../foundation/clientdb';
import { player } from '../../../foundation/ports';
import { privileges } from '../../../main/ports';
import { drillTries, FREE_DRILLS } from '../../../rules/challenges';
import { COST_COUNT_TYPE } from '../../../rules/constants';
import { PRIVILEGE } from '../../../rules/privileges';

export type DrillRow = RowOf<'dailymap'>;
export type TierRow = RowOf<'dailymapdata'>;

/** The Daily Drills: what is used, bought and cleared. */
export class dailycopymanager extends basemanager {
  static get instance(): dailycopymanager {
    return single(dailycopymanager);
  }

  private _dailyCopyData: Partial<DailyCopyRecord> = {};

  setSvrDailyMapData(record: DailyCopyRecord): void {
    this._dailyCopyData = record;
  }
  updateSvrDailyMapData(fields: Partial<DailyCopyRecord>): void {
    Object.assign(this._dailyCopyData, fields);
  }

  getDailyMap = (): DrillRow[] => rowsOf('dailymap');
  getConfigInfoByGroupId = (drill: number): TierRow[] => rowsOf('dailymapdata').filter(({ groupId }) => groupId === drill);

  /** The highest tier that is cleared and the one after it; either may be missing. */
  getTiers(drill: number): { cleared?: TierRow; next?: TierRow } {
    const tiers = this.getConfigInfoByGroupId(drill);
    const highest = tiers.findLastIndex(({ id }) => this._dailyCopyData.record?.[drill]?.includes(id));
    return { cleared: tiers[highest], next: tiers[highest + 1] };
  }

  /** Whether a tier that the player can fight or sweep now pays this. */
  brings = (item: number): boolean =>
    this.getDailyMap()
      .flatMap(({ id }) => Object.values(this.getTiers(id)))
      .some(tier => tier && tier.needLevel <= player.getLevel() && tier.rewardId.includes(item));

  /** Today's tries, and the Ingots that the next one costs. */
  getTries(drill: number): { left: number; total: number; price: number } {
    const { dc_record, buy_times } = this._dailyCopyData;
    const free = FREE_DRILLS + privileges.sum(PRIVILEGE.DRILL_TRIES);
    const { left, total, isFree, nextPurchase } = drillTries({
      free,
      buyable: vipmanager.instance.getCountByType('dailyMapBuyTimes'),
      used: dc_record?.[drill] ?? 0,
      bought: buy_times?.[drill] ?? 0,
    });
    return { left, total, price: isFree ? 0 : clientdb.instance.getCostCountByTypeAndTime(COST_COUNT_TYPE.DAILY_COPY, nextPurchase) };
  }

  /** Whether the player's level has opened this drill and he hasn't tried it today. */
  isChallenge = (drill: number): boolean =>
    !this._dailyCopyData.dc_record?.[drill] && this.getConfigInfoByGroupId(drill).some(({ needLevel }) => needLevel <= player.getLevel());
  isRedPoint = (): boolean => this.getDailyMap().some(({ id }) => this.isChallenge(id));
}
