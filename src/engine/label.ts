// A text in one style.
import { registerComponent } from './component';
import { SMALLEST } from './design';
import { drawn } from './drawn';
import { Lettering } from './lettering';
import type { Node } from './node';
import type { Quads } from './quads';
import { type Block, BODY, layOut, type Outline } from './text';
import { texts } from './texts';

interface Fit {
  size: number;
  wraps: boolean;
}
const TINIEST = 8;

export class Label extends drawn({
  text: '',
  /** Text of the game's text table; fills itself in. */
  textId: 0,
  size: 24,
  /** The smallest size that the letters may have on the screen. */
  smallest: SMALLEST,
  /** The height of a line; 0: it follows from the size. */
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
  gray: false,
}) {
  private block: Block | null = null;
  /** The fit that the label's own text needs, before the others of its row are considered. */
  private fitted: Fit | null = null;
  private laidSize = 0;
  private laidLeast = 0;
  private laying = false;
  private readonly lettering = new Lettering(this);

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
    this.block = this.fitted = null;
    this.node.unsized = this;
  }

  /** Lays out at once. Seldom needed: the node's size is right whenever it is read. */
  updateNow() {
    const { node } = this;
    if (node.unsized === this) node.unsized = null;
    if (this.block) return;
    this.laying = true;
    const { overflow, wrap } = this;
    const fit = this.fit();
    this.laidSize = Math.min(fit.size, this.sizeOfRow());
    this.block = this.lay(this.laidSize, fit.wraps);
    if (overflow === 'none') node.setSize(this.block.width, this.block.height);
    else if (overflow === 'height') node.setSize(wrap ? node.width : this.block.width, this.block.height);
    else if (overflow === 'clamp') this.block = firstLines(this.block, wrap ? Math.floor(node.height / this.block.lineHeight) : 1);
    this.laying = false;
  }
  /** The size of the letters as they are drawn. */
  get shownSize() {
    this.updateNow();
    return this.laidSize;
  }
  /** Whether the text had to shrink below the smallest size. */
  get isTooSmall() {
    return this.shownSize < this.laidLeast;
  }

  /** Fits the text: a long one shrinks to the smallest size, then wraps. Only where that isn't enough it shrinks on: a fault, but nothing is lost. */
  private fit(): Fit {
    // when a neighbour in the row asks, lay out first: reading the node's width would do so in the midst of fitting
    if (this.node.unsized === this) this.updateNow();
    if (this.fitted) return this.fitted;
    const { overflow, wrap, node } = this;
    const least = (this.laidLeast = this.least());
    const fit = { size: Math.max(this.size, least), wraps: overflow === 'clamp' || (wrap && overflow !== 'none') };
    this.fitted = fit;
    if (overflow !== 'shrink' || !node.width) return fit;
    while (fit.size > TINIEST && !this.fits(fit)) {
      if (fit.size <= least && !fit.wraps && this.fits({ size: fit.size, wraps: true })) fit.wraps = true;
      else fit.size -= 1;
    }
    return fit;
  }
  private fits({ size, wraps }: Fit): boolean {
    const { width, height } = this.node;
    const { lines, width: whole } = this.lay(size, wraps);
    // no word is broken in two
    const widest = wraps ? this.lay(size, false, (this.text.match(/[!-,.-~]+/g) ?? []).join('\n')).width : whole;
    return widest <= width + 0.5 && (lines.length === 1 ? size <= Math.max(height || size, this.laidLeast) : !height || lines.length * size <= height + 0.5);
  }
  /** The smallest letter size in the label's own units: larger on a tile or a card that is scaled down. */
  private least(): number {
    let scale = 1;
    for (let node: Node | null = this.node; node; node = node.parent) scale *= node.restingScale;
    return Math.ceil(this.smallest / Math.min(1, scale || 1) - 0.3);
  }

  /** Labels of one style that stand side by side, or on buttons or tabs that do; itself among them. */
  private row(): Label[] {
    const isOnButton = this.node.name === 'Label';
    const own = isOnButton ? this.node.parent : this.node;
    if (this.overflow !== 'shrink' || this.wrap || !own?.parent) return [];
    return own.parent.children.flatMap(other => {
      const label = other.y === own.y && other.active ? (isOnButton ? other.child('Label') : other)?.get(Label) : null;
      return label?.overflow === 'shrink' && !label.wrap && label.size === this.size && label.font === this.font ? [label] : [];
    });
  }
  private sizeOfRow(): number {
    return Math.min(...this.row().map(label => Math.max(label.fit().size, label.laidLeast)));
  }

  /** The width of the text, whatever the node's size. */
  get textWidth() {
    this.updateNow();
    return this.block!.width;
  }
  private lay(size: number, wraps: boolean, text = this.text) {
    const { font, bold, outline, underline } = this;
    const isSqueezed = wraps && !this.wrap && this.overflow === 'shrink';
    const lineHeight = isSqueezed ? size : Math.round((this.lineHeight || this.size * 1.3) * (size / this.size));
    const style = {
      size,
      color: this.color,
      font,
      ...(bold && { bold }),
      ...(outline && { outline }),
      ...(underline && { underline }),
    };
    return layOut([{ text, style }], wraps ? this.node.width : 0, lineHeight);
  }

  override refresh() {
    if (this.laidLeast !== this.least()) this.unlay();
    this.updateNow();
    const size = this.sizeOfRow();
    for (const label of this.row()) if (label.shownSize !== Math.min(size, label.fit().size)) label.changed('size');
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
