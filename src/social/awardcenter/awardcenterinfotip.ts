/*
 * Shows one letter, either as a scrolling body or, for news, as a line that runs through a mask.
 * receive fills the parts and keeps a claim callback bound to the letter's id; the button calls it
 * and closes the pop-up without waiting for the server's answer.
 */
import type { Button, Label, Mask, Node, Part, RichText, ScrollView } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { c_icon } from '../../widgets/icons/c_icon';
import { showDrop } from '../../widgets/icons/rewardcell';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import type { letter } from './letter';

/** The news ticker: every `every` seconds it moves `step` to the left. It begins at x `start`, and at `again` once it has run `gap` past its end. */
const TICKER = { every: 0.2, step: 30, start: 60, again: 90, gap: 100 };

/** One letter, to read and to take out what lies in it. */
export class awardcenterinfotip extends basetip {
  text_head!: Part<Label>;
  sv_body!: Part<ScrollView>;
  text_body!: Part<RichText>;
  node_ticker!: Part<Mask>;
  text_ticker!: Part<Label>;
  lv_gifts!: Part<hvlistview>;
  btn_take!: Part<Button>;
  node_taken!: Part<Node>;
  btn_close!: Part<Button>;

  /**
   * Unset until receive has run; a press before that just closes the pop-up.
   */
  private take?: () => void;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_take.onClick(() => {
      this.take?.();
      this.close();
    });
  }

  override receive({ data, handlerTakeAward }: { data: letter; handlerTakeAward: (id: number) => void }): void {
    this.take = () => handlerTakeAward(data.id);
    this.text_head.text = data.title;
    this.btn_take.node.active = !data.isTaken;
    this.node_taken.active = data.isTaken;
    this.lv_gifts.show(data.gifts, c_icon, showDrop);
    this.sv_body.node.active = !data.isNews;
    this.node_ticker.node.active = data.isNews;
    if (data.isNews) this.runThrough(data.body);
    else {
      this.text_body.text = `<color=#766244>${data.body}</color>`;
      // The words must be set first, as their height counts here. In a view 300 high, a body of
      // 200 gives a content of 300 and one of 500 gives 500.
      this.sv_body.content.height = Math.max(this.sv_body.node.height, this.text_body.node.height);
    }
  }

  private runThrough(news: string): void {
    this.text_ticker.text = news;
    const { node } = this.text_ticker;
    // x is counted from the mask's left edge, while the node's position is counted from its
    // middle: a mask 548 wide gives -274.
    const left = -this.node_ticker.node.width / 2;
    let x = TICKER.start;
    node.x = left + x;
    this.schedule(() => {
      x -= TICKER.step;
      // Words 600 wide start at 60 and turn back once x is at or below 60 - 600 - 100 = -640. In
      // steps of 30 that happens at -660, and they begin again at 90.
      if (x <= TICKER.start - node.width - TICKER.gap) x = TICKER.again;
      node.x = left + x;
    }, TICKER.every);
  }
}
