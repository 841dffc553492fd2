import type { DonationRow } from '../../../content/events/donation';
import { type Button, type Label, type Node, type Part, type ProgressBar, platform, tween } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { audiomanager } from '../../foundation/audiomanager';
import { text } from '../../foundation/clientdb';
import { HvSprite } from '../../foundation/hvuitool';
import { server } from '../../foundation/ports';
import { getActivityOverTimeStr } from '../../foundation/timewords';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { askForGoods } from '../../net/reports';
import { askServer, queryServer } from '../../net/waiting';
import { CYCLE } from '../../rules/fair';
import { canOpen } from '../fair/scorerows';
import type { countdown } from '../pieces/countdown';
import { eventpage } from '../pieces/eventpage';
import { type DonationItem, donationBoxes, festivalOf, giftsOf } from './donationevent';

/** A cell that shows one kind of item. It gives through its page. */
export interface DonationCell {
  node: Node;
  setDelegate(page: donationpage): void;
  setData(gift: DonationItem): void;
}

/** Seconds between two flying items. */
const APART = 0.05;
/** Seconds of one flight. */
const FLIGHT = 0.5;

/** Base of the two donation pages: the round's bar or the pause between rounds, the player's boxes, and items that fly to the middle. */
export abstract class donationpage extends eventpage<object, object, DonationRow> {
  time!: Part<countdown>;
  /** Where the items land. */
  node_target!: Part<Node>;
  node_refresh!: Part<Node>;
  bar_total!: Part<ProgressBar>;
  text_total!: Part<Label>;
  node_unrefresh!: Part<Node>;
  text_unrefresh!: Part<countdown>;
  text_score!: Part<Label>;
  btn_score!: Part<Button>;

  /** Which of PREVIEW lists this page's boxes. */
  protected abstract readonly preview: number;
  protected abstract get cells(): readonly DonationCell[];
  protected abstract query(): void;
  protected abstract donate(item: number, count: number): void;
  protected abstract takeReward(number: number): void;
  /** amount: how much of the round's goal has been given. isActive: false between rounds, and until the server has told of one. */
  protected abstract showRound(amount: number, goal: number, isActive: boolean): void;
  /** Called when a flying item lands. */
  protected onLanded(_gift: DonationItem): void {}

  override onLoad(): void {
    super.onLoad();
    for (const cell of this.cells) cell.setDelegate(this);
    this.btn_score.onClick(() => this.claim());
    this.eachSecond(() => this.askAfterRest());
  }
  /** Each time the page is shown it asks how much all have given by now. */
  override onEnable(): void {
    super.onEnable();
    this.keepAsked(() => this.event.control && this.query());
  }

  override updateView(): void {
    if (!this.event.control) return;
    this.time.showEvent(this.event.control);
    const { boss, role } = festivalOf(this.event);
    const gifts = giftsOf(this.event);
    const isResting = boss?.status === CYCLE.RESTING;
    this.node_refresh.active = !isResting;
    this.node_unrefresh.active = isResting;
    if (isResting) this.text_unrefresh.until(boss.rebornTime, left => getActivityOverTimeStr(left) + text('thenItStartsAgain'));
    this.showRound(boss?.total ?? 0, this.event.setting('total'), boss?.status === CYCLE.ACTIVE);
    this.text_score.text = text('myContribution') + intToString(role?.contribution ?? 0);
    this.btn_score.node.child('redPoint')!.active = donationBoxes(this.event).some(canOpen);
    this.cells.forEach((cell, i) => {
      cell.node.active = !!gifts[i];
      if (gifts[i]) cell.setData(gifts[i]);
    });
  }

  protected showBar(amount: number, goal: number): void {
    this.bar_total.progress = goal ? amount / goal : 0;
    this.text_total.text = `${intToString(amount)}/${intToString(goal)}`;
  }

  /** Donates `count` items and blocks the cell until the server answers. Returns false if nothing was sent. */
  useItem(cell: DonationCell, gift: DonationItem, count: number): boolean {
    if (festivalOf(this.event).boss?.status !== CYCLE.ACTIVE) {
      tipsmanager.instance.flyMsg(text('donationRoundOver'));
      return false;
    }
    const done = (isAnswered: boolean) => {
      if (isAnswered) for (let i = 0; i < count; i++) this.scheduleOnce(() => this.fly(cell.node, gift), APART * i);
      // somebody else may have ended the round
      else queryServer(() => this.query());
    };
    askForGoods(cell, () => this.donate(gift.item, count), done);
    return true;
  }

  private fly(from: Node, gift: DonationItem): void {
    const { x, y } = from.toWorld();
    const start = this.node_target.toLocal(x, y);
    const item = this.node_target.addChild(new HvSprite(uihelper.instance.getIconResByID(gift.item)));
    const within = (reach: number) => reach * (2 * platform.random() - 1);
    item.setPosition(start.x, start.y);
    tween(item)
      .to(FLIGHT, { x: within(40), y: within(20), angle: within(180) }, { easing: 'backOut' })
      .call(() => {
        audiomanager.instance.playGatherEffect('audio/ui/fair_give', 120);
        this.onLanded(gift);
      })
      .to(FLIGHT, { scale: 0.5, opacity: 0 })
      .call(() => item.destroy())
      .start();
  }

  private claim(): void {
    const box = donationBoxes(this.event).find(canOpen);
    if (box) askForGoods(this.btn_score, () => this.takeReward(box.number));
    else tipsmanager.instance.showTokenLotteryScoreTip(this.event.control, this.preview);
  }

  private askAfterRest(): void {
    const { boss } = festivalOf(this.event);
    if (boss?.status !== CYCLE.ACTIVE && (boss?.rebornTime ?? 0) <= server.getNowServerTime()) askServer(this, () => this.query());
  }
}
