// Lines and plain shapes. Coordinates are the node's own, y upwards.
import { Component, registerComponent } from './component';
import { Pen } from './pixi';
import { platform } from './platform';

/**
 * Without a screen the pen stays null: calls then draw nothing but still return this, so chains
 * work everywhere.
 */
export class Graphics extends Component {
  private pen: Pen | null = null;

  override attached() {
    if (platform.hasScreen) this.node.draw((this.pen = new Pen()));
  }
  override detached() {
    if (this.pen) this.node.undraw(this.pen);
    this.pen = null;
  }
  override onEnable() {
    if (this.pen) this.pen.visible = true;
  }
  /**
   * Only hides the pen: the drawing is kept and shows again when the component is enabled.
   */
  override onDisable() {
    if (this.pen) this.pen.visible = false;
  }

  clear(): this {
    this.pen?.clear();
    return this;
  }
  moveTo(x: number, y: number): this {
    // The pen's y points downwards, so it is negated here and in lineTo; line() passes through
    // both and must not negate again.
    this.pen?.moveTo(x, -y);
    return this;
  }
  lineTo(x: number, y: number): this {
    this.pen?.lineTo(x, -y);
    return this;
  }
  line(x1: number, y1: number, x2: number, y2: number, color = '#ffffff', width = 1): this {
    return this.moveTo(x1, y1).lineTo(x2, y2).stroke(color, width);
  }
  stroke(color: string, width = 1): this {
    this.pen?.stroke({ color, width });
    return this;
  }
  /** Fills a square around the node's place, all but a rounded hole in its middle. */
  surround(side: number, [width, height, radius]: readonly [width: number, height: number, radius: number], color: string): this {
    // Both shapes lie evenly around 0, so no y needs turning. The fill must come first, as the cut
    // takes its hole out of it.
    this.pen?.rect(-side / 2, -side / 2, side, side).fill(color);
    this.pen?.roundRect(-width / 2, -height / 2, width, height, radius).cut();
    return this;
  }
}

registerComponent('Graphics', Graphics);
