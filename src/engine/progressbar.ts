// A bar that fills.
import { Component } from './component';
import type { Node } from './node';

export class ProgressBar extends Component {
  /** 0 to 1. */
  progress = 0;
  /** The part that grows; without it, the first child. */
  fill: Node | null = null;
}
