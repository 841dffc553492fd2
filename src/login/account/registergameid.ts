import type { EditBox, Part } from '../../engine';
import { httpproxy } from '../../net/httpproxy';
import { namepanel } from './namepanel';

const PASSWORDS_DIFFER = 100068;

/** Names a new account, which its first login makes. No button leads here. */
export class registergameid extends namepanel {
  edit_repeat!: Part<EditBox>;

  override onDisable(): void {
    super.onDisable();
    this.edit_repeat.text = '';
  }

  protected getRefusal = (): number => (this.edit_repeat.text === this.edit_password.text ? 0 : PASSWORDS_DIFFER);
  protected onNamed(): void {
    httpproxy.instance.loginEnterFunc();
    this.goBack();
  }
}
