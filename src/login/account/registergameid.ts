/*
 * Extends namepanel with a repeated password. The base class checks name and password first, then
 * asks getRefusal, and calls onNamed if nothing is refused.
 */
import type { EditBox, Part } from '../../engine';
import type { TextName } from '../../foundation/clientdb';
import { httpproxy } from '../../net/httpproxy';
import { namepanel } from './namepanel';

/** Names a new account, which its first login makes. No button leads here. */
export class registergameid extends namepanel {
  edit_repeat!: Part<EditBox>;

  override onLoad(): void {
    super.onLoad();
    // Puts the repeat between password and button in the chain that super.onLoad has just set, so
    // super must run first.
    this.edit_password.next = this.edit_repeat;
    this.edit_repeat.next = this.btn_login;
  }

  override onDisable(): void {
    super.onDisable();
    this.edit_repeat.text = '';
  }

  protected getRefusal = (): TextName | undefined => (this.edit_repeat.text === this.edit_password.text ? undefined : 'passwordsDiffer');
  protected onNamed(): void {
    httpproxy.instance.loginEnterFunc();
    this.goBack();
  }
}
