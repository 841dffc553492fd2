// What's new, as the login server tells it.
import { Button, type Part, type RichText, type ScrollView } from '../engine';
import { basetip } from '../foundation/basetip';
import { text } from '../foundation/clientdb';
import { logindata } from '../net/logindata';
import { fillCells, lightTab } from './cells';

export class noticetips extends basetip {
  btn_close!: Part<Button>;
  tabs!: Part<ScrollView>;
  cell_tab!: Part<Button>;
  lv_notice!: Part<ScrollView>;
  noticetxt!: Part<RichText>;

  private readonly notices = logindata.instance.noticedata ?? [];
  private shown = -1;

  override onLoad(): void {
    super.onLoad();
    this.btn_close.onClick(() => this.close());
    fillCells(this.tabs, this.cell_tab.node, this.notices, (cell, { title }, index) => {
      const button = cell.get(Button)!;
      button.text = title;
      button.onClick(() => {
        if (index === this.shown) return;
        this.showNotice(index);
      });
    });
    this.showNotice(0);
  }

  private showNotice(index: number): void {
    this.shown = index;
    lightTab(this.tabs, index);
    this.noticetxt.text = this.notices[index]?.arr[0] ?? text(600007);
    this.noticetxt.updateNow();
    this.lv_notice.content.height = Math.max(this.lv_notice.node.height, this.noticetxt.node.height + 24);
    this.lv_notice.scrollToTop();
  }
}
