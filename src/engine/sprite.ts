// Shows a picture.
import type { SpriteFrame } from './assets';
import { Component } from './component';

export class Sprite extends Component {
  frame: SpriteFrame | null = null;
  /** Loads and shows the picture of that path. */
  path = '';
  type: 'simple' | 'sliced' | 'filled' | 'tiled' = 'simple';
  /** Whether the node takes the picture's size: whole, without its transparent edges, or keeps its own. */
  sizeMode: 'custom' | 'raw' | 'trimmed' = 'custom';
  /** Tint, #rrggbb. */
  color = '#ffffff';
  gray = false;
  /** filled: the share that is seen, 0 to 1. */
  fillRange = 1;
  fillFrom: 'left' | 'right' | 'top' | 'bottom' = 'left';
}
