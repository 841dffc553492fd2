/*
 * Plays the opening of an ore and then offers what to do next. A result enters through receive,
 * which resets the view and shakes the ore; breakOpen follows, then reveal steps through the drops
 * one by one until finish shows the buttons. A result of cracking with a wedge arrives as an event
 * and goes through the same receive, so one pop-up serves many ores in turn. The steps share the
 * result field, which has to be set before the others run.
 */
import type { Dropped } from '../../../../content/records';
import { type Button, type Label, type Node, type Part, type Sprite, tween } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { audiomanager } from '../../../foundation/audiomanager';
import { basetip } from '../../../foundation/basetip';
import { clientdb, type costentry, countOf } from '../../../foundation/clientdb';
import { commondefine as D } from '../../../foundation/commondefine';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { celebrate } from '../../../widgets/celebrate';
import { rewardcell, showReward } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { checkPrice } from '../../../widgets/obtain/paying';
import { showIcon } from '../../../widgets/showicon';
import { miningmanager } from '../miningmanager';
import { showOre, showOreName } from './showore';

export interface SmeltResult extends Dropped {
  materialID: number;
  /** OPENIRON_MAIN_VIEW if the ore was cracked with a wedge; another result may then follow. */
  fromType?: number;
}
/** Seconds that the ore shakes before it breaks, and from one reward to the next. */
const [SHAKING, NEXT] = [0.6, 0.35];

/** An ore breaks open, and what was in it comes out piece by piece. A weapon gets a pop-up of its own. */
export class tip_mining_smeltcomplete extends basetip {
  btn_close!: Part<Button>;
  rays!: Part<Sprite>;
  node_ore!: Part<Node>;
  text_name!: Part<Label>;
  sv_item!: Part<hvlistview>;
  node_again!: Part<Node>;
  node_skip!: Part<Button>;
  text_cost!: Part<Label>;
  btn_again!: Part<Button>;
  btn_done!: Part<Button>;

  protected override _isAnim = false;
  protected override _isCanTouchMask = false;
  override isHideOtherTip = false;

  private result!: SmeltResult;
  /**
   * Not reset by receive, so the choice holds for the following ores while this pop-up is in use.
   */
  private skipAni = false;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close, this.btn_done);
    this.node_skip.onClick(() => {
      this.skipAni = !this.skipAni;
      this.node_skip.node.child('mark')!.active = this.skipAni;
    });
    // The price and the ore come from the result on show, so the button cracks another ore of the
    // same kind.
    this.btn_again.onClick(() => checkPrice([this.price]) && askForGoods(this, () => Server.Dig.openIron(this.result.materialID, 1)));
    // The event's result is copied with fromType added, which later makes finish offer another
    // crack.
    this.addEvt(NET_EVT.MINING_OPEN_IRON, (result: SmeltResult) => this.receive({ ...result, fromType: S.OPENIRON_MAIN_VIEW }));
  }

  override receive(result: SmeltResult): void {
    this.result = result;
    showOre(this.node_ore, result.materialID);
    showOreName(this.text_name, result.materialID);
    // Hidden again for each result, because the previous one may have left them showing. The rays
    // return in breakOpen and the buttons in finish.
    this.rays.node.active = this.node_again.active = this.btn_done.node.active = false;
    // Lays out the new drops with all of them hidden, which also removes those of the ore before.
    this.showFirst(0);
    if (this.skipAni) this.breakOpen();
    else
      tween(this.node_ore)
        .to(SHAKING / 6, { angle: 8 })
        .to(SHAKING / 6, { angle: -8 })
        .repeat(3)
        .to(0.05, { angle: 0 })
        .call(() => this.breakOpen())
        .start();
  }

  private get price(): costentry {
    return miningmanager.instance.getCrackPrice(this.result.materialID);
  }

  private breakOpen(): void {
    this.rays.node.active = true;
    audiomanager.instance.playEffect('audio/ui/orecrack');
    // The quality is raised by 3 for the effect: an ore of quality 2 is celebrated as 5.
    celebrate(this.node_ore, { quality: 3 + clientdb.instance.getBaseDataByID(this.result.materialID).baseData.quality });
    this.reveal(0);
  }

  /**
   * Fills the list with all drops but shows just those before count. With four drops and a count
   * of 2, cells 0 and 1 are visible and the other two already have their places.
   */
  private showFirst(count: number): void {
    const drops = this.result.dropData ?? [];
    this.sv_item.show(drops, rewardcell, (cell, drop, i) => {
      showReward(cell, drop);
      cell.node.active = i < count;
      if (i < count && !this.skipAni) cell.appear(0);
    });
  }

  /**
   * Shows the drop at index and arranges for the next. Running past the end, or having no drops at
   * all, leads to finish.
   */
  private reveal(index: number): void {
    const drop = this.result.dropData?.[index];
    if (!drop) {
      this.finish();
      return;
    }
    // The pop-up may be gone by the time a timer or another pop-up calls back, so the node is
    // checked first.
    const next = () => void (this.node.isValid && this.reveal(index + 1));
    this.showFirst(index + 1);
    // The kind of a thing is its id without the last four digits: 123456 gives 12. A weapon's
    // pop-up opens even when the animation is skipped, and the sequence waits until it calls
    // hidecallfun.
    if (Math.floor(drop.objectID / 10000) === D.T_SHENBING) tipsmanager.instance.showNewShenbingInfo({ ...drop, hidecallfun: next });
    else if (this.skipAni) next();
    else this.scheduleOnce(next, NEXT);
  }

  /**
   * One button or the other is shown: cracking again for an ore opened with a wedge, otherwise
   * done.
   */
  private finish(): void {
    this.node_again.active = this.result.fromType === S.OPENIRON_MAIN_VIEW;
    this.btn_done.node.active = !this.node_again.active;
    this.keepDrawn(this.showPrice);
  }

  /**
   * Written as held / needed, so 7 in stock at a price of 1 reads 7/1.
   */
  private showPrice(): void {
    const { itemId, need } = this.price;
    this.text_cost.text = `${intToString(countOf(itemId))}/${need}`;
    showIcon(this.text_cost, itemId);
  }
}
