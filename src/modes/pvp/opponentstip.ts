import type { Button, Label, Part } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basetip } from '../../foundation/basetip';
import { countOf } from '../../foundation/clientdb';
import { obtain } from '../../foundation/ports';
import { askServer, askThenDraw } from '../../net/waiting';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { type Allowance, showPass } from './passes';

/** Base of the pop-ups from which an opponent is chosen: the player's passes, a way to more, and a new list. */
export abstract class opponentstip extends basetip {
  text_ticket!: Part<Label>;
  btn_add!: Part<Button>;
  btn_refresh!: Part<Button>;
  btn_close!: Part<Button>;
  lv_opponent!: Part<hvlistview>;

  protected abstract get allowance(): Allowance;
  /** Asks for the opponents on offer. */
  protected abstract askForOpponents(): void;
  /** Asks for new ones. */
  protected abstract askForOthers(): void;
  protected abstract showOpponents(): void;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_add.onClick(() => obtain.showObtainTip(this.allowance.pass));
    this.btn_refresh.onClick(() => askServer(this, () => this.askForOthers()));
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.showPasses);
    // without an answer nobody knows who is on offer now, and a fight against anybody else would not count
    askThenDraw(this, () => this.askForOpponents(), this.updateView);
  }

  private updateView(): void {
    this.showPasses();
    this.showOpponents();
  }

  private showPasses(): void {
    const { pass } = this.allowance;
    showPass(this.text_ticket, pass, intToString(countOf(pass)));
  }
}
