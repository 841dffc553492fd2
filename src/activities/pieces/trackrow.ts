import type { Button, Label, Node, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { askForGoods } from '../../net/reports';
import type { c_icon } from '../../widgets/icons/c_icon';
import { type GoodsList, showGoods } from '../../widgets/icons/goods';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { DONE_OPACITY } from './claimrow';

/** How much of a step has been claimed. */
export const CLAIMED = { NOTHING: 0, FREE: 1, BOTH: 2 } as const;
/** Whether a step that has been reached has a reward left to claim. */
export const canClaimTrack = (claimed: number, isBought: boolean): boolean => claimed < (isBought ? CLAIMED.BOTH : CLAIMED.FREE);

export interface TrackStep {
  words: string;
  free: GoodsList;
  paid: GoodsList;
  isReached: boolean;
  isBought: boolean;
  /** One of CLAIMED. */
  claimed: number;
  /** Sends the request for the step's reward. */
  claim(): void;
  /** Offers the paid track; called when only the paid reward is left. */
  unlock(): void;
}

/** A step with two rewards: a free one, and one behind a padlock until the track is bought. */
export class trackrow extends basecomponent {
  text_words!: Part<Label>;
  lv_free!: Part<hvlistview>;
  lv_paid!: Part<hvlistview>;
  btn_claim!: Part<Button>;
  btn_more!: Part<Button>;
  btn_wait!: Part<Button>;
  node_taken!: Part<Node>;

  private step!: TrackStep;

  override onLoad(): void {
    super.onLoad();
    this.btn_claim.onClick(() => askForGoods(this.btn_claim, this.step.claim));
    this.btn_more.onClick(() => this.step.unlock());
    this.btn_wait.onClick(() => tipsmanager.instance.refuse(text('taskNotFinishedYet')));
  }

  show(step: TrackStep): void {
    this.step = step;
    const { isReached, isBought, claimed } = step;
    const isDone = claimed >= CLAIMED.BOTH;
    const canClaim = isReached && canClaimTrack(claimed, isBought);
    const mark = (icon: c_icon, from: number) => icon.setChecked(claimed >= from);
    this.text_words.text = step.words;
    showGoods(this.lv_free, step.free, icon => mark(icon, CLAIMED.FREE));
    showGoods(this.lv_paid, step.paid, icon => {
      mark(icon, CLAIMED.BOTH);
      icon.showLock('', !isBought);
    });
    this.btn_claim.node.active = canClaim;
    this.btn_more.node.active = isReached && !canClaim && !isDone;
    this.btn_wait.node.active = !isReached && !isDone;
    this.node_taken.active = isDone;
    this.node.opacity = isDone ? DONE_OPACITY : 255;
  }
}
