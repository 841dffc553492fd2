// Something to tap on.
import { Component } from './component';
import { Label } from './label';

export class Button extends Component {
  /** While pressed. */
  zoom = 1.05;
  interactable = true;
  /** Looks gray while not interactable. */
  grays = true;
  onClick(_fn: (button: Button) => void, _target?: object) {}
  /** Without fn: all. */
  offClick(_fn?: (button: Button) => void) {}
  /** As if tapped; nothing while not interactable. */
  click() {}
  get label(): Label | null {
    return this.node.getInChildren(Label);
  }
  get text() {
    return this.label?.text ?? '';
  }
  set text(text: string) {
    if (this.label) this.label.text = text;
  }
}
