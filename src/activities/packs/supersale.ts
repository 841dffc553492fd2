/*
 * Draws the hero sale from the event's single settings row, its extra rows (the packs) and the
 * player's record in the top-up store. The choice of hero decides which shard goes into the packs.
 * Choosing sends a request to the server and buying places an order; neither changes the page
 * itself, which is drawn from the store by updateView.
 */
import type { SalePackRow, SaleRow } from '../../../content/events/packs';
import type { Button, Label, Node, Part } from '../../engine';
import { clientdb, text } from '../../foundation/clientdb';
import { qualityColour } from '../../foundation/qualitycolour';
import { tipsmanager } from '../../foundation/tipsmanager';
import { playerdata } from '../../main/player/playerdata';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { goodsOf } from '../../rules/eventgoods';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { activitymamanager } from '../activitymamanager';
import { eventpage } from '../pieces/eventpage';
import { packrow } from '../pieces/packrow';
import { priceOf } from '../pieces/rows';

/** Packs with shards of a hero whom the player names. While none is bought, all can be had for one price. */
export class supersale extends eventpage<object, SaleRow, SalePackRow> {
  hero!: Part<c_icon>;
  text_name!: Part<Label>;
  btn_change!: Part<Button>;
  btn_buy!: Part<Button>;
  text_btn!: Part<Label>;
  node_all!: Part<Node>;
  lv_cell!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    // Row and choice are read at the press, so the pop-up gets the current ones.
    this.btn_change.onClick(() =>
      tipsmanager.instance.showActivitySuperSaleChooseTip({
        heroList: this.row.option_pet,
        chooseId: this.chosen,
        callBack: hero => Server.ActivityDaily.superSaleChoosePet(this.event.id, hero),
      }),
    );
    this.btn_buy.onClick(() => askServer(this.btn_buy, () => this.order(this.row.cost)));
  }

  /**
   * The settings stand under key 1. An ended event has no rows, so this can be undefined despite
   * its type; updateView checks for that first.
   */
  private get row(): SaleRow {
    return this.event.casesByKey[1];
  }
  /**
   * The empty fallback makes a player without a record look like one who has neither chosen nor
   * bought.
   */
  private get record() {
    return activitymamanager.instance.getTopupDB()[this.event.id] ?? {};
  }
  /**
   * Without a choice, or with 0, the first hero on offer counts as chosen.
   */
  private get chosen(): number {
    return this.record.chooseID || this.row.option_pet[0];
  }
  /**
   * Without a packageID the order is for all packs at once; with one, for that pack alone.
   */
  private order(topupID: number, packageID?: number): void {
    playerdata.instance.queryOrderID({ topupID, actID: this.event.id, packageID });
  }

  updateView(): void {
    if (!this.row) return;
    const { option_pet, option_item, cost } = this.row;
    const { discount, data = [] } = this.record;
    const hero = this.hero.setItemId(this.chosen)?.getBase();
    this.hero.enableIconClick();
    this.text_name.text = hero?.name ?? '';
    this.text_name.color = qualityColour(hero?.quality ?? 1, 'paper');
    this.text_btn.text = text('buySale', priceOf(cost) ?? 0);
    this.node_all.active = !discount;
    // The two option lists run in parallel: if option_pet is [11, 12, 13] and 12 is chosen, the
    // shard is option_item[1]. A hero not in the list gives index -1 and so item 0.
    const item3 = option_item[option_pet.indexOf(this.chosen)] ?? 0;
    // item3 is spread in last, so the chosen shard replaces whatever the pack's row has there.
    // Each pack can be bought once: left drops to 0 when the record has an entry with its ID and a
    // truthy state.
    this.lv_cell.show(this.event.extra, packrow, (cell, pack) =>
      cell.show({
        name: clientdb.instance.getConfigTextByID(pack.name),
        goods: goodsOf({ ...pack, item3 }, 'item', 'num'),
        quality: 2 + pack.id,
        left: data.some(({ ID, state }) => ID === pack.id && state) ? 0 : 1,
        limit: 1,
        price: priceOf(pack.cost) ?? 0,
        buy: () => this.order(pack.cost, pack.id),
      }),
    );
  }
}
