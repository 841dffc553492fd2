/*
 * Shows one stage of a chapter at a time and starts the fight for it. receive picks the stage and
 * keeps it in levelData; updateView draws from that row and the manager's stars; choosing another
 * stage in the list swaps the row and redraws. The fight button uses the same row, so the stage on
 * show is the one fought. levelData has no starting value, so receive must run before any drawing
 * or a click on the fight button.
 */
import { type Button, type Label, type Part, type Sprite, setGray } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { goodsOf } from '../../../rules/eventgoods';
import type { boxbar } from '../../../widgets/boxbar';
import type { c_icon } from '../../../widgets/icons/c_icon';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { nameOfKind } from '../pieces/screens';
import type { stand } from '../pieces/stand';
import { chapterPicture, STAR_PLACES, starPicture } from './pictures';
import { describeConditions } from './starjudge';
import { fightTrial, type TrialPlace } from './trialbattle';
import { trialroadicon } from './trialroadicon';
import { type TrialRow, trialroadmanager } from './trialroadmanager';
import type { trialroadstarrewardtip } from './trialroadstarrewardtip';

/** How many stages before the chosen one are in sight at first. */
const BEFORE = 3;

/** One chapter of the Trials: its boxes, its stages, and what the chosen one asks and pays. */
export class trialroadtip extends basetip {
  btn_close!: Part<Button>;
  node_bar!: Part<boxbar>;
  img_place!: Part<Sprite>;
  node_pet!: Part<stand>;
  text_infotitle!: Part<Label>;
  text_keeper!: Part<Label>;
  lv_icon!: Part<hvlistview>;
  text_condition!: Part<Label[]>;
  icon_reward!: Part<c_icon[]>;
  img_star!: Part<Sprite[]>;
  btn_fight!: Part<Button>;

  private levelData!: TrialRow;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_fight.onClick(() => this.challenge());
  }

  override receive({ mapID = 1, sceneID = 0, isFirstChallenge }: TrialPlace = {}): void {
    const trials = trialroadmanager.instance;
    const stages = trials.getGroupData(mapID);
    this.img_place.path = chapterPicture(mapID);
    // isFirstChallenge takes the last stage that canFight accepts, and relies on there being one.
    // Otherwise sceneID counts from 1: 3 picks index 2, while the default 0 looks at index -1,
    // finds nothing and falls back to getStageToShow.
    this.levelData = isFirstChallenge ? stages.findLast(trials.canFight)! : (stages[sceneID - 1] ?? trials.getStageToShow(mapID));
    this.keepDrawn(this.updateView);
    // Stage 6 scrolls to index 2, which leaves indexes 2 to 4 before it; stage 2 would give -2 and
    // is held at 0.
    this.lv_icon.scrollToItem(Math.max(0, this.levelData.sceneNum - 1 - BEFORE));
  }

  private select(row: TrialRow): void {
    this.levelData = row;
    this.redraw();
  }

  private updateView(): void {
    const trials = trialroadmanager.instance;
    const row = this.levelData;
    const chapter = row.mapNum;
    this.node_bar.show(trials.getChapterStars(chapter), trials.getBoxes(chapter), () =>
      tipsmanager.instance.showTip<trialroadstarrewardtip>('prefab/trialroad/trialroadstarrewardtip', chapter),
    );
    this.lv_icon.show(trials.getGroupData(chapter), trialroadicon, (cell, stage) => cell.setData(stage, stage.ID === row.ID, () => this.select(stage)));
    this.node_pet.show(row.petID);
    this.text_infotitle.text = text('stageToFight', row.sceneNum);
    this.text_keeper.text = nameOfKind(row.petID);
    for (const [i, words] of describeConditions(row).entries()) this.text_condition[i].text = words;
    goodsOf(row, 'starReward', 'rewardNum').forEach(([id, count], i) => {
      this.icon_reward[i].setItemId(id);
      this.icon_reward[i].setCount(count);
      // Reward i is earned with i + 1 stars: 2 stars mark rewards 0 and 1 but not 2.
      this.icon_reward[i].showGot(trials.getStarsOf(row) > i, text('trialRewardsEarned'));
    });
    // The stars under one reward share its threshold, so they light up together.
    for (const [i, [reward]] of STAR_PLACES.entries()) this.img_star[i].path = starPicture(trials.getStarsOf(row) > reward);
    // challenge repeats this test on a click and tells the player why it refuses.
    setGray(this.btn_fight.node, !trials.canFight(row));
  }

  private challenge(): void {
    if (trialroadmanager.instance.canFight(this.levelData)) fightTrial(this.levelData);
    else tipsmanager.instance.refuse(text('winEarlierTrialsFirst'));
  }
}
