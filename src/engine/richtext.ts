// A text with marks: <color=#rrggbb>, <size=n>, <b>, <u>, <outline color=#rrggbb width=n>, <img src='path' width=n height=n/>, <br/>.
import { registerComponent } from './component';
import { drawn } from './drawn';
import { Lettering } from './lettering';
import { parseMarks } from './marks';
import { Node } from './node';
import type { Quads } from './quads';
import { Sprite } from './sprite';
import { type Block, BODY, layOut, type Outline, type Run } from './text';
import { texts } from './texts';

/**
 * A change of a setting only drops the layout. updateNow builds it again when somebody needs it,
 * gives the node its size and puts the pictures in as child nodes; redraw then hands the letters
 * to lettering.
 */
export class RichText extends drawn({
  text: '',
  textId: 0,
  size: 24,
  lineHeight: 0,
  /** The width at which lines wrap; 0: they break only at <br/>. */
  maxWidth: 0,
  color: '#ffffff',
  font: BODY,
  outline: undefined as Outline | undefined,
  align: 'left' as 'left' | 'center' | 'right',
  gray: false,
}) {
  /**
   * Null means that the layout is out of date; updateNow fills it.
   */
  private block: Block | null = null;
  private readonly lettering = new Lettering(this);
  private pictures: Node[] = [];
  /** How many letters are seen, while they appear one by one. */
  private seen = Number.POSITIVE_INFINITY;
  private typing: { speed: number; done?: () => void } | null = null;

  override attached() {
    super.attached();
    this.node.unsized = this;
  }
  override changed(key: keyof RichText['settings']) {
    // A textId other than 0 replaces the text; 0 leaves it as it is.
    if (key === 'textId' && this.textId) this.text = texts.find(this.textId);
    this.block = null;
    this.node.unsized = this;
    super.changed(key);
  }

  /** Shows the text letter by letter. */
  typeOut(charsPerSecond: number, done?: () => void) {
    this.seen = 0;
    this.typing = { speed: charsPerSecond, done };
    this.schedule(this.type);
    this.changed('text');
  }
  /** Shows all of it and ends typeOut. */
  showAll() {
    this.unschedule(this.type);
    this.seen = Number.POSITIVE_INFINITY;
    // done is taken out and typing cleared before the call, so that done can start another typeOut
    // without losing it here.
    const { done } = this.typing ?? {};
    this.typing = null;
    this.changed('text');
    done?.();
  }
  /**
   * One bound function, so that unschedule gets the same one that schedule got.
   */
  private readonly type = (dt: number) => {
    this.updateNow();
    this.seen += dt * this.typing!.speed;
    // Spreading counts code points, so a surrogate pair is one letter. An empty text has length 0
    // and ends at the first tick.
    const length = this.block!.lines.reduce((n, line) => n + line.pieces.reduce((m, piece) => m + [...piece.text].length, 0), 0);
    // Goes past this class's own changed, which would drop the layout at every tick though only
    // the count of seen letters grew.
    if (this.seen >= length) this.showAll();
    else super.changed('text');
  };

  updateNow() {
    const { node } = this;
    if (node.unsized === this) node.unsized = null;
    if (this.block) return;
    const { size, color, font, outline, maxWidth } = this;
    const runs: Run[] = parseMarks(this.text, { size, color, font, ...(outline && { outline }) });
    // Without a lineHeight, size 24 gives 31.2, rounded to 31.
    this.block = layOut(runs, maxWidth, this.lineHeight || Math.round(size * 1.3));
    node.setSize(maxWidth || this.block.width, this.block.height);
    this.placePictures();
  }
  private placePictures() {
    for (const old of this.pictures) old.destroy();
    this.pictures = [];
    const { node, align } = this;
    this.block!.lines.forEach((line, row) => {
      for (const piece of line.pieces) {
        if (!piece.picture) continue;
        const picture = new Node('img');
        picture.isMadeByComponent = true;
        picture.setSize(piece.picture.w, piece.picture.h);
        picture.add(Sprite).path = piece.picture.path;
        // Each line is aligned by its own width: one of 200 in a node of 300 starts at 0, 50 or
        // 100.
        const start = (node.width - line.width) * { left: 0, center: 0.5, right: 1 }[align];
        picture.setPosition(
          start + piece.x + piece.width / 2 - node.anchorX * node.width,
          (1 - node.anchorY) * node.height - (row + 0.5) * this.block!.lineHeight,
        );
        this.pictures.push(node.addChild(picture));
      }
    });
  }

  /**
   * The layout must stand before the drawing, as redraw takes the block without a check.
   */
  override refresh() {
    this.updateNow();
    super.refresh();
  }
  protected redraw(quads: Quads) {
    const { node, align } = this;
    const block = this.block!;
    // The left edge of the whole block, measured from the anchor: a centred node 300 wide with a
    // block of 200 gives -150 + 50 = -100.
    const x = -node.anchorX * node.width + (node.width - block.width) * { left: 0, center: 0.5, right: 1 }[align];
    quads.look = this.gray ? 'gray' : 'normal';
    this.lettering.show(quads, block, align, x, (node.anchorY - 1) * node.height, this.seen);
  }
  override detached() {
    super.detached();
    this.lettering.clear();
  }
}

registerComponent('RichText', RichText);
