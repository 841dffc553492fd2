// The list of accounts that this device remembers, and a row for logging in with another one.
import { Button, Label, type Node, type Part, type Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { LOGIN_MSG } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager, YES } from '../../foundation/tipsmanager';
import { isGuest, logindata } from '../../net/logindata';

const GAP = 6;
const MARGIN = 14;

export class idchoose extends basecomponent {
  ground!: Part<Sprite>;
  /** Template of an entry, hidden in the layout. */
  cell!: Part<Button>;
  btn_other!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(LOGIN_MSG.SELECT_ID, (chosen?: boolean) => chosen && this.hide());
    this.addEvt(LOGIN_MSG.DELETE_ID, () => this.hide());
    this.btn_other.onClick(() => {
      this.hide();
      emit(LOGIN_MSG.SHOW_REGISTER);
    });
  }

  override onEnable(): void {
    super.onEnable();
    const { parent, height } = this.cell.node;
    const { node: other } = this.btn_other;
    const names = logindata.instance.nowidarr;
    const row = height + GAP;
    for (const old of parent!.children.filter(node => node.name === 'entry')) {
      old.removeFromParent();
      old.destroy();
    }
    // one more row, for logging in with another account
    this.ground.node.height = (names.length + 1) * row + 2 * MARGIN;
    this.ground.node.y = other.y + (names.length * row) / 2;
    names.forEach((name, i) => {
      const entry = this.cell.node.clone();
      entry.name = 'entry';
      entry.active = true;
      entry.y = other.y + (names.length - i) * row;
      parent!.addChild(entry);
      this.fill(entry, name);
    });
  }

  private fill(entry: Node, name: string): void {
    entry.find('name')!.get(Label)!.text = name;
    entry.get(Button)!.onClick(() => {
      logindata.instance.updateNowId(name);
      emit(LOGIN_MSG.SELECT_ID, true);
    });
    entry
      .find('delete')!
      .get(Button)!
      .onClick(() => this.askToForget(name));
  }

  /** Forgets an account, and asks first for a guest's: a chosen name can be typed again, but a guest would lose his game. */
  private askToForget(name: string): void {
    const forget = () => {
      logindata.instance.deleteId(name);
      emit(LOGIN_MSG.DELETE_ID, true);
    };
    if (isGuest(name)) tipsmanager.instance.showConfirm(answer => answer === YES && forget(), text('askForgetGuest'), text('guestNameIsOnlyKey', name));
    else forget();
  }

  private hide(): void {
    this.node.active = false;
  }
}
