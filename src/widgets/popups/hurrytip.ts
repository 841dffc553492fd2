/*
 * Base of the pop-ups that spend items to shorten a wait. A subclass names the item, what one is
 * worth in seconds, how long the wait still lasts and how to spend a number of them. updateView
 * works out how many are of use, choose keeps the player's number within that, and use spends them
 * after looking at the wait once more.
 */
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { countOf, type TextName, text } from '../../foundation/clientdb';
import { formatclock } from '../../foundation/timewords';
import { clamp } from '../../rules/maths';
import type { c_icon } from '../icons/c_icon';
import { checkPrice } from '../obtain/paying';

/** Items that shorten a wait: as many as are of use, unless the player takes fewer. Its layout is hurryParts. */
export abstract class hurrytip extends basetip {
  btn_close!: Part<Button>;
  icon!: Part<c_icon>;
  text_count!: Part<Label>;
  text_time!: Part<Label>;
  btn_less!: Part<Button>;
  btn_more!: Part<Button>;
  btn_max!: Part<Button>;
  btn_ok!: Part<Button>;

  override isHideOtherTip = false;
  /**
   * Read from onLoad on, so a subclass has to have it set by then.
   */
  protected abstract readonly item: number;
  /**
   * Must be above zero, as the remaining wait is divided by it.
   */
  protected abstract readonly secondsEach: number;
  /** The words before the time that is saved. */
  protected readonly saved: TextName = 'timeSaved';
  private count = 0;
  private most = 0;

  protected abstract secondsLeft(): number;
  protected abstract hurry(count: number): void;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_less.onClick(() => this.choose(this.count - 1));
    this.btn_more.onClick(() => this.choose(this.count + 1));
    this.btn_max.onClick(() => this.choose(this.most));
    this.btn_ok.onClick(() => this.use());
    this.icon.setItemId(this.item);
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
  }

  updateView(): void {
    // Has to be read before most changes. Both start at 0, so the first drawing takes as many as
    // are of use. Later a player who had the maximum keeps the maximum, and one who took fewer
    // keeps his number while it still fits.
    const takesAll = this.count === this.most;
    // Rounded up, so that the last item may cover only part of its time: 1000 seconds at 300 each
    // ask for 4, but a player who owns 3 gets 3. A wait that is over gives 0.
    this.most = clamp(Math.ceil(this.secondsLeft() / this.secondsEach), 0, countOf(this.item));
    this.choose(takesAll ? this.most : this.count);
  }

  private choose(count: number): void {
    this.count = clamp(count, 0, this.most);
    this.icon.setCount(this.count);
    this.text_count.text = `${this.count}/${this.most}`;
    this.text_time.text = `${text(this.saved)}  ${formatclock(this.count * this.secondsEach)}`;
  }

  private use(): void {
    // the wait may be over meanwhile
    const isWaiting = this.secondsLeft() > 0;
    // Asks for one item even when the count is 0, which is what a player who owns none has. If the
    // check fails, the pop-up stays open.
    if (isWaiting && !checkPrice([{ itemId: this.item, need: 1 }])) return;
    if (isWaiting && this.count) this.hurry(this.count);
    this.close();
  }
}
