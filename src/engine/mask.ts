// Shows what stands in a node only within its size; or, as a hole, cuts that piece out of all that its parent shows.
import { Clip } from './clip';
import { registerComponent } from './component';
import { type Container, Pen } from './pixi';
import { platform } from './platform';
import { withSettings } from './settings';
import { refreshSoon } from './upkeep';

export class Mask extends withSettings({
  type: 'rect' as 'rect' | 'ellipse' | 'hole',
}) {
  private clip: Clip | null = null;
  private shape: Pen | null = null;
  private masked: Container | null = null;

  override onEnable() {
    this.refresh();
  }
  override onDisable() {
    this.open();
  }
  override changed() {
    refreshSoon(this);
  }
  /**
   * Node calls this for a new anchor as well as a new size; both move the edges of the shape.
   */
  override resized() {
    refreshSoon(this);
  }

  /**
   * Takes back whatever refresh() set up, and does no harm if nothing is. The mask is let go
   * before undraw() destroys its shape.
   */
  private open() {
    this.node.clipsTouches = false;
    if (this.clip) this.node.view.removeEffect(this.clip);
    if (this.masked) this.masked.mask = null;
    if (this.shape) this.node.undraw(this.shape);
    this.clip = this.shape = this.masked = null;
  }
  refresh() {
    if (!this.isOn) return;
    this.open();
    const { node, type } = this;
    // Set before the check for a screen, so touches are clipped in a headless game too.
    node.clipsTouches = type !== 'hole';
    if (!platform.hasScreen) return;
    if (type === 'rect') {
      this.clip = new Clip(node);
      node.view.addEffect(this.clip);
      return;
    }
    const { width: w, height: h } = node;
    const x = -node.anchorX * w;
    // The top edge, as y runs downwards in the view: a height of 100 gives -50 for anchorY 0.5 and
    // -100 for anchorY 0.
    const y = (node.anchorY - 1) * h;
    this.shape = new Pen();
    if (type === 'hole') this.shape.rect(x, y, w, h).fill(0xffffff);
    else this.shape.ellipse(x + w / 2, y + h / 2, w / 2, h / 2).fill(0xffffff);
    node.draw(this.shape);
    // A hole needs a parent at this point. The masked view is remembered because the node may hang
    // elsewhere when open() clears it.
    this.masked = type === 'hole' ? node.parent!.view : node.view;
    this.masked.setMask({ mask: this.shape, inverse: type === 'hole' });
  }
}

registerComponent('Mask', Mask);
