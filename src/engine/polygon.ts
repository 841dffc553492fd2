// A polygon on a node, for testing whether a point lies inside.
import { Component, registerComponent } from './component';

export class Polygon extends Component {
  /** Corners as the node sees them. */
  points: (readonly [x: number, y: number])[] = [];
  /** Is this point, as the node sees it, inside? */
  contains(x: number, y: number): boolean {
    let inside = false;
    for (let i = 0, j = this.points.length - 1; i < this.points.length; j = i++) {
      const [ax, ay] = this.points[i]!,
        [bx, by] = this.points[j]!;
      if (ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax) inside = !inside;
    }
    return inside;
  }
}

registerComponent('Polygon', Polygon);
