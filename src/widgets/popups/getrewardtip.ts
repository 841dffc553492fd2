// What the player has just received. Everything that grants something shows it here: tipsmanager.instance.showGetRewardTip(data.dropData).
import { type Button, type Label, type Node, type Part, type Sprite, tween } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { adverts, guide } from '../../foundation/ports';
import type { dropentry } from '../../foundation/tipsmanager';
import { ADVERT } from '../../rules/adverts';
import { offerOf } from '../advertbutton';
import type { c_clickcontinue } from '../icons/c_clickcontinue';
import { tellAbout } from '../icons/iconparts';
import { rewardcell, showReward } from '../icons/rewardcell';
import type { hvlistview } from '../lists/hvlistview';
import { fitToList } from './fittolist';

/** Greatest height of the reward list: five rows; more are scrolled. */
const LONGEST = 5 * 140;
/** Room for the line that tells how merging went. */
const MERGED = 40;

export class getrewardtip extends basetip {
  img_rays!: Part<Sprite>;
  panel!: Part<Sprite>;
  node_title!: Part<Node>;
  /** The line that counts successful and failed merges. */
  node_holy!: Part<Node>;
  text_success!: Part<Label>;
  text_fail!: Part<Label>;
  lv_item!: Part<hvlistview>;
  node_continue!: Part<c_clickcontinue>;
  node_ad!: Part<Node>;
  btn_cancel!: Part<Button>;

  private drops: readonly dropentry[] = [];
  /** The player has opened one of them, so he has read all, and may go on from there to the next rewards. */
  private isRead = false;
  private closed?: (() => void) | null;

  override isHideOtherTip = false;

  override onLoad(): void {
    super.onLoad();
    this.btn_cancel.onClick(() => this.close());
    tween(this.img_rays.node).by(24, { angle: -360 }).repeatForever().start();
    // no finger or talk of the tutorial may cover the rewards
    guide.hideGuideNode();
    guide.pause(this.node);
  }

  setData(
    drops: readonly dropentry[],
    closed?: (() => void) | null,
    _taskName?: string | null,
    merged?: { successNum?: number; failNum?: number } | null,
    isDailySign = false,
  ): void {
    this.drops = [...this.unread, ...drops];
    this.closed = closed;
    if (isDailySign && adverts.isOpen()) this.offerAdvert();
    this.lv_item.show(this.drops, rewardcell, (cell, drop, index) => {
      showReward(cell, drop);
      cell.icon.enableIconClick(record => {
        this.isRead = true;
        if (record) tellAbout(record, cell.icon.node);
      });
      cell.appear(0.05 * (index + 1));
    });
    fitToList(this, this.lv_item, { longest: LONGEST });
    if (merged) this.showMerged(merged);
  }

  /**
   * Over a slow line two answers may come at once: this pop-up replaces the first one's, so it shows those rewards, too, unless they are read.
   * What an advert adds stands alone.
   */
  private get unread(): readonly dropentry[] {
    const { name, parent } = this.node;
    const last = parent?.children.findLast(node => node !== this.node && node.name === name && !node.isLeaving)?.get(getrewardtip);
    return last && !last.isRead && !last.node_ad.active ? last.drops : [];
  }

  private showMerged({ successNum = 0, failNum = 0 }: { successNum?: number; failNum?: number }): void {
    this.node_holy.active = true;
    this.text_success.text = `${text('succeededCount')}${successNum}`;
    this.text_fail.text = `${text('failedCount')}${failNum}`;
    this.stretch(MERGED, this.lv_item.node, this.panel.node);
    this.lv_item.node.y -= MERGED / 2;
  }

  /** Shows the advert's buttons; only they close the pop-up then. */
  private offerAdvert(): void {
    this.node_ad.active = true;
    this.node_continue.node.active = false;
    this.setCanTouchMask(false);
  }

  /** The day's only offer to double a gift waits below other rewards until it is taken. */
  override isReplacedBy(): boolean {
    return !this.node_ad.active || !offerOf(ADVERT.CHECK_IN_AGAIN)?.left;
  }

  override hideOver(): void {
    this.closed?.();
  }
}
