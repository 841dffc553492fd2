// Asks the player something: one or two buttons, and what is to happen then.
import type { Button, Label, Part, RichText, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { ASK } from '../../foundation/tipsmanager';
import { makeGolden } from '../golden';

/** The paper's margin above and below the text. */
const EDGE = 20;
/** The buttons' distance from the middle when there are two. */
const ASIDE = 130;

export class confirmtip extends basetip {
  panel!: Part<Sprite>;
  text_title!: Part<Label>;
  ground!: Part<Sprite>;
  text_content!: Part<RichText>;
  btn_1!: Part<Button>;
  btn_2!: Part<Button>;

  private callback?: ((answer: number) => void) | null;

  override isHideOtherTip = false;

  override onLoad(): void {
    super.onLoad();
    this.btn_1.onClick(() => this.answer(1));
    this.btn_2.onClick(() => this.answer(2));
  }

  /** The callback hears 1 for the first button, 2 for the second, and nothing when the player touches outside. */
  setData(callback?: ((answer: number) => void) | null, title?: string, body?: string, button1?: string, button2?: string): void {
    this.callback = callback;
    this.text_title.text = title || text('systemNotice');
    this.text_content.text = body ?? '';
    this.makeRoom();
    this.centre();
    this.btn_1.text = button1 || text('cancel');
    this.btn_2.text = button2 || text('ok');
  }

  /** Makes the pop-up taller for a long text. */
  private makeRoom(): void {
    const more = this.text_content.node.height + 2 * EDGE - this.ground.node.height;
    if (more > 0) this.stretch(more, this.ground.node, this.ground.node, this.panel.node);
  }

  /** Centres the text on the paper vertically, and a single line horizontally too. */
  private centre(): void {
    const { node, lineHeight } = this.text_content;
    this.text_content.align = node.height < 2 * lineHeight ? 'center' : 'left';
    node.y = this.ground.node.y + node.height / 2;
  }

  setShowMode(mode: number): void {
    const isAlone = mode === ASK.ONLY_SECOND;
    this.btn_1.node.active = !isAlone;
    this.btn_1.node.x = -ASIDE;
    this.btn_2.node.x = isAlone ? 0 : ASIDE;
    if (mode === ASK.FIRST_GOLDEN) makeGolden(this.btn_1, this.btn_2);
  }

  private answer(button: number): void {
    this.callback?.(button);
    this.close();
  }
}
