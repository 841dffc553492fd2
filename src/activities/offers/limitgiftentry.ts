/*
 * Keeps the button of the timed gifts up to date and passes news of offers on to home. The two
 * jobs are separate: updateLimitBtn draws the button from timedGifts, while tellTimed and tellAll
 * hand functions of offerNews to home.instance.tell. Those functions check for themselves whether
 * there is anything new, so telling too often does no harm.
 */
import type { Button, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { CITY_MSG, NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import { home } from '../../main/home';
import type { countdown } from '../pieces/countdown';
import { offerNews } from './announce';
import { clockWords, timedGifts } from './standing';

/** The button of the timed gifts on the idle screen, with the time that the oldest has left. */
export class limitgiftentry extends basecomponent {
  btn_limitgift!: Part<Button>;
  text_limittime!: Part<countdown>;

  override onLoad(): void {
    super.onLoad();
    this.btn_limitgift.onClick(() => tipsmanager.instance.showLimitGift());
    // These two events concern the timed gifts alone; enabling the screen or an icon update tells
    // of the one-time gifts as well.
    this.addEvt([NET_EVT.ACTIVITY_LIMIT_GIFT_REFRESH, UI_EVT.ACTIVE_ONHOOK_VIEW], this.tellTimed);
    this.addEvt(CITY_MSG.UPDATE_ACTIVITY_ICON, this.tellAll);
  }
  override onEnable(): void {
    super.onEnable();
    this.tellAll();
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.updateLimitBtn);
  }

  private updateLimitBtn(): void {
    const [oldest] = timedGifts();
    this.btn_limitgift.node.active = !!oldest;
    // When the oldest gift runs out, the redraw reads timedGifts again, which drops it; the clock
    // then goes on with the next gift, or the button is hidden.
    if (oldest) this.text_limittime.until(oldest.ends, clockWords, () => this.redraw());
  }

  // new offers open by themselves once the player is home

  private tellTimed(): void {
    home.instance.tell(offerNews.openTimed);
  }
  private tellAll(): void {
    home.instance.tell(offerNews.openOnce);
    this.tellTimed();
  }
}
