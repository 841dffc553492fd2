// Components that place nodes: Layout its children, Widget itself in its parent.
import { Component } from './component';

export class Layout extends Component {
  type: 'horizontal' | 'vertical' | 'grid' = 'horizontal';
  spacingX = 0;
  spacingY = 0;
  /** Left, top, right, bottom. */
  padding: [l: number, t: number, r: number, b: number] = [0, 0, 0, 0];
  /** container: the node grows with its children. */
  resize: 'none' | 'container' = 'none';
  rightToLeft = false;
  /** Grid: cells in a row; 0: as many as fit. */
  columns = 0;
  updateNow() {}
}

/** Keeps distances to the parent's edges or middle. */
export class Widget extends Component {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  centerX?: number;
  centerY?: number;
  updateNow() {}
}
