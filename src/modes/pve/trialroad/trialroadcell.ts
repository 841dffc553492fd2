/*
 * Fills one chapter's card from trialroadmanager and answers its three touches: open the chapter,
 * sweep it, or look at its star boxes. setData notes the chapter, and the handlers set once in
 * onLoad read it at the click, so a card can be given another chapter without new handlers. What
 * the card shows changes in setData alone, while open and sweep ask the manager again.
 */
import { type Button, type Label, type Node, type Part, type Sprite, setGray } from '../../../engine';
import { audiomanager } from '../../../foundation/audiomanager';
import { basecomponent } from '../../../foundation/basecomponent';
import { countOf, setting, text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { goodsOf } from '../../../rules/eventgoods';
import { showGoods } from '../../../widgets/icons/goods';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import type { stand } from '../pieces/stand';
import { chapterPicture } from './pictures';
import { type ChapterRow, trialroadmanager } from './trialroadmanager';
import type { trialroadstarrewardtip } from './trialroadstarrewardtip';
import type { trialroadtip } from './trialroadtip';

/** One chapter of the Trials: its stars and boxes, its sweep, or what opens it. */
export class trialroadcell extends basecomponent {
  img_bg!: Part<Sprite>;
  keeper!: Part<stand>;
  text_mapTitle!: Part<Label>;
  text_name!: Part<Label>;
  text_starValue!: Part<Label>;
  lv_item!: Part<hvlistview>;
  node_new!: Part<Node>;
  node_pass!: Part<Sprite>;
  text_unPass!: Part<Label>;
  node_unLock!: Part<Node>;
  text_unLockCondition_1!: Part<Label>;
  text_unLockCondition_2!: Part<Label>;
  btn_open!: Part<Button>;
  btn_sweep!: Part<Button>;
  btn_box!: Part<Button>;
  point!: Part<Node>;

  /**
   * 0 until setData runs; the clicks mean nothing before that.
   */
  private chapter = 0;

  override onLoad(): void {
    super.onLoad();
    this.btn_open.onClick(() => this.open());
    this.btn_sweep.onClick(() => this.sweep());
    this.btn_box.onClick(() => tipsmanager.instance.showTip<trialroadstarrewardtip>('prefab/trialroad/trialroadstarrewardtip', this.chapter));
  }

  setData(row: ChapterRow): void {
    const trials = trialroadmanager.instance;
    const chapter = row.ID;
    // Three states follow from these: locked, open but not passed, and passed. Passed asks for at
    // least one star on each stage, not for all stars.
    const [isOpen, isPassed, stars] = [trials.isOpen(chapter), trials.isPassed(chapter), trials.getChapterStars(chapter)];
    this.chapter = chapter;
    this.img_bg.path = chapterPicture(chapter);
    // Set on every call, not just for locked chapters, so that a card used again loses its gray.
    for (const part of [this.img_bg, this.btn_box]) setGray(part.node, !isOpen);
    // The keeper of the last stage stands for the chapter, so an open chapter needs at least one
    // stage for the ! to hold. A locked one passes 0 instead of a keeper.
    this.keeper.show(isOpen ? trials.getGroupData(chapter).at(-1)!.petID : 0);
    this.text_mapTitle.text = text('trialChapter', chapter);
    this.text_name.text = row.name;
    this.text_starValue.text = text('trialStarCount', stars, row.needStarNum3);
    showGoods(this.lv_item, goodsOf(row, 'cleanupReward', 'cleanupRewardNum'));
    this.point.active = trials.hasBoxToTake(chapter);
    // getNewLevel gives the first stage without a star in the whole table, so at most one chapter
    // has the badge, and none when all stages are won.
    this.node_new.active = isOpen && !isPassed && trials.getNewLevel()?.mapNum === chapter;
    // The stamp goes by the third star threshold, the same number the label above shows: with 30
    // needed, 29 stars do not earn it, though the chapter may be passed.
    this.node_pass.node.active = stars >= row.needStarNum3;
    this.btn_sweep.node.active = isPassed;
    this.text_unPass.node.active = isOpen && !isPassed;
    this.node_unLock.active = !isOpen;
    // Both conditions are filled in for open chapters too; node_unLock hides them there.
    this.text_unLockCondition_1.text = text('reachIdleStage', row.lockMapdataId);
    this.text_unLockCondition_2.text = text('starsInChapterBefore', row.lockStarNum);
  }

  private open(): void {
    // Asked again at the click, since the chapter may have opened after the card was drawn.
    if (trialroadmanager.instance.isOpen(this.chapter)) tipsmanager.instance.showTip<trialroadtip>('prefab/trialroad/trialroadtip', { mapID: this.chapter });
    else tipsmanager.instance.flyMsg(text('trialChapterLocked'));
  }

  private sweep(): void {
    // Either is enough: with no sweeps left today, one sweep item still lets the request go out.
    const canSweep = trialroadmanager.instance.getSweepsTimes() > 0 || countOf(setting('conditionmap_cleanup_item')) > 0;
    // The sound waits for the server's answer, so a request that fails stays silent.
    const swept = (isAnswered: boolean) => isAnswered && audiomanager.instance.playEffect('audio/ui/challenge_sweep');
    if (canSweep) askForGoods(this.btn_sweep, () => Server.ConditionMap.sweeps(this.chapter), swept);
    else tipsmanager.instance.refuse(text('noTrialSweepsOrItems'));
  }
}
