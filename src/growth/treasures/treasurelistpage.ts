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

  private readonly opened = new Set<hvlistview>();

  override onLoad(): void {
    super.onLoad();
    this.kinds.setTabTitleList([text('treasureSets'), text('treasureSingles')]);
    this.kinds.setTabClickFunc(() => this.redraw());
    this.kinds.gotoTab(SUITS);
  }

  override updatePage(): void {
    this.keepDrawn(this.updateView);
  }

  updateView(): void {
    const treasures = treasuremanager.instance;
    const [suits, singles] = [treasures.getSuits(), treasures.getSingleIDs()];
    const isSuits = this.kinds.getCurTabIdx() === SUITS;
    this.lv_suits.node.active = isSuits;
    this.lv_singles.node.active = !isSuits;
    const canAnyGrow = (suit: object) => membersOf(suit).some(treasures.canGrow);
    if (isSuits) {
      this.lv_suits.show(suits, treasuresuitcell, (cell, suit) => cell.setData(suit));
      this.openAt(this.lv_suits, suits.findIndex(canAnyGrow));
    } else {
      this.lv_singles.show(singles, treasurecell, (cell, id) => cell.setData(id));
      this.openAt(this.lv_singles, Math.floor(singles.findIndex(treasures.canGrow) / this.lv_singles.columns));
    }
    this.kinds.showRedPoint(SUITS, suits.some(canAnyGrow));
    this.kinds.showRedPoint(SINGLES, singles.some(treasures.canGrow));
  }

  /** A list opens where something can be had or raised, if anything can, and stays then where the player scrolls it. */
  private openAt(list: hvlistview, line: number): void {
    if (!this.opened.has(list)) list.scrollToItem(Math.max(0, line));
    this.opened.add(list);
  }
}
