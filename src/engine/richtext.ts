// A text with marks: <color=#rrggbb>, <size=n>, <b>, <u>, <outline color=#rrggbb width=n>, <img src='path'/>, <br/>.
import { Component } from './component';
import type { Outline } from './label';

export class RichText extends Component {
  text = '';
  textId = 0;
  size = 24;
  lineHeight = 0;
  /** 0: no line is broken but by <br/>. */
  maxWidth = 0;
  color = '#ffffff';
  font = '';
  outline: Outline | undefined;
  align: 'left' | 'center' | 'right' = 'left';
  /** Shows the text letter by letter. */
  typeOut(_charsPerSecond: number, _done?: () => void) {}
  /** Shows all of it and ends typeOut. */
  showAll() {}
  updateNow() {}
}
