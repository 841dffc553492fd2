import type { Button, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { CITY_MSG, NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import type { countdown } from '../pieces/countdown';
import { offerNews } from './announce';
import { clockWords, timedGifts } from './standing';

/** Seconds after which a new offer opens by itself. */
const SOON = 0.1;

/** The button of the timed gifts on the idle screen, with the time that the oldest has left. */
export class limitgiftentry extends basecomponent {
  btn_limitgift!: Part<Button>;
  text_limittime!: Part<countdown>;

  private isInSight = true;

  override onLoad(): void {
    super.onLoad();
    this.btn_limitgift.onClick(() => tipsmanager.instance.showLimitGift());
    for (const name of [NET_EVT.ACTIVITY_LIMIT_GIFT_REFRESH, CITY_MSG.UPDATE_ACTIVITY_ICON]) this.addEvt(name, this.updateLimitBtn);
    this.addEvt(UI_EVT.ACTIVE_ONHOOK_VIEW, (isActive: boolean) => {
      this.isInSight = isActive;
      this.updateLimitBtn();
    });
  }
  override onEnable(): void {
    super.onEnable();
    this.updateLimitBtn();
  }

  private updateLimitBtn(): void {
    const [oldest] = timedGifts();
    this.btn_limitgift.node.active = !!oldest;
    if (!oldest) return;
    this.text_limittime.until(oldest.ends, clockWords, () => this.updateLimitBtn());
    this.unschedule(offerNews.tellTimed);
    if (this.isInSight) this.scheduleOnce(offerNews.tellTimed, SOON);
  }
}
