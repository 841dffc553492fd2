// A text in one style.
import { registerComponent } from './component';
import { drawn } from './drawn';
import { Lettering } from './lettering';
import type { Quads } from './quads';
import { type Block, BODY, layOut, type Outline } from './text';
import { texts } from './texts';

export class Label extends drawn({
  text: '',
  /** Text of the game's text table; fills itself in. */
  textId: 0,
  size: 24,
  /** 0: as the size asks. */
  lineHeight: 0,
  color: '#ffffff',
  /** Family of a loaded font. */
  font: BODY,
  bold: false,
  outline: undefined as Outline | undefined,
  align: 'center' as 'left' | 'center' | 'right',
  valign: 'center' as 'top' | 'center' | 'bottom',
  wrap: false,
  /** none: the node takes the text's size; shrink: the text fits the node; clamp: what is too long is left out; height: the node's height follows. */
  overflow: 'none' as 'none' | 'shrink' | 'clamp' | 'height',
  underline: false,
  /** Between the letters. */
  spacing: 0,
  gray: false,
}) {
  private block: Block | null = null;
  private laying = false;
  private readonly lettering = new Lettering();

  override attached() {
    super.attached();
    this.node.unsized = this;
  }
  override changed(key: keyof Label['settings']) {
    if (key === 'textId' && this.textId) this.text = texts.find(this.textId);
    if (key !== 'color' && key !== 'gray') this.unlay();
    super.changed(key);
  }
  override resized() {
    if (this.overflow !== 'none' && !this.laying) this.unlay();
    super.resized();
  }
  private unlay() {
    this.block = null;
    this.node.unsized = this;
  }

  /** Lays out at once. Seldom needed: the node's size is right whenever it is read. */
  updateNow() {
    const { node } = this;
    if (node.unsized === this) node.unsized = null;
    if (this.block) return;
    this.laying = true;
    const { overflow, wrap } = this;
    const lay = (size: number) => this.lay(size, overflow === 'clamp' || (wrap && overflow !== 'none') ? node.width : 0);
    let size = this.size;
    this.block = lay(size);
    if (overflow === 'none') node.setSize(this.block.width, this.block.height);
    else if (overflow === 'height') node.setSize(wrap ? node.width : this.block.width, this.block.height);
    else if (overflow === 'clamp') this.block = firstLines(this.block, wrap ? Math.floor(node.height / this.block.lineHeight) : 1);
    else if (node.width > 0) {
      const tooLarge = ({ width, lines }: Block) => width > node.width + 0.5 || (node.height > 0 && lines.length * size > node.height + 0.5);
      while (size > 8 && tooLarge(this.block)) this.block = lay((size -= 1));
    }
    this.laying = false;
  }
  /** How wide its letters are, whatever the node's size. */
  get textWidth() {
    this.updateNow();
    return this.block!.width;
  }
  private lay(size: number, width: number) {
    const { font, bold, outline, underline, spacing } = this;
    const lineHeight = Math.round((this.lineHeight || this.size * 1.3) * (size / this.size));
    const style = {
      size,
      color: this.color,
      font,
      ...(bold && { bold }),
      ...(outline && { outline }),
      ...(underline && { underline }),
      ...(spacing && { spacing }),
    };
    return layOut([{ text: this.text, style }], width, lineHeight);
  }

  override refresh() {
    this.updateNow();
    super.refresh();
  }
  protected redraw(quads: Quads) {
    const { node, align, valign } = this;
    const block = this.block!;
    for (const line of block.lines) for (const piece of line.pieces) piece.style.color = this.color;
    const x = -node.anchorX * node.width + (node.width - block.width) * { left: 0, center: 0.5, right: 1 }[align];
    const y = (node.anchorY - 1) * node.height + (node.height - block.height) * { top: 0, center: 0.5, bottom: 1 }[valign];
    quads.look = this.gray ? 'gray' : 'normal';
    this.lettering.show(quads, block, align, x, y);
  }
  override detached() {
    super.detached();
    this.lettering.clear();
  }
}

function firstLines(block: Block, count: number): Block {
  const lines = block.lines.slice(0, Math.max(1, count));
  return { ...block, lines, height: lines.length * block.lineHeight };
}

registerComponent('Label', Label);
