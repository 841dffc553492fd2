/*
 * Runs one draw from its buttons to its results, for whichever ItemDrawKind it is given. setDraw
 * wires the buttons and the result event and starts the round of prizes. A tap only sends the
 * request; the drops come back separately through the draw's own event and go to showResults,
 * which a subclass may override. Prices, box progress and lock are read from the draw at each
 * update and not kept here.
 */
import type { Drop, Dropped } from '../../../content/records';
import { type Button, type Label, type Node, type Part, type ProgressBar, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { askForGoods } from '../../net/reports';
import type { drawbutton } from '../../recruit/summon/drawbutton';
import type { c_icon } from '../../widgets/icons/c_icon';
import { DRAW_LABELS, type ItemDrawKind, isBoxFull, priceOf } from './draws';

/** Seconds for which a button is blocked after a draw. */
const PAUSE = 2;
/** Seconds in which a prize comes or goes, and for which it stays. */
const [FADE, STAY] = [0.8, 2.5];

/** One draw of things: what it may bring, its two buttons and its box. */
export class itemdrawsection extends basecomponent {
  text_title!: Part<Label>;
  btn_help!: Part<Button>;
  node_prize!: Part<Node>;
  icon_prize!: Part<c_icon>;
  text_prize!: Part<Label>;
  node_open!: Part<Node>;
  btn_one!: Part<drawbutton>;
  btn_ten!: Part<drawbutton>;
  text_box!: Part<Label>;
  bar_box!: Part<ProgressBar>;
  text_progress!: Part<Label>;
  btn_box!: Part<Button>;
  point_box!: Part<Node>;
  node_locked!: Part<Node>;
  text_locked!: Part<Label>;

  protected draw!: ItemDrawKind;

  /** Sets the section up; call it only once. */
  setDraw(draw: ItemDrawKind, [one, ten]: ItemDrawKind['labels'] = DRAW_LABELS): void {
    // Comes first, because updateUI and the callbacks below read this field.
    this.draw = draw;
    this.text_title.text = clientdb.instance.getBaseVoById_not_Clone('help', draw.help)?.sysName ?? '';
    this.btn_help.onClick(() => tipsmanager.instance.showHelpTip(draw.help));
    this.btn_one.setDraw(text(one), () => this.request(this.btn_one, 0));
    this.btn_ten.setDraw(text(ten), () => this.request(this.btn_ten, 1));
    // Fullness is checked at the tap, so draws made since the set-up count. A box that is not full
    // gets a refusal, and nothing is sent.
    this.btn_box.onClick(() => (isBoxFull(draw) ? askForGoods(this.btn_box, draw.openBox) : tipsmanager.instance.refuse(text('drawChestNotReady'))));
    this.addEvt(draw.drawn, ({ dropData = [] }: Dropped) => this.showResults(dropData));
    this.keepDrawn(this.updateUI);
    // The prize ids are taken once, so the loop does not notice if draw.prizes would later begin
    // with another id.
    this.showPrize(draw.prizes(), 0);
  }

  protected updateUI(): void {
    const { draw } = this;
    this.node_open.active = this.node_prize.active = draw.isOpen();
    this.node_locked.active = !draw.isOpen();
    this.text_locked.text = draw.lockedWords();
    // Stops before the prices, since chiDraw.offer gives undefined costs when its event has no
    // configuration.
    if (!draw.isOpen()) return;
    this.btn_one.showPrice(priceOf(draw, false));
    this.btn_ten.showPrice(priceOf(draw, true));
    this.updateBoxBar();
  }

  private updateBoxBar(): void {
    const [progress, { perBox }] = [this.draw.progress(), this.draw.offer()];
    this.text_box.text = text('giftForEveryDraws', perBox);
    this.text_progress.text = `${progress}/${perBox}`;
    // Only the bar is capped: progress 12 with perBox 10 reads 12/10 in the text, while the bar
    // stops at 1.
    this.bar_box.progress = Math.min(1, progress / perBox);
    this.point_box.active = isBoxFull(this.draw);
  }

  private request(button: drawbutton, ten: number): void {
    button.setReady(false);
    // A timer frees the button, not the answer, because an answer may never come:
    // requestDrawItemGongFa sends nothing when the bag is full. Only the button that was tapped is
    // blocked.
    this.scheduleOnce(() => button.setReady(true), PAUSE);
    askForGoods(this, () => this.draw.request(ten));
  }

  protected showResults(drops: Drop[]): void {
    tipsmanager.instance.showDrawResults(this.draw, drops, this.draw.kind);
  }

  /** Shows the possible prizes one after the other, in an endless loop. */
  private showPrize(ids: readonly number[], index: number): void {
    this.text_prize.text = this.icon_prize.setItemId(ids[index])?.getBase().name;
    // Each round must start small and invisible, as the first step of the tween grows the prize
    // from there. Object.assign returns the node itself, which is why setScale can follow.
    Object.assign(this.node_prize, { opacity: 0 }).setScale(0.1);
    // A round lasts 0.8 + 2.5 + 0.8 = 4.1 seconds and starts the next one only at its end, so two
    // never overlap. The remainder leads back to the start: three ids run 0, 1, 2, 0.
    tween(this.node_prize)
      .to(FADE, { scale: 1, opacity: 255 }, { easing: 'backOut' })
      .delay(STAY)
      .to(FADE, { scale: 0.1, opacity: 0 }, { easing: 'backIn' })
      .call(() => this.showPrize(ids, (index + 1) % ids.length))
      .start();
  }
}
