import type { Part } from '../../engine';
import type { basepagecontent } from '../../foundation/basepagecontent';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { type TextName, text } from '../../foundation/clientdb';
import type { c_uitablistNew } from '../../widgets/lists/c_uitablistNew';
import { type ItemDrawKind, isDrawWaiting } from './draws';
import type { itemdrawpage } from './itemdrawpage';

export interface Collection {
  system: number;
  /** Texts of the two tabs. */
  titles: readonly [own: TextName, draw: TextName];
  draw: ItemDrawKind;
  /** Whether the first tab has a red point. */
  isWaiting(): boolean;
}
const [OWN, DRAW] = [0, 1];

/** A screen of two tabs: what the player has of something, and the draw that brings more. It opens on the draw. */
export abstract class collectionview extends baseview {
  node_top!: Part<basetopview>;
  tabs!: Part<c_uitablistNew>;
  page_draw!: Part<itemdrawpage>;
  abstract page_own: basepagecontent;

  private collection!: Collection;

  protected setUp(collection: Collection): void {
    this.node_top.setHelpCfg(collection.system);
    this.tabs.setTabTitleList(collection.titles.map(name => text(name)));
    this.tabs.setTabClickFunc(tab => {
      this.page_own.node.active = tab === OWN;
      this.page_draw.node.active = tab === DRAW;
      if (tab === OWN) this.page_own.updatePage();
    });
    this.collection = collection;
    this.page_draw.setDraw(collection.draw);
    this.keepDrawn(this.updateView);
  }

  override receive(_params: object): void {
    this.showPage(false);
  }

  protected showPage(isOwn: boolean): void {
    this.tabs.gotoTab(isOwn ? OWN : DRAW);
  }

  updateView(): void {
    this.tabs.showRedPoint(OWN, this.collection.isWaiting());
    this.tabs.showRedPoint(DRAW, isDrawWaiting(this.collection.draw));
  }
}
