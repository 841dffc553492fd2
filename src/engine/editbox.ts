// A line or field to write in.
import { Component } from './component';

export class EditBox extends Component {
  text = '';
  hint = '';
  hintId = 0;
  /** 0: no limit. */
  maxLength = 0;
  password = false;
  mode: 'any' | 'number' | 'phone' | 'multiline' = 'any';
  editable = true;
  size = 24;
  color = '#ffffff';
  hintColor = '#999999';
  font = '';
  onChange(_fn: (text: string) => void) {}
  onEnd(_fn: (text: string) => void) {}
  focus() {}
  blur() {}
}
