/*
 * Shows what lies dug up and offers what its kind allows: a plain item without a row can be
 * claimed, a new find kept, an ore smelted or sold, and anything else sold. Each button sends one
 * request through ask, and the event that follows the answer closes the pop-up.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { qualityColour } from '../../../foundation/qualitycolour';
import { tipsmanager, YES } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { showIcon } from '../../../widgets/showicon';
import { miningmanager } from '../miningmanager';

/** What a dig has brought up, and what can be done with it. */
export class tip_mining_resultinfo extends basetip {
  btn_close!: Part<Button>;
  ts_icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_desc!: Part<Label>;
  node_sell!: Part<Node>;
  text_price!: Part<Label>;
  btn_sell!: Part<Button>;
  btn_collect!: Part<Button>;
  btn_put!: Part<Button>;
  btn_reward!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    const mine = miningmanager.instance;
    this.closeWith(this.btn_close);
    this.btn_reward.onClick(() => this.ask('takeReward'));
    this.btn_collect.onClick(() => this.ask('collect'));
    // Looks for an empty furnace at the tap, so a furnace that was emptied or filled since the
    // pop-up opened is taken into account.
    this.btn_put.onClick(() => (mine.getNullFurnaceID() ? this.ask('put') : tipsmanager.instance.flyMsg(text('noFreeFurnaceForOre'))));
    this.btn_sell.onClick(() => {
      // Only an ore asks for confirmation, since it could still be smelted; other things are sold
      // at once.
      if (!mine.isOutputOre()) this.ask('sell');
      else
        tipsmanager.instance.showConfirm(
          answer => answer === YES && this.ask('sell'),
          text('pleaseNote'),
          text('askSellOre'),
          text('questionCancel'),
          text('questionOk'),
        );
    });
    // Listens for all four outcomes, so it closes whichever request dealt with the find.
    this.addEvt([NET_EVT.MINING_COLLECT, NET_EVT.MINING_PUT, NET_EVT.MINING_TAKE, NET_EVT.MINING_SELL], this.hide);
  }

  override start(): void {
    const mine = miningmanager.instance;
    const thing = this.ts_icon.setItemId(mine.getLastOutPutID())?.getBase();
    const row = mine.getOutputRow();
    this.setMaskUIOpacity(100);
    this.ts_icon.setCount(mine.getLastOutPutNum());
    this.ts_icon.setNoClicking();
    this.text_name.text = thing?.name ?? '';
    this.text_name.color = qualityColour(thing?.quality ?? 1);
    this.text_desc.text = thing?.instruction || thing?.desc || '';
    // Needs a known item that has no row in the mine's table.
    this.btn_reward.node.active = !!thing && !row;
    this.btn_collect.node.active = mine.isOutputNewFind();
    this.btn_put.node.active = mine.isOutputOre();
    this.node_sell.active = !!row && !mine.isOutputNewFind();
    // A plain item has no price, and its sale node is hidden already.
    if (!row) return;
    // Beside btn_put the sale takes the mirrored place left of the centre: 501 - 360 = 141 to the
    // right becomes -141. Alone it stays at 0.
    this.node_sell.x = mine.isOutputOre() ? -this.btn_put.node.x : 0;
    this.text_price.text = intToString(row.getItemNum1);
    showIcon(this.text_price, row.getItem1);
  }

  /** Sends a request about the dug-up thing. If the answer is lost but the thing is gone, the pop-up closes all the same. */
  private ask(request: 'takeReward' | 'collect' | 'sell' | 'put'): void {
    // A function, so that the id is read afresh: once for the request and again after a failure,
    // when 0 means that the thing is gone.
    const waiting = () => miningmanager.instance.getLastOutPutID();
    // If the request fails while the thing still lies there, the pop-up stays open for another
    // try.
    askForGoods(
      this,
      () => Server.Dig[request](waiting()),
      isAnswered => isAnswered || waiting() || this.hide(),
    );
  }
}
