/*
 * Shows one kind of ore with the player's stock of the item that cracks it, and sends the request
 * to crack one. setData fills the card and keeps the row; both buttons read that row when they are
 * clicked, so a card given another ore acts on the new one. The row has to be set before a click.
 */
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb, countOf, type RowOf } from '../../../foundation/clientdb';
import { replaceSpriteFrame } from '../../../foundation/hvuitool';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { checkPrice } from '../../../widgets/obtain/paying';
import { showIcon } from '../../../widgets/showicon';
import { miningmanager } from '../miningmanager';
import { showOre, showOreName } from './showore';

/** The rarest ore, which always holds a weapon. */
const ANCIENT = 4;

/** One kind of ore, and the wedges that the player has for it. */
export class cell_openiron_icon extends basecomponent {
  img_bg!: Part<Sprite>;
  node_spine!: Part<Node>;
  text_name!: Part<Label>;
  text_num!: Part<Label>;
  node_special!: Part<Sprite>;
  btn_ok!: Part<Button>;
  btn_reward!: Part<Button>;

  private ore!: RowOf<'shenbingsmelt'>;

  override onLoad(): void {
    super.onLoad();
    this.btn_reward.onClick(() => tipsmanager.instance.showTip('prefab/mining/tip_openiron_rewardshow', this.ore));
    this.btn_ok.onClick(() => {
      const { costId } = this.ore;
      // Nothing is sent unless checkPrice accepts the price. The request names the ore by costId
      // and cracks one at a time.
      if (checkPrice([miningmanager.instance.getCrackPrice(costId)])) askForGoods(this.btn_ok, () => Server.Dig.openIron(costId, 1));
    });
  }

  getData = (): RowOf<'shenbingsmelt'> => this.ore;
  setData(ore: RowOf<'shenbingsmelt'>): void {
    this.ore = ore;
    showOre(this.node_spine, ore.costId);
    showOreName(this.text_name, ore.costId);
    // The picture number is 3000 plus the quality of the ore: quality 2 gives shenbing_3002.
    replaceSpriteFrame(this.img_bg.node, `ui/shenbing/shenbing_${3000 + clientdb.instance.getBaseDataByID(ore.costId).baseData.quality}`);
    showIcon(this.text_num, ore.costItem);
    // Counts costItem, the item spent on cracking, and not the ore itself, which is costId.
    this.text_num.text = intToString(countOf(ore.costItem));
    // Compares the id of the row, not costId, which names the ore elsewhere in this class.
    this.node_special.node.active = ore.id === ANCIENT;
  }
}
