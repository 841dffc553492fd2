import type { Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { type TextName, text } from '../../foundation/clientdb';

/** The line below a result that says how to go on: "Tap to continue". */
export class c_clickcontinue extends basecomponent {
  text!: Part<Label>;
  /** The name of its text. */
  words: TextName = 'tapToContinue';

  override onLoad(): void {
    super.onLoad();
    this.text.text ||= text(this.words);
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
