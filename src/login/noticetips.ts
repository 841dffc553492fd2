// The pop-up with the login server's news.
import type { Button, Part, RichText, ScrollView, Sprite } from '../engine';
import { basetip } from '../foundation/basetip';
import { text } from '../foundation/clientdb';
import { logindata } from '../net/logindata';
import type { hvlistview } from '../widgets/lists/hvlistview';
import { fitToTabs } from './fittotabs';
import { sidetab } from './sidetab';

export class noticetips extends basetip {
  panel!: Part<Sprite>;
  btn_close!: Part<Button>;
  tabs!: Part<hvlistview>;
  ground!: Part<Sprite>;
  lv_notice!: Part<ScrollView>;
  noticetxt!: Part<RichText>;

  private readonly notices = logindata.instance.noticedata ?? [];

  override onLoad(): void {
    super.onLoad();
    this.btn_close.onClick(() => this.close());
    // Shows every notice once to measure it. The extra 0 in front makes sure that something is
    // measured without any news; two notices give the indexes 0, 0, 1.
    const lengths = [0, ...this.notices.keys()].map(index => this.showNotice(index));
    fitToTabs(this, this.tabs, this.lv_notice, lengths, this.panel.node, this.ground.node);
    // Measuring leaves the last notice on display, so the first one is selected again.
    this.showNotice(0);
  }

  /** Returns the height that the text needs. */
  private showNotice(shown: number): number {
    this.tabs.show(this.notices, sidetab, (cell, { title }, index) => cell.show(title, index === shown, () => this.showNotice(index)));
    this.noticetxt.text = this.notices[shown]?.arr[0] ?? text('noNewsYet');
    this.noticetxt.updateNow();
    const height = this.noticetxt.node.height + 24;
    // The content is at least as high as the view: at a view height of 830, a text of 500 needs
    // 524 and gets 830, while one of 900 gets 924.
    this.lv_notice.content.height = Math.max(this.lv_notice.node.height, height);
    this.lv_notice.scrollToTop();
    return height;
  }
}
