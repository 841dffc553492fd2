// The age notice, the user agreement or the privacy text.
import type { Label, Part, RichText, ScrollView } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { AssetType } from '../../foundation/resmanager';
import { configEnum, SDK_ENUM } from '../../foundation/urlconfig';

/** Endings of the text files by channel; every file exists for the agreement and for the privacy text. */
const FILES: Partial<Record<SDK_ENUM, readonly [agreement: string, privacy: string]>> = {
  [SDK_ENUM.Vantor_Android_DC]: ['fuwuxieyi_android', 'yinsixieyi_android'],
  [SDK_ENUM.Sylvek_tap_android]: ['yonghuxieyi_tap', 'yinsizhengce_tap'],
  [SDK_ENUM.Sylvek_tap_android_ml]: ['yonghuxieyi_mailiang', 'yinsizhengce_mailiang'],
  [SDK_ENUM.Sylvek_tap_android_yh]: ['yonghuxieyi_yinghe', 'yinsizhengce_yinghe'],
  [SDK_ENUM.Ostrel_QZ_WEB]: ['fuwuxieyi_yhxy', 'yinsixieyi_yhxy'],
};
const OTHERS = ['fuwuxieyi_qq', 'yinsixieyi_qq'] as const;
const AGE = 1;
const AGREEMENT = 2;

export class agetip extends basetip {
  text_title!: Part<Label>;
  lv_scroll!: Part<ScrollView>;
  text_show!: Part<RichText>;

  override receive(mode: number): void {
    if (mode === AGE) {
      this.showText(text('ageNoticeText'));
      return;
    }
    const kind = mode === AGREEMENT ? 0 : 1;
    this.text_title.text = text(kind ? 'privacyPolicy' : 'userAgreement');
    this.showFile((FILES[configEnum.getChannel() as SDK_ENUM] ?? OTHERS)[kind], OTHERS[kind]);
  }

  /** A channel that has no text of its own shows the common one. */
  private showFile(name: string, otherwise?: string): void {
    this.loadResource(AssetType.TextAsset, `config/${name}`, (_, asset) => {
      if (asset) this.showText(asset.text.replaceAll('\r', '').trim());
      else if (otherwise) this.showFile(otherwise);
    });
  }

  private showText(text: string): void {
    this.text_show.text = text.replaceAll('\n', '<br/>');
    this.text_show.updateNow();
    this.lv_scroll.content.height = Math.max(this.lv_scroll.node.height, this.text_show.node.height + 24);
    this.lv_scroll.scrollToTop();
  }
}
