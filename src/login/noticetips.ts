// The pop-up with the login server's news.
import type { Button, Part, RichText, ScrollView } from '../engine';
import { basetip } from '../foundation/basetip';
import { text } from '../foundation/clientdb';
import { logindata } from '../net/logindata';
import type { hvlistview } from '../widgets/lists/hvlistview';
import { sidetab } from './sidetab';

export class noticetips extends basetip {
  btn_close!: Part<Button>;
  tabs!: Part<hvlistview>;
  lv_notice!: Part<ScrollView>;
  noticetxt!: Part<RichText>;

  private readonly notices = logindata.instance.noticedata ?? [];

  override onLoad(): void {
    super.onLoad();
    this.btn_close.onClick(() => this.close());
    this.showNotice(0);
  }

  private showNotice(shown: number): void {
    this.tabs.show(this.notices, sidetab, (cell, { title }, index) => cell.show(title, index === shown, () => this.showNotice(index)));
    this.noticetxt.text = this.notices[shown]?.arr[0] ?? text('noNewsYet');
    this.noticetxt.updateNow();
    this.lv_notice.content.height = Math.max(this.lv_notice.node.height, this.noticetxt.node.height + 24);
    this.lv_notice.scrollToTop();
  }
}
