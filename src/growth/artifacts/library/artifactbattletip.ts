/*
 * Shows one wing in a popup and starts what can be done there: a fight, an exploration, speeding
 * it up or claiming its rewards. receive stores the wing's id, and the draws and taps then read
 * the wing from librarymanager through the getter. updateView draws the whole popup, while tick
 * redraws each second the parts that depend on time, leaving the boss figure and the reward list
 * alone.
 */
import { battlemanager } from '../../../battle/battlemanager';
import type { Button, Label, Node, Part, ProgressBar } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basetip } from '../../../foundation/basetip';
import { clientdb, type RowOf, setting, text } from '../../../foundation/clientdb';
import { formatclock } from '../../../foundation/timewords';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { showFigure } from '../../../heroes/figure';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { cell } from '../../../rules/effects';
import { rewardcell, showReward } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { bossOf, showFloorName } from './floorbadge';
import { librarymanager } from './librarymanager';
import { findsOf, type wing } from './wing';

/**
 * Exported because artifactexploretip shows the same line; a count of 2 out of 3 ends it in 2/3.
 */
export function exploreCountLine(shown: wing): string {
  const { count, maxCount } = shown.getExploreCount();
  return `${text('explorationsLeft')}${count}/${maxCount}`;
}

/** One wing of the Library: the floor to fight for, and its exploration. */
export class artifactbattletip extends basetip {
  text_title!: Part<Label>;
  btn_close!: Part<Button>;
  node_boss!: Part<Node>;
  text_floor!: Part<Label>;
  text_boss!: Part<Label>;
  text_power!: Part<Label>;
  text_about!: Part<Label>;
  text_wing!: Part<Label>;
  node_pay!: Part<Node>;
  lv_pay!: Part<hvlistview>;
  text_done!: Part<Label>;
  text_state!: Part<Label>;
  btn_fight!: Part<Button>;
  text_count!: Part<Label>;
  btn_explore!: Part<Button>;
  node_away!: Part<Node>;
  btn_box!: Part<Button>;
  node_ready!: Part<Node>;
  text_explored!: Part<Label>;
  text_time!: Part<Label>;
  bar_time!: Part<ProgressBar>;
  text_percent!: Part<Label>;
  btn_speed!: Part<Button>;
  btn_claim!: Part<Button>;

  private groupID = 0;

  protected override _isCanTouchMask = false;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_fight.onClick(() => battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleArtifact, this.wing.next));
    this.btn_explore.onClick(() => this.explore());
    for (const button of [this.btn_box, this.btn_claim]) button.onClick(() => this.openBox());
    this.btn_speed.onClick(() => tipsmanager.instance.showArtifactSpeedTip({ groupID: this.groupID, leftTime: this.wing.timeLeft }));
  }

  /**
   * The id comes first, since both repeated callbacks look the wing up by it.
   */
  override receive(row: RowOf<'artifactmap'>): void {
    this.groupID = row.id;
    this.keepDrawn(this.updateView);
    this.eachSecond(() => this.tick());
  }

  updateView(): void {
    this.showFloor(this.wing);
    this.tick();
  }

  /**
   * Looked up on each use, so a draw or a tap works with what the manager holds then, not with a
   * wing kept from opening.
   */
  private get wing(): wing {
    return librarymanager.instance.getWing(this.groupID);
  }

  /**
   * Without a next floor the rewards give way to the text that every floor is cleared; the boss
   * and its texts still describe current.
   */
  private showFloor({ row, current, next }: wing): void {
    const boss = bossOf(current);
    // The floor row holds its rewards in four numbered pairs, rewardId1 with rewardCount1 and so
    // on. Pairs with a count of 0 are dropped below: counts of 5, 0, 2, 0 give two cells.
    const pay = [1, 2, 3, 4].map(n => ({ objectID: cell(current, `rewardId${n}`), objectCount: cell(current, `rewardCount${n}`) }));
    this.text_title.text = row.name;
    this.text_wing.text = row.desc;
    showFigure(this.node_boss, boss.spineCode, 0.95);
    showFloorName(this.text_floor, current);
    this.text_boss.text = boss.name;
    this.text_power.text = text('powerOf', intToString(current.power));
    this.text_about.text = current.desc;
    this.node_pay.active = !!next;
    this.text_done.node.active = !next;
    this.lv_pay.show(
      pay.filter(({ objectCount }) => objectCount),
      rewardcell,
      showReward,
    );
  }

  private tick(): void {
    const { wing } = this;
    const { closesIn, next, explored, isBack, timeLeft } = wing;
    const isTooLow = !!next && !wing.canFight;
    // The state line has an order of precedence: a closed wing shows openDesc, an open one that
    // asks for a higher level shows that level, and otherwise the time until closing is shown.
    const whileOpen = isTooLow ? text('opensAt', clientdb.instance.playerLvToLvStr(next.needLevel)) : text('closesIn', formatclock(closesIn));
    this.text_state.text = closesIn ? whileOpen : wing.row.openDesc;
    this.btn_fight.interactable = wing.canFight;
    this.text_count.text = exploreCountLine(wing);
    this.btn_explore.node.active = !explored;
    this.btn_explore.interactable = closesIn > 0;
    this.node_away.active = !!explored;
    if (!explored) return;
    // The share of the exploration that is over: with a setting of 3600 and 900 left, 1 - 0.25 =
    // 0.75 and the label reads 75%. Rounding down turns 99.9 into 99%, so 100% waits until no time
    // is left.
    const done = 1 - timeLeft / setting('artifactMap_time');
    showFloorName(this.text_explored, explored);
    this.text_time.text = isBack ? text('explorationReady') : `${text('exploringLibrary')} ${formatclock(timeLeft)}`;
    this.bar_time.progress = done;
    this.text_percent.text = `${Math.floor(100 * done)}%`;
    // Claim and speed-up share one box, so their switches must stay opposite.
    this.node_ready.active = this.btn_claim.node.active = isBack;
    this.btn_speed.node.active = !isBack;
  }

  /**
   * A closed wing is not tested here, because tick disables the button when closesIn is 0.
   */
  private explore(): void {
    const { wing } = this;
    if (!wing.cleared) tipsmanager.instance.refuse(text('clearFloorThenExplore'));
    else if (wing.getExploreCount().count <= 0) tipsmanager.instance.refuse(text('noExplorationsLeft'));
    else tipsmanager.instance.showArtifactExploreTip(wing.row);
  }

  /**
   * Serves the chest and the claim button. A finished exploration is claimed; one still under way
   * shows its possible finds, with a count of 0 since findsOf gives ids without amounts; with no
   * exploration nothing happens.
   */
  private openBox(): void {
    const { isBack, explored } = this.wing;
    if (isBack) askForGoods(this, () => Server.ArtifactCopy.reward(this.groupID));
    else if (explored)
      tipsmanager.instance.showRewardPreviewTip(
        text('explorationRewards'),
        findsOf(explored).map(id => ({ id, count: 0 })),
      );
  }
}
