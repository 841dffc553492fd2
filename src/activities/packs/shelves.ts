// Screens that list an event's packs. They differ in where they stand and in their order.
import type { PackRow } from '../../../content/events/packs';
import type { Label, Node, Part, Sprite } from '../../engine';
import { playerdata } from '../../main/player/playerdata';
import { Server } from '../../net/csdefmanager';
import { EVENT } from '../../rules/events';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { activitydata } from '../activitydata';
import { activitymamanager } from '../activitymamanager';
import { allTasksFirst } from '../pieces/activitycell2';
import { bannertip } from '../pieces/bannertip';
import { eventpage } from '../pieces/eventpage';
import { packrow } from '../pieces/packrow';
import { isListed, packOf } from '../pieces/rows';

type Order = (a: PackRow, b: PackRow) => number;
const bySort: Order = (a, b) => a.sort - b.sort;

/** Fills the list with an event's packs, leaving out those that table giftPack lacks. */
function showPacks(list: hvlistview, { id, cases, bought }: activitydata<object, PackRow>, order?: Order): void {
  const rows = cases.filter(row => isListed(row) && packOf(row.giftId)).sort((a, b) => order?.(a, b) || a.number_1 - b.number_1);
  list.show(rows, packrow, (cell, { giftId, number_1: packageID, buyCount: limit, quality }) => {
    const { name, goods, price, topupID, row } = packOf(giftId)!;
    const buy = () => playerdata.instance.queryOrderID({ topupID, actID: id, packageID });
    cell.show({ name, goods, price, quality: quality ?? row.type, limit, left: limit - (bought[packageID] ?? 0), buy });
  });
}

abstract class shelfpage extends eventpage<object, PackRow> {
  lv_cell!: Part<hvlistview>;

  protected abstract readonly order: Order;

  updateView(): void {
    showPacks(this.lv_cell, this.event, this.order);
  }
}
/** A shelf of packs in their configured order. */
export class activity16 extends shelfpage {
  protected readonly order = bySort;
}
/** Packed Lunch, a shelf with the row for finishing all others first. */
export class activity27 extends shelfpage {
  protected readonly order: Order = allTasksFirst;
}
/** The packs of a theme week, by their number. */
export class themegift extends shelfpage {
  protected readonly order: Order = (a, b) => a.number - b.number;
}

/** The daily packs, a page of the top-up view. It finds its event by itself. */
export class layer_daygift extends shelfpage {
  img_top!: Part<Sprite>;
  text_name!: Part<Label>;
  node_none!: Part<Node>;

  protected readonly order = bySort;

  override start(): void {
    super.start();
    this.keepAsked(() => Server.ActivityDaily.queryDailyDB());
  }

  override updateView(): void {
    const record = Object.values(activitymamanager.instance.activityControlConfig).find(({ indexType }) => indexType === SYS_VIEW_ENUM.RECHARGE);
    this.event = new activitydata(record?.activity ?? 0);
    this.node_none.active = !record;
    this.img_top.node.active = !!record;
    if (record) this.img_top.path = `ui/${record.picture_resources}`;
    this.text_name.text = this.event.name;
    super.updateView();
  }
}

/** A sale in a pop-up of its own. No screen leads to it. */
export class discountsgifttip extends bannertip<object, PackRow> {
  lv_cell!: Part<hvlistview>;

  protected readonly tp = EVENT.CLEARANCE;
  protected readonly about = 'whileStocksLast';

  protected showBody(): void {
    showPacks(this.lv_cell, this.event);
  }
}
