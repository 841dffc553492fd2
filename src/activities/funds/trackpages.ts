// Funds with a free and a paid track.
import type { TrackRow } from '../../../content/events/funds';
import type { ById } from '../../../content/records';
import type { Button, Label, Part, ProgressBar, Sprite } from '../../engine';
import { text } from '../../foundation/clientdb';
import { kindOf } from '../../foundation/objectrecords';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { Server } from '../../net/csdefmanager';
import { goodsOf } from '../../rules/eventgoods';
import { EVENT } from '../../rules/events';
import { labelOf, recordOf } from '../../widgets/icons/iconparts';
import { obtainmanager } from '../../widgets/obtain/obtainmanager';
import type { activitydata } from '../activitydata';
import { taskProgress } from '../pieces/claimrow';
import { listpage } from '../pieces/eventpage';
import { priceOf } from '../pieces/rows';
import { CLAIMED, canClaimTrack, trackrow } from '../pieces/trackrow';

/**
 * State above 0 means that the paid track is bought, accu is what has been collected towards the
 * steps, and awardNum holds what was claimed of each step, keyed by its number_1.
 */
export type FundEvent = activitydata<{ state: number; accu: number; awardNum: ById<number> }, TrackRow, { cost: number; pageid: number }>;

/** A merit book has a help button only if its event id is below this. */
const WITH_HELP = 260004;
/**
 * Passed to showHelpTip, the same for each merit book that shows the button.
 */
const HELP = 260001;

/** Base of the two-track funds: a list of steps, scrolled to the first claimable one, and the button that sells the paid track. */
abstract class trackpage extends listpage {
  btn_buy!: Part<Button>;
  btn_go!: Part<Button>;

  /**
   * Only narrows the inherited type. With `declare` no field is created that could hide the event
   * set by the base.
   */
  declare protected event: FundEvent;

  protected abstract wordsOf(row: TrackRow, accu: number): string;
  protected abstract claim(step: number): void;
  protected abstract go(): void;

  override onLoad(): void {
    super.onLoad();
    this.btn_buy.onClick(() => this.unlock());
    this.btn_go.onClick(() => this.go());
  }

  /**
   * Turns each step into plain data for its row, with the actions bound to the step's number.
   * Whether the track is bought is the same for all rows; whether a step is reached and what was
   * claimed of it differ.
   */
  updateView(): void {
    const { cases, extraByKey, progress } = this.event;
    const { state = 0, accu = 0, awardNum = {} } = progress;
    const steps = cases.map(row => ({
      words: this.wordsOf(row, accu),
      free: goodsOf(row, 'rewardID', 'rewardNum'),
      paid: goodsOf(row, 'buyRewardID', 'buyRewardNum'),
      isReached: accu >= row.itemNum,
      isBought: state > 0,
      claimed: awardNum[row.number_1] ?? CLAIMED.NOTHING,
      claim: () => this.claim(row.number_1),
      unlock: () => this.unlock(),
    }));
    this.lv_cell.show(steps, trackrow, (cell, step) => cell.show(step));
    // A reached step counts only while something on it can still be taken. With 25 collected,
    // steps at 10, 20 and 30 and the first fully claimed, this gives index 1; with nothing to take
    // it gives -1.
    this.scrollTo(steps.findIndex(step => step.isReached && canClaimTrack(step.claimed, step.isBought)));
    this.btn_buy.node.active = !state;
    // The fallbacks let the caption be drawn without an extra record or a known price, as 0.
    labelOf(this.btn_buy.node, 'Label').text = text('yuan', priceOf(extraByKey[1]?.cost) ?? 0) + text('unlock');
  }

  /**
   * Shared by the button at the foot and the rows. It orders nothing itself: the pop-up shows what
   * is bought and places the order.
   */
  private unlock(): void {
    tipsmanager.instance.showBuyMoneySignTip({ actID: this.event.id });
  }
}

/** The funds of the tower and of the Trials. */
export class activity33 extends trackpage {
  protected wordsOf({ condType, itemNum }: TrackRow, accu: number): string {
    // The threshold goes in as a list because taskProgress takes a task's parameters in that form.
    const { words, have, need } = taskProgress(condType, accu, [itemNum]);
    return text('noted', words, `${have}/${need}`);
  }
  protected claim(step: number): void {
    // The two kinds of fund share this page but claim through different requests. Anything but the
    // Trials fund, an event without a control record included, takes the second.
    const { id, control } = this.event;
    if (control?.tp === EVENT.TRIALS_FUND) Server.ActivityDaily.takeConditionMapFund(id, step);
    else Server.ActivityDaily.takeBuyFund(id, step);
  }
  protected go(): void {
    // The extra record names the view where progress for this fund is made.
    scenemanager.instance.changeViewBySysID(this.event.extraByKey[1].pageid, { isClearTips: true });
  }
}

/** The merit book: a two-track fund whose tiers are reached by collecting a token. */
export class moneysign extends trackpage {
  btn_help!: Part<Button>;
  img_item!: Part<Sprite>;
  text_left!: Part<Label>;
  text_right!: Part<Label>;
  text_feat!: Part<Label>;
  bar!: Part<ProgressBar>;

  override onLoad(): void {
    super.onLoad();
    this.btn_help.onClick(() => tipsmanager.instance.showHelpTip(HELP));
  }

  override updateView(): void {
    // The base draws the steps and the buy button first; the rest fills the head above them.
    super.updateView();
    const {
      id,
      cases,
      progress: { accu = 0 },
    } = this.event;
    // Without steps there is no first row to take the token from, so the head is left as it is.
    if (!cases.length) return;
    // Relies on steps sorted by rising itemNum, as the last one reached gives the tier. Below the
    // first threshold the tier is 0.
    const level = cases.findLast(({ itemNum }) => accu >= itemNum)?.number_1 ?? 0;
    // Tiers count from 1 and indexes from 0, so the current tier's number is the index of the next
    // step. With 25 collected and steps at 10, 20 and 30, the tier is 2 and cases[2] is the step
    // at 30. This holds only while number_1 runs 1, 2, 3 in order. At the top tier there is no
    // next step.
    const next = cases[level];
    this.btn_help.node.active = id < WITH_HELP;
    this.img_item.path = uihelper.instance.getIconResByID(cases[0].itemID);
    this.text_left.text = String(level);
    this.text_right.text = next ? String(level + 1) : '';
    this.text_feat.text = `${text('merit')} ${accu}${next ? `/${next.itemNum}` : ''}`;
    // The bar measures from zero, not from the last tier: 25 towards 30 fills five sixths. At the
    // top tier it is full.
    this.bar.progress = next ? accu / next.itemNum : 1;
  }

  protected wordsOf({ number_1 }: TrackRow): string {
    return text('tierNumber', number_1);
  }
  protected claim(step: number): void {
    Server.ActivityDaily.takeBountyToken(this.event.id, step);
  }
  /**
   * Leads to a place where the token can be had. It reads the first step, so there must be one.
   */
  protected go(): void {
    const { itemID } = this.event.cases[0];
    const record = recordOf(itemID);
    // Only the first way is used. An item without a record gives an empty list, which ends in the
    // refusal below.
    const [way] = record ? obtainmanager.instance.waysOf(record, record.getBase(), kindOf(itemID)) : [];
    if (way) scenemanager.instance.gotoViewByObtainWayID(way);
    else tipsmanager.instance.refuse(text('noWayToGetYet'));
  }
}
