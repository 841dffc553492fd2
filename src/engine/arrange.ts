// Places the children of a node in a row, a column or a grid.
import { registerComponent } from './component';
import type { Node } from './node';
import { withSettings } from './settings';
import { refreshSoon } from './upkeep';

/** Places its active children in a row, a column or a grid, before the next frame whenever one of them changed. */
export class Layout extends withSettings({
  type: 'horizontal' as 'horizontal' | 'vertical' | 'grid',
  spacingX: 0,
  spacingY: 0,
  /** Padding: left, top, right, bottom. */
  padding: [0, 0, 0, 0] as readonly [l: number, t: number, r: number, b: number],
  /** container: the node takes the size of what it holds. */
  resize: 'none' as 'none' | 'container',
  rightToLeft: false,
  /** Grid: cells in a row; 0: as many as fit. */
  columns: 0,
}) {
  private isPlacing = false;
  private readonly stale = () => {
    if (this.isPlacing) return;
    this.node.unsized = this;
    refreshSoon(this);
  };

  override attached() {
    this.node.arranger = this.stale;
    this.stale();
  }
  override detached() {
    this.node.arranger = null;
    if (this.node.unsized === this) this.node.unsized = null;
  }
  override changed() {
    this.stale();
  }
  override resized() {
    this.stale();
  }
  refresh() {
    if (this.node.unsized === this) this.updateNow();
  }

  updateNow() {
    this.node.unsized = null;
    if (!this.enabled || !this.isValid) return;
    this.isPlacing = true;
    this.place();
    this.isPlacing = false;
  }
  private place() {
    const { node, type, spacingX, spacingY, padding, rightToLeft } = this;
    const [l, t, r, b] = padding;
    const cells = node.children.filter(c => c.active && c.isValid);
    const wide = (c: Node) => c.width * Math.abs(c.scaleX);
    const high = (c: Node) => c.height * Math.abs(c.scaleY);
    const columns = type === 'horizontal' ? cells.length : type === 'vertical' ? 1 : this.columns || fitting(cells.map(wide), node.width - l - r, spacingX);
    // left upper corners, from that of the node; y downwards
    const rows: Node[][] = [];
    for (let i = 0; i < cells.length; i += columns) rows.push(cells.slice(i, i + columns));
    const sum = (all: readonly number[], gap: number) => all.reduce((a, c) => a + c, 0) + gap * Math.max(0, all.length - 1);
    const heights = rows.map(row => Math.max(...row.map(high)));
    if (this.resize === 'container') {
      const w = l + r + Math.max(0, ...rows.map(row => sum(row.map(wide), spacingX)));
      const h = t + b + sum(heights, spacingY);
      node.setSize(type === 'vertical' ? node.width : type === 'grid' && !this.columns ? node.width : w, type === 'horizontal' ? node.height : h);
    }
    let y = t;
    rows.forEach((row, i) => {
      let x = l;
      for (const c of row) {
        const left = rightToLeft ? node.width - x - wide(c) : x;
        const across = left + c.anchorX * wide(c) - node.anchorX * node.width;
        const down = (1 - node.anchorY) * node.height - y - (1 - c.anchorY) * high(c);
        c.setPosition(type === 'vertical' ? c.x : across, type === 'horizontal' ? c.y : down);
        x += wide(c) + spacingX;
      }
      y += heights[i] + spacingY;
    });
  }
}
function fitting(widths: readonly number[], room: number, gap: number) {
  const widest = Math.max(1, ...widths);
  return Math.max(1, Math.floor((room + gap + 0.01) / (widest + gap)));
}

registerComponent('Layout', Layout);
