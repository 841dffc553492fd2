// Lines and plain shapes. Coordinates are the node's own, y upwards.
import { Component } from './component';

export class Graphics extends Component {
  clear(): this {
    return this;
  }
  rect(_x: number, _y: number, _w: number, _h: number): this {
    return this;
  }
  circle(_x: number, _y: number, _radius: number): this {
    return this;
  }
  line(_x1: number, _y1: number, _x2: number, _y2: number, _color = '#ffffff', _width = 1): this {
    return this;
  }
  /** Fills what was drawn since the last fill. */
  fill(_color: string, _opacity = 255): this {
    return this;
  }
  stroke(_color: string, _width = 1): this {
    return this;
  }
}
