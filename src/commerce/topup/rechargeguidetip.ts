/*
 * Shows the support number and copies it on request. Everything is set up once in onLoad, as
 * nothing in the pop-up changes while it is open.
 */
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { sdkmanager } from '../../net/sdkmanager';

const MASK_OPACITY = 100;

/** Whom to call when a payment has gone wrong. */
export class rechargeguidetip extends basetip {
  text_contact!: Part<Label>;
  btn_copy!: Part<Button>;
  btn_close!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.setMaskUIOpacity(MASK_OPACITY);
    this.closeWith(this.btn_close);
    // Label and clipboard take the same value, so what is copied is the bare number without the
    // sentence around it.
    const number = text('paymentSupportNumber');
    this.text_contact.text = text('paymentSupport', number);
    // Runs with the outcome of the copying, so a failure is reported too.
    const tell = (isCopied: boolean) => tipsmanager.instance.flyMsg(text(isCopied ? 'supportNumberCopied' : 'copyingFailed'));
    this.btn_copy.onClick(() => sdkmanager.instance.setClipboardData(number, tell));
  }
}
