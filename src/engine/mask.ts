// Shows the children only within the node's size, or only outside of it.
import { Component } from './component';

export class Mask extends Component {
  /** hole: the children are cut out where the node stands. */
  type: 'rect' | 'ellipse' | 'hole' = 'rect';
}
