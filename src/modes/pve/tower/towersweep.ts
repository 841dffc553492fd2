/*
 * Runs the sweeping of the Lamp Tower and the sale of further sweeps. With sweeps left, the button
 * asks the server for the goods; without, it leads to the same offer as the plus button. A
 * purchase goes from the buy tip through buy() to the server, and its reply comes back as an event
 * to onBought. Counts and prices are worked out from the record at each use, so nothing here can
 * go stale.
 */
import { vipmanager } from '../../../commerce/prestige/vipmanager';
import type { Button, Label, Node, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb, type TextName, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { askServer } from '../../../net/waiting';
import { LAMP_TOWER } from '../../../rules/challenges';
import { COST_COUNT_TYPE } from '../../../rules/constants';
import { goodsOf } from '../../../rules/eventgoods';
import type { advertbutton } from '../../../widgets/advertbutton';
import { showGoods } from '../../../widgets/icons/goods';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { checkIngots } from '../../../widgets/obtain/paying';
import type { buytip } from '../../../widgets/popups/buytip';
import { towermanager } from './towermanager';

const record = () => towermanager.instance.getTowerDB(LAMP_TOWER);
/**
 * The price of the next purchase: with 2 bought, that of the third.
 */
const price = () => clientdb.instance.getCostCountByTypeAndTime(COST_COUNT_TYPE.TOWER_SWEEP, record().buySweeps + 1);
/**
 * With 5 purchases allowed and 2 made, 3 are left. It stops at 0 should the allowance be smaller
 * than what was bought.
 */
const toBuy = () => Math.max(0, vipmanager.instance.getCountByType('towerBuyTimes') - record().buySweeps);

/** The foot of the Lamp Tower: what its highest floor brings again, and more sweeps for Ingots. */
export class towersweep extends basecomponent {
  text_for!: Part<Label>;
  text_sweeps!: Part<Label>;
  lv_gains!: Part<hvlistview>;
  btn_add!: Part<Button>;
  btn_ad!: Part<advertbutton>;
  btn_sweep!: Part<Button>;
  point!: Part<Node>;

  private _buyTips?: buytip;

  override onLoad(): void {
    super.onLoad();
    this.btn_sweep.onClick(() => this.sweep());
    this.btn_add.onClick(() => this.offerMore('noPurchasesLeftToday'));
    this.btn_ad.onClaim(claim => claim(LAMP_TOWER));
    this.addEvt(NET_EVT.TOWER_BUY_SWEEPS_COUNT, this.onBought);
    this.keepDrawn(this.refresh);
  }

  private refresh(): void {
    const { floor, sweeps } = record();
    // Before the first floor is cleared the record says 0, which has no row; floor 1 is shown as a
    // foretaste.
    const row = towermanager.instance.getFloor(LAMP_TOWER, floor || 1)!;
    this.text_for.text = text('sweepTowerFloorFor', row.floor);
    this.text_sweeps.text = text('towerSweepsLeft') + sweeps;
    showGoods(this.lv_gains, goodsOf(row, 'cleanReward', 'cleanNum'));
    // Both ways to sweep need a cleared floor: the button goes dead, the advert button vanishes.
    this.btn_sweep.interactable = this.btn_ad.node.active = floor > 0;
    this.point.active = towermanager.instance.isCanSweeps(LAMP_TOWER);
  }

  private sweep(): void {
    // The floor is above 0 here, as refresh keeps the button dead until then.
    if (record().sweeps > 0) askForGoods(this.btn_sweep, () => Server.Tower.sweeps(LAMP_TOWER, record().floor));
    else this.offerMore('noTowerSweepsLeft');
  }

  /**
   * The arguments for the buy tip, made anew at each call. showBuyTip and setData take them in the
   * same order.
   */
  private offer = () => [text('askBuyOneMore', price()), text('purchasesLeftToday', toBuy()), () => this.buy(), toBuy()] as const;

  private offerMore(refusal: TextName): void {
    // The refusal is chosen by the caller, because a player who pressed sweep has to hear
    // something else than one who pressed plus.
    if (!toBuy()) tipsmanager.instance.refuse(text(refusal));
    else
      tipsmanager.instance.showBuyTip(...this.offer(), tip => {
        this._buyTips = tip as buytip;
      });
  }

  private buy(): void {
    // The price is worked out again at the press, since the tip may have stayed open over an
    // earlier purchase. If the Ingots don't suffice, nothing is sent.
    if (checkIngots(price())) askServer(this, () => Server.Tower.buySweepsCount());
  }

  private onBought(): void {
    tipsmanager.instance.flyMsg(text('shopPurchaseDone'));
    // A tip still open is filled again with the next price and the purchases left; one that was
    // closed meanwhile is no longer valid and is left alone.
    if (this._buyTips?.isValid) this._buyTips.setData(...this.offer());
  }
}
