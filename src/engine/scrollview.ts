// A window onto something larger that the finger moves. The node itself is the window; what is shown stands in its content.
import { Component } from './component';
import type { Node } from './node';

export type ScrollEvent = 'scrolling' | 'ended' | 'bounce';
interface Point {
  x: number;
  y: number;
}

export class ScrollView extends Component {
  content!: Node;
  get viewport(): Node {
    return this.node;
  }
  horizontal = false;
  vertical = true;
  inertia = true;
  bounce = true;
  /** A drag takes the touch away from buttons inside. */
  cancelInnerTouches = true;
  scrollToTop(_seconds = 0) {}
  scrollToBottom(_seconds = 0) {}
  scrollToLeft(_seconds = 0) {}
  scrollToRight(_seconds = 0) {}
  /** Shares of the way: 0, 0 is left and top. */
  scrollTo(_x01: number, _y01: number, _seconds = 0) {}
  /** Offset from the left upper corner, both positive. */
  scrollToOffset(_offset: Point, _seconds = 0) {}
  getOffset(): Point {
    return { x: 0, y: 0 };
  }
  maxOffset(): Point {
    return { x: 0, y: 0 };
  }
  stop() {}
  onScroll(_fn: (event: ScrollEvent, view: ScrollView) => void, _target?: object) {}
  offScroll(_fn?: (event: ScrollEvent, view: ScrollView) => void) {}
}
