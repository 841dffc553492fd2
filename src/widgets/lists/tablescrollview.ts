// A column of tabs and, beside it, the entries of the chosen one. An event fills it:
//   emit(WIDGET_EVT.TABLE_VIEW, [tabcell, entrycell, [{ name: 'Swords', arr: [sword, sabre] }, …]]);
import { type Class, instantiate, type Node, type Prefab } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { WIDGET_EVT } from '../../foundation/eventdef';
import type { renderbase } from '../../foundation/renderbase';

/** The data of one tab, which its cell receives whole; arr holds the tab's entries. */
export interface TabRecord {
  arr?: readonly unknown[];
}

const DOWNWARDS = 1;

export class tablescrollview extends basecomponent {
  // set by the layout: 1 is the column of tabs, 2 that of entries
  itemPrefab1!: Prefab;
  itemPrefab2!: Prefab;
  tablesv!: Node;
  showsv!: Node;
  /** The distance from one cell to the next. */
  scrollSpace1 = 0;
  scrollSpace2 = 0;
  /** 1 lays the cells downwards, anything else to the right. */
  scrollmod1 = 0;
  scrollmod2 = 0;

  private selectNum = 0;
  private table1Data: readonly TabRecord[] = [];
  private type2!: Class<renderbase>;
  private tabs: renderbase[] = [];
  private readonly entries: renderbase[] = [];

  override onEnable(): void {
    super.onEnable();
    this.addEvt(WIDGET_EVT.TABLE_VIEW, (values: Parameters<tablescrollview['initData']>) => this.initData(...values));
  }
  override onDisable(): void {
    this.removeEvt(WIDGET_EVT.TABLE_VIEW);
    this.selectNum = 0;
    this.table1Data = [];
    this.clear();
  }

  initData(type1: Class<renderbase>, type2: Class<renderbase>, records?: readonly TabRecord[]): void {
    if (!records?.[0]) return;
    this.clear();
    this.table1Data = records;
    this.type2 = type2;
    this.tabs = records.map((record, index) => {
      const tab = addCell(this.tablesv, this.itemPrefab1, index, this.scrollSpace1, this.scrollmod1).get(type1)!;
      tab.updateData(record);
      tab.node.on('touchend', () => this.checkTable(index));
      return tab;
    });
    this.checkTable(this.selectNum < records.length ? this.selectNum : 0);
  }

  /** Chooses a tab. setselect gets true for every tab but the chosen one; a tab without entries leaves those of the last one on show. */
  checkTable(index: number): void {
    this.selectNum = index;
    for (const [i, tab] of this.tabs.entries()) tab.setselect(i !== index);
    const records = this.table1Data[index]?.arr;
    if (!records) return;
    for (const spare of this.entries.splice(records.length)) spare.node.destroy();
    records.forEach((record, i) => {
      this.entries[i] ??= addCell(this.showsv, this.itemPrefab2, i, this.scrollSpace2, this.scrollmod2).get(this.type2)!;
      this.entries[i].updateData(record);
    });
  }

  private clear(): void {
    for (const cell of [...this.tabs.splice(0), ...this.entries.splice(0)]) cell.node.destroy();
  }
}

function addCell(column: Node, prefab: Prefab, index: number, space: number, direction: number): Node {
  const cell = column.addChild(instantiate(prefab));
  const distance = Math.floor(space / 2) + index * space;
  if (direction === DOWNWARDS) cell.setPosition(0, -distance);
  else cell.setPosition(distance, 0);
  return cell;
}
