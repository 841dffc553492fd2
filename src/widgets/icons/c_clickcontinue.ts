import type { Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';

/** The "tap to continue" line below a result. */
export class c_clickcontinue extends basecomponent {
  text!: Part<Label>;

  override onLoad(): void {
    super.onLoad();
    this.text.text ||= text('tapToContinue');
  }

  setString(text: string): void {
    this.text.text = text;
  }

  /** Type 1 hides the picture beside the line. */
  settype(type: number): void {
    const picture = this.node.child('img');
    if (type === 1 && picture) picture.active = false;
  }
}
