import { type Label, type Node, type Part, type ProgressBar, platform, type Sprite, type Touch } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { countOf, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { waitsForServer } from '../../net/waiting';
import type { c_icon } from '../../widgets/icons/c_icon';
import { tellShort } from '../../widgets/obtain/paying';
import type { DonationItem } from './donationevent';
import type { DonationCell, donationpage } from './donationpage';

/** Seconds until a held finger adds its second item. */
const FIRST_PAUSE = 0.5;
/** Seconds until a held finger adds each further item. */
const NEXT_PAUSE = 0.05;
/** A held finger stops counting when it is further than this from where it came down. */
const SLACK = 20;
/** After `taps` taps within `within` milliseconds the player is told that he may hold the button. */
const HINT = { taps: 3, within: 2000 };

/** An item for the road. A tap gives one, a held finger counts up to the item's goal; they are sent together when it lifts. */
export class activitycell118 extends basecomponent implements DonationCell {
  text_name!: Part<Label>;
  icon!: Part<c_icon>;
  text_step!: Part<Label>;
  bar_goal!: Part<ProgressBar>;
  text_goal!: Part<Label>;
  img_reward!: Part<Sprite>;
  node_click!: Part<Node>;

  private page!: donationpage;
  private gift!: DonationItem;
  private hold?: { count: number; pause: number; isAway: boolean };
  /** The last items that were given, and how many there had been before. */
  private sent = { count: 0, before: 0 };
  private taps: number[] = [];

  override onLoad(): void {
    super.onLoad();
    this.node_click.on('touchstart', () => this.press());
    this.node_click.on('touchmove', ({ x, y, startX, startY }: Touch) => {
      if (this.hold) this.hold.isAway = Math.max(Math.abs(x - startX), Math.abs(y - startY)) > SLACK;
    });
    this.node_click.on('touchend', () => this.send());
    this.node_click.on('touchcancel', () => this.drop());
  }
  override onDisable(): void {
    this.hold = undefined;
  }

  override update(dt: number): void {
    const { hold } = this;
    if (!hold || hold.isAway) return;
    hold.pause -= dt;
    if (hold.pause > 0) return;
    hold.pause = NEXT_PAUSE;
    this.taps = [];
    if (hold.count >= this.most) this.send();
    else {
      hold.count++;
      this.updateView();
    }
  }

  setDelegate(page: donationpage): void {
    this.page = page;
  }
  setData(gift: DonationItem): void {
    this.gift = gift;
    this.updateView();
  }

  private get most(): number {
    return Math.min(countOf(this.gift.item), this.gift.goal - this.gift.given);
  }

  /** Items that count already, though the server doesn't know of them yet: the held finger's, and those on their way. */
  private get ahead(): number {
    const { count, before } = this.sent;
    return this.hold?.count ?? (waitsForServer(this) && before === this.gift.given ? count : 0);
  }

  private updateView(): void {
    const { item, step, goal, given, reward } = this.gift;
    const count = this.ahead;
    const shownGoal = goal || 100;
    this.text_name.text = this.icon.setItemId(item)?.getBase()?.name ?? '';
    this.icon.setCount(countOf(item) - count);
    if (countOf(item)) this.icon.ungray();
    else this.icon.gray();
    this.text_step.text = text('progressForEach', step);
    this.img_reward.path = uihelper.instance.getIconResByID(reward);
    this.bar_goal.progress = (given + count) / shownGoal;
    this.text_goal.text = `${given + count}/${shownGoal}`;
  }

  private press(): void {
    if (!countOf(this.gift.item)) {
      tellShort(this.gift.item);
      return;
    }
    this.countTap();
    if (waitsForServer(this) || this.most < 1) return;
    this.hold = { count: 1, pause: FIRST_PAUSE, isAway: false };
    this.updateView();
  }

  private countTap(): void {
    const now = platform.now();
    this.taps = [...this.taps.filter(time => now - time <= HINT.within), now];
    if (this.taps.length < HINT.taps) return;
    this.taps = [];
    tipsmanager.instance.flyMsg(text('holdToGiveMore'));
  }

  /** Donates the counted items; the count stays on screen until the server has answered. */
  private send(): void {
    if (!this.hold) return;
    const { count } = this.hold;
    if (this.page.useItem(this, this.gift, count)) this.sent = { count, before: this.gift.given };
    this.drop();
  }
  private drop(): void {
    this.hold = undefined;
    this.updateView();
  }
}
