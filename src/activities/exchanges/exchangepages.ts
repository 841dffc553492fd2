// Pages on which goods are had for an item, each row so many times.
import type { ExchangeRow } from '../../../content/events/exchanges';
import type { ById } from '../../../content/records';
import type { Label, Part, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { countOf } from '../../foundation/clientdb';
import { uihelper } from '../../foundation/uihelper';
import { Server } from '../../net/csdefmanager';
import { goodsOf } from '../../rules/eventgoods';
import { chooseOne } from '../../widgets/icons/goods';
import { listpage } from '../pieces/eventpage';
import { packrow } from '../pieces/packrow';
import { isListed } from '../pieces/rows';

/** Base of the exchange pages. Used-up rows come first. */
abstract class exchangepage extends listpage<ById<number>, ExchangeRow> {
  protected get rows(): ExchangeRow[] {
    return this.event.cases;
  }

  updateView(): void {
    // A row that was never used has no progress entry and counts as 0: a limit of 5 with 2 used
    // leaves 3.
    const leftOf = (row: ExchangeRow) => row.number_of_times - (this.event.progress[row.number_1] ?? 0);
    // Used-up rows compare as 0 and the others as 1, which puts them first; within each group the
    // order stays.
    const rows = this.rows.sort((a, b) => Number(leftOf(a) > 0) - Number(leftOf(b) > 0));
    this.lv_cell.show(rows, packrow, (cell, row) =>
      cell.show({
        name: row.desc,
        goods: goodsOf(row),
        quality: row.quality,
        left: leftOf(row),
        limit: row.number_of_times,
        item: row.costID,
        price: Number(row.realCostNum),
        was: Number(row.costNum) === Number(row.realCostNum) ? undefined : Number(row.costNum),
        buy: () => this.buy(row),
      }),
    );
    // Starts the list behind the used-up rows: with 3 of 10 used up, the fourth row comes first in
    // view and the rest are reached by scrolling back.
    this.lv_cell.openAfter(rows.filter(row => leftOf(row) <= 0).length);
  }

  private buy(row: ExchangeRow): void {
    const goods = goodsOf(row);
    // The last argument tells the server which goods were chosen; 0 stands for a row without a
    // choice.
    const exchange = (choose: number) => Server.ActivityDaily.exchangeObject(this.event.id, row.number_1, choose);
    // Places count from 1, hence the minus 1. What is sent is the first element of the chosen
    // entry, not its place.
    if (row.optional) chooseOne(goods, place => exchange(goods[place - 1][0]));
    else exchange(0);
  }
}

/** Last Prices, an ordinary exchange. */
export class activity5 extends exchangepage {}
/** The exchange of a theme week. */
export class themedisstore extends exchangepage {}

/** An exchange that also shows how much of its currency the player has. */
export class convert extends exchangepage {
  img_cost!: Part<Sprite>;
  text_cost!: Part<Label>;

  /**
   * The base reads its rows through this getter too, so the list and the currency display agree on
   * which rows count.
   */
  protected override get rows(): ExchangeRow[] {
    return super.rows.filter(isListed);
  }

  override updateView(): void {
    super.updateView();
    // The first listed row decides which currency is shown for the whole page.
    const [first] = this.rows;
    this.img_cost.node.active = this.text_cost.node.active = !!first;
    // With no listed row there is no currency to read, so the picture and the amount stay hidden.
    if (!first) return;
    this.img_cost.path = uihelper.instance.getIconResByID(first.costID);
    this.text_cost.text = intToString(countOf(first.costID));
  }
}
