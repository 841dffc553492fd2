/*
 * Shows the treasures under two tabs, one for sets and one for treasures outside any set, with a
 * red point on a tab where something can be activated or raised. A tab click leads to updatePage,
 * which first has updateView fill the open tab's list and then scrolls to the first entry that can
 * grow. Both steps ask treasuremanager afresh, so the page keeps no treasure data of its own.
 */
import type { Part } from '../../engine';
import { basepagecontent } from '../../foundation/basepagecontent';
import { text } from '../../foundation/clientdb';
import { membersOf } from '../../rules/treasures';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { treasurecell } from './treasurecell';
import { treasuremanager } from './treasuremanager';
import { treasuresuitcell } from './treasuresuitcell';

const [SUITS, SINGLES] = [0, 1];

/** All treasures: those of sets, and those that belong to none. */
export class treasurelistpage extends basepagecontent {
  kinds!: Part<c_uitablist>;
  lv_suits!: Part<hvlistview>;
  lv_singles!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    this.kinds.setTabTitleList([text('treasureSets'), text('treasureSingles')]);
    this.kinds.gotoTab(SUITS);
    this.kinds.setTabClickFunc(() => this.updatePage());
  }

  /** The red points lead here, so the list goes to where something can be had or raised, if anything can. */
  override updatePage(): void {
    this.keepDrawn(this.updateView);
    // These can be taken off the manager because they are arrow-function fields bound to it; as
    // ordinary methods they would lose their this.
    const { getSuits, getSingleIDs, canGrow } = treasuremanager.instance;
    // Sets scroll by their own index, singles by row: with 4 columns, index 9 gives row 2. With no
    // match, findIndex gives -1, and the rounding down keeps it -1.
    if (this.kinds.getCurTabIdx() === SUITS) this.lv_suits.scrollToItem(getSuits().findIndex(suit => membersOf(suit).some(canGrow)));
    else this.lv_singles.scrollToItem(Math.floor(getSingleIDs().findIndex(canGrow) / this.lv_singles.columns));
  }

  updateView(): void {
    const treasures = treasuremanager.instance;
    const [suits, singles] = [treasures.getSuits(), treasures.getSingleIDs()];
    const isSuits = this.kinds.getCurTabIdx() === SUITS;
    this.lv_suits.node.active = isSuits;
    this.lv_singles.node.active = !isSuits;
    if (isSuits) this.lv_suits.show(suits, treasuresuitcell, (cell, suit) => cell.setData(suit));
    else this.lv_singles.show(singles, treasurecell, (cell, id) => cell.setData(id));
    // Both points are worked out whichever tab is open, since the closed tab must show its mark
    // too.
    this.kinds.showRedPoint(SUITS, suits.flatMap(membersOf).some(treasures.canGrow));
    this.kinds.showRedPoint(SINGLES, singles.some(treasures.canGrow));
  }
}
