import type { Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';

/** The line below an outcome: tap to go on. */
export class c_clickcontinue extends basecomponent {
  text!: Part<Label>;

  override onLoad(): void {
    super.onLoad();
    this.text.text ||= text(203669);
  }

  setString(text: string): void {
    this.text.text = text;
  }

  /** 1: without the picture beside the line. */
  settype(type: number): void {
    const picture = this.node.child('img');
    if (type === 1 && picture) picture.active = false;
  }
}
