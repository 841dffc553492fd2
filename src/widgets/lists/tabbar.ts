import { Button, type Node, type Part, setGray } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { baseview } from '../../foundation/baseview';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { labelOf } from '../icons/iconparts';

/** One title a tab, by its number. */
export type TabTitles = readonly string[] | Readonly<Record<number, string>>;

interface Tab {
  node: Node;
  index: number;
  isGray: boolean;
  /** The message that says why the tab can't be chosen. */
  msg: string;
}

/** Base of both rows of tabs: they show titles and tell which one is chosen; the screen shows the page. */
export abstract class tabbar extends baseview {
  tab_list!: Part<Node>;

  protected readonly tabCellList: Tab[] = [];
  private clickfunc: ((index: number) => void) | null = null;
  private _curTabIdx = -1;

  /** Shows the first tabs with these titles, made from the template where there are too few, and hides the others. */
  protected showTitles(titles: TabTitles, template: Node, isFirstBelow = false): Tab[] {
    const shown = Object.entries(titles).map(([key, title], k) => {
      const tab = this.tabCellList[k] ?? this.make(template, isFirstBelow);
      tab.index = Number(key);
      tab.node.name = `tab_${key}`;
      this.gray(tab, false);
      for (const look of LOOKS) labelOf(tab.node.child(look)!, 'text').text = title;
      this.light(tab);
      return tab;
    });
    this.tabCellList.forEach((tab, k) => {
      tab.node.active = k < shown.length;
      if (!tab.node.active) tab.index = Number.NaN; // no number finds a hidden tab
    });
    return shown;
  }

  private make(template: Node, isFirstBelow: boolean): Tab {
    const tab: Tab = { node: template.clone(), index: -1, isGray: false, msg: '' };
    this.tab_list.addChild(tab.node, isFirstBelow ? 0 : undefined);
    this.tabCellList.push(tab);
    tab.node.get(Button)!.onClick(() => {
      audiomanager.instance.palyButtonEffect();
      this.gotoTab(tab.index);
    });
    return tab;
  }

  /** Stretches a tab with its two looks and their words. */
  protected resize({ node }: Tab, width: number): void {
    node.width = width;
    node.child('lock')!.x = 8 - width / 2;
    for (const look of LOOKS) {
      const ground = node.child(look)!;
      ground.width = width;
      ground.child('text')!.width = width - 20;
    }
  }

  /** Sets the callback that gets the number of each tab that is chosen. */
  setTabClickFunc(callback: (index: number) => void): void {
    this.clickfunc = callback;
  }

  /**
   * Chooses a tab; the chosen one again only by force: gotoTab(0, true) shows the first page.
   * In a screen to which the player comes back, the first call chooses the tab that he left.
   */
  gotoTab(asked: number, isForced = false): void {
    const index = this._curTabIdx < 0 ? (this.leftTab() ?? asked) : asked;
    const tab = this.tabAt(index);
    if (!tab) return;
    if (tab.isGray && tab.msg) {
      tipsmanager.instance.flyMsg(tab.msg);
      return;
    }
    if (index === this._curTabIdx && !isForced) return;
    this._curTabIdx = index;
    if (this.place) scenemanager.instance.setLeaveTab(this.place, index);
    for (const each of this.tabCellList) this.light(each);
    this.clickfunc?.(index);
  }
  private leftTab(): number | undefined {
    const left = scenemanager.instance.getCurViewData()?.params.leftTabs?.[this.place];
    const tab = left === undefined ? undefined : this.tabAt(left);
    return tab?.isGray ? undefined : tab?.index;
  }
  /** The names of the nodes from the current view down to this row; empty for the row of a pop-up, to which nobody comes back. */
  private get place(): string {
    const view = scenemanager.instance.getCurViewData()?.rootNode;
    const names: string[] = [];
    for (let node: Node | null = this.node; node; node = node.parent) {
      if (node === view) return names.join('/');
      names.unshift(node.name);
    }
    return '';
  }
  private light({ node, index }: Tab): void {
    node.child('node_sel')!.active = index === this._curTabIdx;
    node.child('node_nor')!.active = index !== this._curTabIdx;
  }

  /** A gray tab with a message can't be chosen: a touch says why. */
  setBtnTabShowGray(index: number, isGray: boolean, msg = ''): void {
    const tab = this.tabAt(index);
    if (tab) this.gray(tab, isGray, msg);
  }
  private gray(tab: Tab, isGray: boolean, msg = ''): void {
    if (tab.isGray !== isGray) setGray(tab.node, isGray);
    tab.node.child('lock')!.active = isGray && !!msg;
    Object.assign(tab, { isGray, msg });
  }

  /** A red point on the tab's upper right corner, or none. */
  showRedPoint(index: number, isWaiting: boolean): void {
    const node = this.getTabButton(index);
    if (node) uihelper.instance.addRedPoint(node, { x: node.width / 2 - 12, y: 22 }, 1, point => (point.active = isWaiting));
  }

  getBtnTabIsGray = (index: number): boolean => this.tabAt(index)?.isGray ?? false;
  getTabButton = (index: number): Node | undefined => this.tabAt(index)?.node;
  /** The chosen tab's number; -1 until one is chosen. */
  getCurTabIdx = (): number => this._curTabIdx;

  private tabAt(index: number): Tab | undefined {
    return this.tabCellList.find(tab => tab.index === index);
  }
}
const LOOKS = ['node_nor', 'node_sel'] as const;
