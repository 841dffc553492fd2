import type { Button, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { CITY_MSG, NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { countdown } from '../pieces/countdown';
import { offerNews } from './announce';
import { clockWords, timedGifts } from './standing';

/** Seconds after which a new offer opens by itself. */
const SOON = 0.1;

/** The button of the timed gifts on the idle screen, with the time that the oldest has left. */
export class limitgiftentry extends basecomponent {
  btn_limitgift!: Part<Button>;
  text_limittime!: Part<countdown>;

  override onLoad(): void {
    super.onLoad();
    this.btn_limitgift.onClick(() => tipsmanager.instance.showLimitGift());
    this.addEvt([NET_EVT.ACTIVITY_LIMIT_GIFT_REFRESH, CITY_MSG.UPDATE_ACTIVITY_ICON, UI_EVT.ACTIVE_ONHOOK_VIEW], this.tellSoon);
  }
  override onEnable(): void {
    super.onEnable();
    this.tellSoon();
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.updateLimitBtn);
  }

  private updateLimitBtn(): void {
    const [oldest] = timedGifts();
    this.btn_limitgift.node.active = !!oldest;
    if (oldest) this.text_limittime.until(oldest.ends, clockWords, () => this.redraw());
  }

  private tellSoon(): void {
    this.unschedule(this.tell);
    this.scheduleOnce(this.tell, SOON);
  }

  /** Announces a new offer, but only while the idle screen is in front: it stays alive behind other screens. */
  private readonly tell = (): void => {
    if (scenemanager.instance.getCurViewData()?.sysData.sysID === SYS_VIEW_ENUM.ONHOOK) offerNews.tellTimed();
  };
}
