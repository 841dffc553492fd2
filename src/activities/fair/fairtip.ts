import type { Button, Label, Node, Part } from '../../engine';
import { tipsmanager } from '../../foundation/tipsmanager';
import type { countdown } from '../pieces/countdown';
import { eventtip } from '../pieces/eventpage';

export const showRules = (title: string, content: string): void => tipsmanager.instance.showHelpTip(null, { title, content } as never);

/** The pop-up of a game of luck: its name, its clock, its rules. When the event has ended, a cover lies over the game. */
export abstract class fairtip<P = object, R = object, X = object> extends eventtip<P, R, X> {
  text_title!: Part<Label>;
  btn_close!: Part<Button>;
  btn_help!: Part<Button>;
  time!: Part<countdown>;
  node_over!: Part<Node>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_help.onClick(() => showRules(this.event.name, this.rules()));
  }
  override start(): void {
    super.start();
    this.keepAsked(() => this.event.control && this.query());
  }

  override updateView(): void {
    const { control, name } = this.event;
    this.time.showEvent(control);
    this.node_over.active = !control;
    this.btn_help.node.active = !!control && !!this.rules();
    if (!control) return;
    this.text_title.text = name;
    this.showGame();
  }

  /** Draws the game from the store; only while the event runs. */
  protected abstract showGame(): void;
  /** The text of the game's rules; when it is empty there is no help button. */
  protected rules(): string {
    return '';
  }
  /** Requests the game's record, where it doesn't come by itself. Called at the start, after midnight and after a lost connection. */
  protected query(): void {}
}
