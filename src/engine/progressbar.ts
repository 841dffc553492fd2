// A bar that fills: its part named fill grows from the left.
import { registerComponent } from './component';
import type { Node } from './node';
import { withSettings } from './settings';

export class ProgressBar extends withSettings({
  /** How full the bar is, 0 to 1. */
  progress: 0,
  /** The part that grows: the child of that name, or the first one. */
  fill: null as Node | null,
}) {
  private whole = 0;
  private left = 0;

  override attached() {
    this.fill = this.node.child('fill') ?? this.node.children[0] ?? null;
    this.changed('progress');
  }
  override changed(key: keyof ProgressBar['settings']) {
    const { fill } = this;
    if (!fill) return;
    if (key === 'fill') {
      this.whole = fill.width;
      this.left = fill.x - fill.anchorX * fill.width;
    }
    const share = Math.max(0, Math.min(1, this.progress || 0));
    fill.active = share > 0;
    fill.width = this.whole * share;
    fill.x = this.left + fill.anchorX * fill.width;
  }
}

registerComponent('ProgressBar', ProgressBar);
