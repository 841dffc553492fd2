// A text in one style.
import { Component } from './component';

export interface Outline {
  color: string;
  width: number;
}

export class Label extends Component {
  text = '';
  /** Text of the game's text table; fills itself in. 0: none. */
  textId = 0;
  size = 24;
  /** 0: as the size asks. */
  lineHeight = 0;
  color = '#ffffff';
  /** Family name, or the path of a font asset. */
  font = '';
  bold = false;
  outline: Outline | undefined;
  align: 'left' | 'center' | 'right' = 'center';
  valign: 'top' | 'center' | 'bottom' = 'center';
  wrap = false;
  /** none: the node takes the text's size; shrink: the text fits the node; clamp: cut off; height: the node's height follows. */
  overflow: 'none' | 'shrink' | 'clamp' | 'height' = 'none';
  underline = false;
  /** Between the characters. */
  spacing = 0;
  /** Lays out at once; width and height of the node are right anyway as soon as they are read. */
  updateNow() {}
}
