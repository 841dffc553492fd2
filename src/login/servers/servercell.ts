/*
 * Fills one row of a server list with the server's name, its state lamp, a mark for a new server
 * and the power of the player's role there. The click handler is attached once, at load, and calls
 * whichever callback show stored last, so the same cell can be shown again for another server.
 */
import { Button, type Label, type Node, type Part, type Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { type gameserverdata, logindata } from '../../net/logindata';
import { serverState } from './serverstate';

/** A server to choose, with the power of the player's role there. */
export class servercell extends basecomponent {
  img_state!: Part<Sprite>;
  text_name!: Part<Label>;
  node_role!: Part<Node>;
  text_power!: Part<Label>;
  node_new!: Part<Node>;

  private choose = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.get(Button)!.onClick(() => this.choose());
  }

  show(server: gameserverdata, choose: () => void): void {
    this.choose = choose;
    const role = logindata.instance.getRole_list()[server.gameID];
    this.text_name.text = server.name;
    this.img_state.path = serverState(server);
    // Number() lets 1, '1' and true all count as new; undefined becomes NaN and hides the mark.
    this.node_new.active = Number(server.isNewState) === 1;
    this.node_role.active = !!role;
    this.text_power.text = intToString(role?.power ?? 0);
  }
}
