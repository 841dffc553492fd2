import { Button, Label, type Node, type Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { hvlistview } from '../../widgets/lists/hvlistview';

/** shopType: whatever number the tab stands for. */
export interface ShopTab {
  shopType: number;
  name?: string;
}

/** One tab of a row that scrolls: a shop, a privilege pack, a level of prestige. */
export class shopitem extends basecomponent {
  node_nor!: Part<Node>;
  node_sel!: Part<Node>;
  redPoint!: Part<Node>;

  private shopType = 0;
  private tapped?: (shopType: number) => void;

  override onLoad(): void {
    super.onLoad();
    this.get(Button)!.onClick(() => this.tapped?.(this.shopType));
  }

  setData({ shopType, name = '' }: ShopTab): void {
    this.shopType = shopType;
    this.node.name = `tab_${shopType}`;
    for (const look of [this.node_nor, this.node_sel]) look.child('text')!.get(Label)!.text = name;
  }
  choose(isSelected: boolean): void {
    this.node_sel.active = isSelected;
    this.node_nor.active = !isSelected;
  }
  setFunc(tapped: (shopType: number) => void): void {
    this.tapped = tapped;
  }
}

/** Fills a tabRow(). A tab that the edge cuts comes into sight when it is tapped. */
export function showTabs(row: hvlistview, tabs: readonly ShopTab[], chosen: number, choose: (id: number) => void, isWaiting?: (id: number) => boolean): void {
  row.show(tabs, shopitem, (item, tab, index) => {
    item.setData(tab);
    item.choose(tab.shopType === chosen);
    item.setFunc(id => {
      const [own, all] = [item.node.worldBox(), row.node.worldBox()];
      if (own.x < all.x || own.x + own.w > all.x + all.w) scrollToTab(row, index);
      if (id !== chosen) choose(id);
    });
    item.redPoint.active = !!isWaiting?.(tab.shopType);
  });
}

/** Brings a tab into sight, with two before it. */
export const scrollToTab = (row: hvlistview, index: number): void => row.scrollToItem(Math.max(0, index - 2));
