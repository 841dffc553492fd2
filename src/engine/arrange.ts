// Components that place nodes: Layout its children, Widget itself in its parent.
import { registerComponent } from './component';
import type { Node } from './node';
import { withSettings } from './settings';
import { refreshSoon } from './upkeep';

/** Places its active children in a row, a column or a grid, before the next frame whenever one of them changed. */
export class Layout extends withSettings({
  type: 'horizontal' as 'horizontal' | 'vertical' | 'grid',
  spacingX: 0,
  spacingY: 0,
  /** Left, top, right, bottom. */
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

/** Keeps distances to the parent's edges or middle; both of a pair stretch the node. */
export class Widget extends withSettings({
  left: undefined as number | undefined,
  right: undefined as number | undefined,
  top: undefined as number | undefined,
  bottom: undefined as number | undefined,
  centerX: undefined as number | undefined,
  centerY: undefined as number | undefined,
}) {
  override onEnable() {
    this.updateNow();
    this.node.parent?.on('size', this.updateNow, this);
  }
  override onDisable() {
    this.node.parent?.off('size', this.updateNow, this);
  }
  override changed() {
    refreshSoon(this);
  }
  refresh() {
    if (this.isOn) this.updateNow();
  }
  updateNow() {
    const { node, left, right, top, bottom, centerX, centerY } = this;
    const holder = node.parent;
    if (!holder) return;
    const x0 = -holder.anchorX * holder.width;
    const y0 = -holder.anchorY * holder.height;
    if (left !== undefined && right !== undefined) node.width = holder.width - left - right;
    if (top !== undefined && bottom !== undefined) node.height = holder.height - top - bottom;
    if (left !== undefined) node.x = x0 + left + node.anchorX * node.width;
    else if (right !== undefined) node.x = x0 + holder.width - right - (1 - node.anchorX) * node.width;
    else if (centerX !== undefined) node.x = x0 + holder.width / 2 + centerX + (node.anchorX - 0.5) * node.width;
    if (bottom !== undefined) node.y = y0 + bottom + node.anchorY * node.height;
    else if (top !== undefined) node.y = y0 + holder.height - top - (1 - node.anchorY) * node.height;
    else if (centerY !== undefined) node.y = y0 + holder.height / 2 + centerY + (node.anchorY - 0.5) * node.height;
  }
}

registerComponent('Layout', Layout);
registerComponent('Widget', Widget);
