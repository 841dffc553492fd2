import type { Label, Node, Part, ProgressBar } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';

/** The least share of the bar that is filled, so that it never looks empty. */
const LEAST = 0.1;

/** An upright bar beside the Core, with its number riding on it. */
export class coregauge extends basecomponent {
  bar!: Part<ProgressBar>;
  node_mark!: Part<Node>;
  text_value!: Part<Label>;
  text_name!: Part<Label>;

  show(name: string, value: number, most: number): void {
    this.bar.progress = LEAST + ((1 - LEAST) * value) / most;
    this.node_mark.y = this.bar.node.y + this.bar.node.width * (this.bar.progress - 0.5);
    this.text_value.text = String(value);
    this.text_name.text = name;
  }

  onHold(press: () => void, release: () => void): void {
    this.node.on('touchstart', press);
    this.node.on('touchend', release);
    this.node.on('touchcancel', release);
  }
}
