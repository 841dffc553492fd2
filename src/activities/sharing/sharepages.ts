// Pages that pay for sharing the game and for bringing friends: one gift above, a ladder below.
import type { ShareRow } from '../../../content/events/sharing';
import type { Button, Node, Part } from '../../engine';
import { type TextName, text } from '../../foundation/clientdb';
import { UI_EVT } from '../../foundation/eventdef';
import { getOpenDataContextRect } from '../../foundation/nodes';
import { Server } from '../../net/csdefmanager';
import { sdkmanager } from '../../net/sdkmanager';
import { goodsOf } from '../../rules/eventgoods';
import { SHARE_REWARD } from '../../rules/gifts';
import { claimrow, claimState, readyFirst } from '../pieces/claimrow';
import { listpage } from '../pieces/eventpage';
import type { giftsheet } from '../pieces/giftsheet';

/**
 * A ladder row's condParam is measured against totalCount, and totalRewardList holds the ids of
 * the rows already claimed. The readers below give each field they take a default of 0 or an empty
 * list, so a progress without them still draws.
 */
type Progress = Record<'dailyCount' | 'dailyRewardCount' | 'totalCount', number> & { totalRewardList: number[] };

/**
 * Fills the ladder from the event and leaves to a subclass the drawing of the upper gift, the
 * request behind a claim, and the click of btn_share.
 */
abstract class sharepage extends listpage<Progress, ShareRow, { daily_number: number }> {
  sheet!: Part<giftsheet>;
  btn_share!: Part<Button>;

  /** The text of a ladder row. */
  protected abstract readonly words: TextName;
  /**
   * Called only when cases holds a row of type FIRST; without such a row updateView leaves the
   * sheet as it is.
   */
  protected abstract showFirst(row: ShareRow): void;
  protected abstract claim(row: ShareRow): void;

  /**
   * Gives claimState first whether the row's id is among the claimed ones, then whether the total
   * is enough. For a condParam of 5 the second is false at a total of 4 and true from 5 on.
   */
  protected stateOf({ id, condParam }: ShareRow): number {
    const { totalCount = 0, totalRewardList = [] } = this.event.progress;
    return claimState(totalRewardList.includes(id), totalCount >= condParam);
  }

  updateView(): void {
    const {
      cases,
      progress: { totalCount = 0 },
    } = this.event;
    const first = cases.find(row => row.reward_type === SHARE_REWARD.FIRST);
    if (first) this.showFirst(first);
    // The filter makes a new array, so the sort does not reorder the event's own cases.
    const rungs = cases.filter(row => row.reward_type === SHARE_REWARD.TOTAL).sort((a, b) => readyFirst(this.stateOf(a), this.stateOf(b)));
    this.lv_cell.show(rungs, claimrow, (cell, row) => {
      // The shown count stops at the need: a total of 12 on a rung of 10 reads 10 of 10, while
      // stateOf still compares the full total.
      const need = row.condParam;
      cell.show({
        words: text(this.words, need),
        have: Math.min(totalCount, need),
        need,
        goods: goodsOf(row),
        state: this.stateOf(row),
        claim: () => this.claim(row),
      });
    });
  }
}

/** Send Word, which pays for sharing the game. The channel reports when that is done. */
export class activity600 extends sharepage {
  protected readonly words = 'shareTimes';

  override onLoad(): void {
    super.onLoad();
    this.btn_share.onClick(() => sdkmanager.instance.sdkShare());
    // The server hears of a share from the channel's callback, not from the press of the button,
    // so a press alone counts for nothing here.
    this.addEvt(UI_EVT.UI_SHARE_CALLBACK, () => Server.ActivityDaily.h5Share(this.event.id));
  }

  protected showFirst(row: ShareRow): void {
    const {
      id,
      extraByKey,
      progress: { dailyCount = 0, dailyRewardCount = 0 },
    } = this.event;
    // The daily limit stands in the extra row with key 1. Without that row it is 0, and the test
    // dailyRewardCount >= most below then holds from the start.
    const most = extraByKey[1]?.daily_number ?? 0;
    // With a limit of 3, 2 shares and 1 reward today, 1 >= 3 is false and 2 > 1 is true, so a
    // share is still unpaid. After 5 shares the text reads 3 of 3.
    this.sheet.show({
      words: text('sharedToday', Math.min(dailyCount, most), most),
      goods: goodsOf(row),
      note: text('allSharesAddUp'),
      state: claimState(dailyRewardCount >= most, dailyCount > dailyRewardCount),
      // This request names only the event, whereas the claim of a rung also sends the row's id.
      claim: () => Server.ActivityDaily.h5ShareReward(id),
    });
  }
  protected claim(row: ShareRow): void {
    Server.ActivityDaily.h5ShareTotalReward(this.event.id, row.id);
  }
}

/** Bring a Friend, which pays for inviting friends. The platform draws the player's friends into a panel. */
export class activity601 extends sharepage {
  /**
   * Its active flag is also the record of whether the friends panel is open; closeFriends goes by
   * it.
   */
  node_friendInfo!: Part<Node>;
  wxsubcontextview!: Part<Node>;
  btn_refush!: Part<Button>;
  img_close!: Part<Button>;

  protected readonly words = 'inviteFriendsInAll';

  override onLoad(): void {
    super.onLoad();
    this.btn_share.onClick(() => this.invite());
    this.btn_refush.onClick(() => sdkmanager.instance.getFriendList());
    this.img_close.onClick(() => this.closeFriends());
  }
  override onDisable(): void {
    super.onDisable();
    // Leaving the page with the panel open must also clear what the platform has drawn in it.
    this.closeFriends();
  }

  private invite(): void {
    const sdk = sdkmanager.instance;
    // The panel is opened before its place is measured, and the viewport is posted before the
    // friend list is asked for, so the list has a place to be drawn in.
    this.node_friendInfo.active = true;
    sdk.postToFriendList({ fromEngine: true, type: 'engine', event: 'viewport', ...getOpenDataContextRect(this.wxsubcontextview) });
    sdk.shareAPPToFriend({ activityId: this.event.id });
    sdk.getFriendList();
  }
  private closeFriends(): void {
    // Both the close button and onDisable come here, so this test keeps clearview from being
    // posted for a panel that is already closed.
    if (!this.node_friendInfo.active) return;
    this.node_friendInfo.active = false;
    sdkmanager.instance.postToFriendList({ fromEngine: true, type: 'engine', event: 'clearview' });
  }

  /**
   * This gift is judged as a rung is, by the total against its condParam and by its own id among
   * the claimed ones, so it can share claim with the ladder.
   */
  protected showFirst(row: ShareRow): void {
    this.sheet.show({
      words: text('yoursAfterFirstFriend'),
      goods: goodsOf(row),
      note: text('whenFriendCounts'),
      state: this.stateOf(row),
      claim: () => this.claim(row),
    });
  }
  protected claim(row: ShareRow): void {
    Server.ActivityDaily.h5ShareFriendsReward(this.event.id, row.id);
  }
}
