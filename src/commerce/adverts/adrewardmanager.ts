import type { AdProgress, AdUse } from '../../../content/protocol/AdReward';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, rowsOf, text } from '../../foundation/clientdb';
import { GAME_AD_DEF as E } from '../../foundation/eventdef';
import { player } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { PRIVILEGE_PACK_ID } from '../../rules/constants';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { privilegemanager } from '../privileges/privilegemanager';

/** Today's uses of the adverts, and the one call that claims one. */
export class adrewardmanager extends basemanager {
  static get instance(): adrewardmanager {
    return single(adrewardmanager);
  }

  /** The event that is emitted after a claim, for each advert from 1 on. */
  readonly AD_TYPE = [
    E.AD_SPEED_RECRUIT_UPGRADE,
    E.AD_REWARD,
    E.AD_GOLDMINE,
    E.AD_DAILYSIGN,
    E.AD_ARENA,
    E.AD_BREAKBATTLE,
    E.AD_ONLINEBATTLE,
    E.AD_DAILYCOPY,
    E.AD_ARTIFACTCOPY_SPEED,
    E.AD_WORLDBOSS_TIME,
    E.AD_ZHENFACOPY_SWEEP,
    E.AD_TRIALROAD_SWEEP,
    E.AD_TOWER_SWEEP,
    E.AD_GUILDBOSS_TIME,
    E.AD_TERRITORY_SPEED,
    E.AD_HOLY_COMPOSE,
    E.AD_HOLY_CALL_TIME,
    E.AD_TREASURE_CALL_TIME,
    E.AD_VIEW_TIMES,
    E.AD_VIEW_TIMES,
    E.AD_VIEW_TIMES,
    E.AD_BOUNTY_REFRESH,
    E.AD_DIG_TIME,
    E.AD_DIG_ADD_SPEED,
    E.AD_DIG_ITEM,
    E.AD_EXPEDITION,
    E.AD_DANTIAN_SPEED,
  ];

  private uses: readonly AdUse[] = [];
  private progress: AdProgress = { list: [], adTimes: 0 };

  setAdRewardData(uses: readonly AdUse[]): void {
    this.uses = uses;
  }
  /** Today's uses of one advert, or of all. */
  getAdRewardData(): readonly AdUse[];
  getAdRewardData(adID: number): AdUse | undefined;
  getAdRewardData(adID?: number) {
    return adID ? this.uses.find(({ id }) => id === adID) : this.uses;
  }
  getAdRewardCfg = (adID: number) => clientdb.instance.getBaseVoById_not_Clone('adreward', adID);

  /** Claims an advert's reward for a Patron; everybody else is shown how to become one. target: the floor, map or building that it is used on. */
  queryAdreward(adID: number, target?: number): void {
    if (privilegemanager.instance.getPrivilegeIsActive(PRIVILEGE_PACK_ID.NORMAL)) {
      Server.AdReward.useAdRewardById(adID, JSON.stringify({ param1: target, roleID: player.getRoleID() }));
      return;
    }
    tipsmanager.instance.flyMsg(text('needsPatronPrivilege'));
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PRIVILEGE, { index: PRIVILEGE_PACK_ID.NORMAL });
  }

  // ---- the hall: three gifts of its own, boxes for many uses, and the places that offer more ----

  setAdTimesRewardDB(progress: AdProgress): void {
    this.progress = progress;
  }
  getAdTimesRewardDB = (): AdProgress => this.progress;
  getAdTimesRewardCfg = () => rowsOf('adreward').filter(({ judge }) => judge === 1);
  getAdprogressCfg = () => rowsOf('adprogress');
  getAdentranceCfg = () => rowsOf('adentrance').sort((a, b) => a.sort - b.sort);

  isRedPoint(): boolean {
    const { list, adTimes } = this.progress;
    const boxes = this.getAdprogressCfg().slice(0, 3);
    if (boxes.some(({ ID, progress }) => progress <= Number(adTimes) && !list.includes(ID))) return true;
    return this.getAdTimesRewardCfg().some(({ ID, rewardNum }) => (this.getAdRewardData(ID)?.times ?? 0) < rewardNum);
  }
}
