/*
 * Fills one row of the letter list and opens the letter in a pop-up when touched. setData stores
 * the letter and the claim callback, which the touch handler and the timer read later, so both
 * follow whatever letter the row holds at that moment.
 */
import { Button, type Label, type Node, type Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { c_icon } from '../../widgets/icons/c_icon';
import { showDrop } from '../../widgets/icons/rewardcell';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import type { letter } from './letter';

/** A letter in the list; a touch opens it. */
export class awardcentercell extends basecomponent {
  text_title!: Part<Label>;
  tag_gifts!: Part<Node>;
  tag_news!: Part<Node>;
  text_time!: Part<Label>;
  text_error!: Part<Label>;
  node_taken!: Part<Node>;
  lv_gifts!: Part<hvlistview>;

  private letter: letter | null = null;
  private take: ((id: number) => void) | null = null;

  override onLoad(): void {
    super.onLoad();
    this.node
      .get(Button)!
      .onClick(() => tipsmanager.instance.showTip('prefab/awardcenter/awardcenterinfotip', { data: this.letter, handlerTakeAward: this.take }));
    this.eachSecond(() => this.showAge()); // not the whole list: one that is drawn anew stops rolling
  }

  setData(letter: letter, take: (id: number) => void): void {
    this.letter = letter;
    this.take = take;
    this.text_title.text = letter.title;
    this.tag_gifts.active = letter.gifts.length > 0;
    // The tag follows the words but stops at the label's edge: in a label 330 wide, a title of 200
    // puts it 205 from the start, one of 400 puts it at 335.
    this.tag_gifts.x = this.text_title.node.x + Math.min(this.text_title.textWidth, this.text_title.node.width) + 5;
    this.tag_news.active = letter.isNews;
    this.showAge();
    this.node_taken.active = letter.isTaken;
    // The empty string matters, as it clears the message of a letter shown here before.
    this.text_error.text = letter.unknown ? text('labelled', text('cannotShow').trim(), letter.unknown) : '';
    this.lv_gifts.show(letter.gifts, c_icon, (icon, gift) => {
      showDrop(icon, gift);
      // Both branches are needed, or an icon used again would keep the grey of a claimed letter.
      if (letter.isTaken) icon.gray();
      else icon.ungray();
    });
  }

  private showAge(): void {
    // The timer can fire before setData has run, when there is no letter yet.
    if (this.letter) this.text_time.text = this.letter.isTaken ? '' : this.letter.age;
  }
}
