// The accounts that this device remembers, and the way to another one.
import { Button, Label, type Node, type Part } from '../engine';
import { basecomponent } from '../foundation/basecomponent';
import { eventmanager } from '../foundation/eventmanager';
import { logindata } from '../net/logindata';

/**
 * Builds its entries anew each time it is enabled, so hiding and showing it is what refreshes the
 * list. An entry doesn't hide the list itself: it emits selectId or deleteId, and the handlers
 * added in onLoad do that.
 */
export class idchoose extends basecomponent {
  /** Template of an entry, hidden in the layout. */
  cell!: Part<Button>;
  btn_other!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    // Hides only when the event carries true; a selectId without it leaves the list open.
    this.addEvt('selectId', (chosen?: boolean) => chosen && this.hide());
    this.addEvt('deleteId', () => this.hide());
    this.btn_other.onClick(() => {
      this.hide();
      eventmanager.getInstance().emit('show_rigsterLayer');
    });
  }

  override onEnable(): void {
    super.onEnable();
    const { parent } = this.cell.node;
    // filter returns a new array, so removing children during the loop skips none. Only nodes
    // named 'entry' go, which spares the template.
    for (const old of parent!.children.filter(node => node.name === 'entry')) {
      old.removeFromParent();
      old.destroy();
    }
    logindata.instance.nowidarr.forEach((name, i) => {
      const entry = this.cell.node.clone();
      entry.name = 'entry';
      entry.active = true;
      // The first entry takes the template's place. At a height of 60, the third stands 2 * 64 =
      // 128 below it.
      entry.y = this.cell.node.y - i * (entry.height + 4);
      parent!.addChild(entry);
      this.fill(entry, name);
    });
  }

  private fill(entry: Node, name: string): void {
    entry.find('name')!.get(Label)!.text = name;
    entry.get(Button)!.onClick(() => {
      // Comes before the event, so that the choice is passed on before the listeners hear of it.
      logindata.instance.updateNowId(name);
      eventmanager.getInstance().emit('selectId', true);
    });
    entry
      .find('delete')!
      .get(Button)!
      .onClick(() => {
        logindata.instance.deleteId(name);
        eventmanager.getInstance().emit('deleteId', true);
      });
  }

  private hide(): void {
    this.node.active = false;
  }
}
