// Pages with one gift for something that is done on the channel's platform.
import type { Part } from '../../engine';
import { type TextName, text } from '../../foundation/clientdb';
import { commondefine } from '../../foundation/commondefine';
import { UI_EVT } from '../../foundation/eventdef';
import type { EventName } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { sdkmanager } from '../../net/sdkmanager';
import { goodsOf } from '../../rules/eventgoods';
import { claimState } from '../pieces/claimrow';
import { eventpage } from '../pieces/eventpage';
import type { giftsheet } from '../pieces/giftsheet';

abstract class platformpage<P> extends eventpage<P> {
  sheet!: Part<giftsheet>;

  override onLoad(): void {
    super.onLoad();
    commondefine.IS_SHARE_VIEW = true;
  }

  protected get goods() {
    return goodsOf(this.event.cases.at(-1) ?? {});
  }
}

/** Base of the pages with a one-time gift for making a shortcut to the game. */
abstract class shortcutpage extends platformpage<{ count: number; get_flag: number }> {
  /** The event by which the channel reports that the shortcut is made. */
  protected abstract readonly made: EventName;
  protected abstract readonly words: TextName;
  protected abstract readonly wayWords: TextName;
  protected abstract make(): void;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(this.made, () => Server.ActivityDaily.h5Collector(this.event.id));
  }

  updateView(): void {
    const {
      id,
      progress: { count = 0, get_flag = 0 },
    } = this.event;
    this.sheet.show({
      words: text(this.words),
      goods: this.goods,
      note: text('addItOnce'),
      state: claimState(get_flag > 0, count > 0),
      claim: () => Server.ActivityDaily.h5CollectorReward(id),
      wayWords: text(this.wayWords),
      way: () => this.make(),
    });
  }
}

/** Remember Us, the gift for adding the game to the favourites. */
export class activity602 extends shortcutpage {
  protected readonly made = UI_EVT.UI_ADDFAVORITE_CALLBACK;
  protected readonly words = 'addGameToFavourites';
  protected readonly wayWords = 'favourite';
  protected make(): void {
    tipsmanager.instance.showShartTips();
  }
}

/** Door Lamp, the gift for a shortcut on the desktop. */
export class activity603 extends shortcutpage {
  protected readonly made = UI_EVT.UI_ADDDESK_CALLBACK;
  protected readonly words = 'putGameOnHomeScreen';
  protected readonly wayWords = 'addShortcut';
  protected make(): void {
    sdkmanager.instance.collectGame(1);
  }
}

/** Tea House, the daily gift for visiting the game circle. The platform lays a button of its own over ours. */
export class activity605 extends platformpage<{ dailyRewardCount: number }> {
  override onEnable(): void {
    super.onEnable();
    sdkmanager.instance.showGameClub(this.sheet.btn_way.node);
  }
  override onDisable(): void {
    super.onDisable();
    sdkmanager.instance.hideGameClub();
  }

  updateView(): void {
    const { id, progress } = this.event;
    this.sheet.show({
      words: text('gameCircleReward'),
      goods: this.goods,
      note: text('visitGameCircle'),
      state: claimState(!!progress.dailyRewardCount, false),
      wayWords: text('gameCircle'),
      way: () => askForGoods(this, () => Server.ActivityDaily.gameCircles(id)),
    });
  }
}
