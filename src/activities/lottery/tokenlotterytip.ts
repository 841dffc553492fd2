/*
 * Runs the token lottery's screen: it shows the prizes, the purse, the draw buttons and the
 * progress to the next box, and sends draws and box claims to the server. showGame fills the
 * screen from the event, and updataBox does the part about boxes. Drawn goods don't come back
 * through requestDraw: they arrive with the RECRUIT_DRAW_ITEM event, whose handler opens the
 * result screen. That screen is given this object, so it can ask for another draw through
 * requestDraw.
 */
import type { LotteryRecord, ScoreRow } from '../../../content/events/lottery';
import type { Dropped } from '../../../content/records';
import type { Button, Label, Node, Part, ProgressBar } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { obtain } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { petmanager } from '../../heroes/petmanager';
import { manuals } from '../../items/ports';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { drawnIn, EVENT_DRAW, showDraws, shownPrizes } from '../fair/drawprice';
import { fairtip } from '../fair/fairtip';
import { onPurse, showPurse } from '../fair/purse';
import { canOpen, PREVIEW } from '../fair/scorerows';
import type { drawbuttons } from '../pieces/drawbuttons';
import type { floatingprize } from './floatingprize';
import { lotteryBoxes } from './lotteryevent';

/**
 * The prize groups are numbered from 1 to this, and the slots run through them in turn.
 */
const GROUPS = 3;
const MODEST_GROUP = 2;
/** How many free places for heroes, and for Chi, ten draws need. */
const ROOM_FOR_TEN = 3;

/** The token lottery: prizes float round a jar, and every draw fills the bar to the next box. */
export class tokenlotterytip extends fairtip<LotteryRecord, object, ScoreRow> {
  prize!: Part<floatingprize[]>;
  text_token!: Part<Label>;
  btn_rank!: Part<Button>;
  btn_reward!: Part<Button>;
  text_score!: Part<Label>;
  bar_score!: Part<ProgressBar>;
  text_bar!: Part<Label>;
  btn_box!: Part<Button>;
  point_box!: Part<Node>;
  draws!: Part<drawbuttons>;

  override onLoad(): void {
    super.onLoad();
    const tips = tipsmanager.instance;
    // The token's id is read at the tap, not at loading, so the getter looks it up in the current
    // event.
    onPurse(this.text_token, () => obtain.showObtainTip(this.token));
    this.btn_rank.onClick(() => tips.showTokenLotteryRankTip(this.event.control!));
    this.btn_reward.onClick(() => tips.showTokenLotteryScoreTip(this.event.control, PREVIEW.RANKS));
    this.btn_box.onClick(() => this.openBox());
    this.addEvt(NET_EVT.RECRUIT_DRAW_ITEM, this.onDrawSeniorGongFa);
  }

  private get token(): number {
    return this.event.setting('draw_item_id');
  }

  protected override rules(): string {
    return this.event.words('draw_desc');
  }

  protected showGame(): void {
    this.prize.forEach((slot, i) => {
      // Slots 0 to 5 get the groups 1, 2, 3, 1, 2, 3, so slots 1 and 4 show the modest one.
      const group = (i % GROUPS) + 1;
      slot.show(shownPrizes(this.event, group), i, group === MODEST_GROUP);
    });
    showPurse(this.text_token, this.token);
    // The button's flag becomes the kind that requestDraw expects: false gives 0, true gives 1.
    showDraws(this.draws, this.event, isTen => this.requestDraw(Number(isTen)));
    this.updataBox();
  }

  /** Shows the progress to the lowest unclaimed box, or the highest box when all are claimed. */
  private updataBox(): void {
    const boxes = lotteryBoxes(this.event);
    const { score = 0 } = this.event.progress;
    // find takes the first untaken box, which is the lowest only while lotteryBoxes lists them by
    // rising need. With no boxes at all the target is 0.
    const target = (boxes.find(box => !box.isTaken) ?? boxes.at(-1))?.need ?? 0;
    this.text_score.text = text('pointsOf', intToString(score));
    // With a score of 150 and boxes at 100 (taken) and 300, the target is 300 and the bar stands
    // at 0.5. The min keeps a score beyond the target at a full bar, and a target of 0 gives an
    // empty bar instead of a division by zero.
    this.bar_score.progress = target ? Math.min(1, score / target) : 0;
    this.text_bar.text = `${score}/${target}`;
    this.point_box.active = boxes.some(canOpen);
  }

  /**
   * Claims the first box that can be opened, one for each tap. When there is none, the same button
   * opens the preview instead, which is why the preview's cells need no claim.
   */
  private openBox(): void {
    const box = lotteryBoxes(this.event).find(canOpen);
    if (box) askForGoods(this.btn_box, () => Server.ActivityDraw.takeScoreReward(this.event.id, box.number));
    else tipsmanager.instance.showTokenLotteryScoreTip(this.event.control, PREVIEW.BOXES);
  }

  /** Sends a draw. kind: 0 for one, 1 for ten. The result screens call this, too. */
  requestDraw(kind: number): void {
    const room = kind ? ROOM_FOR_TEN : 1;
    // Checked before anything is sent: both bags need the room, because a draw may bring heroes or
    // Chi. One draw needs 1 free place, ten need ROOM_FOR_TEN.
    if (petmanager.instance.isPetBagFull(room) || manuals.isHolyBagFull(room)) return;
    askForGoods(this, () => Server.ActivityDraw.draw(this.event.id, kind));
  }

  private onDrawSeniorGongFa({ dropData }: Dropped): void {
    tipsmanager.instance.showDrawResults(this, dropData, EVENT_DRAW.LOTTERY, undefined, drawnIn(this.event));
  }
}
