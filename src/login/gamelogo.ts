// The game's name in brush letters: Chinese steps up and down letter by letter, English stands in two lines. A channel may have a picture instead.
import type { Label, Node, Part, Sprite } from '../engine';
import { basecomponent } from '../foundation/basecomponent';
import { text } from '../foundation/clientdb';

/** Moves the ink and its seal so that the seal ends the second English line, as it ends the Chinese name. */
const ENGLISH_SEAL = { x: -100, y: 66 };

export class gamelogo extends basecomponent {
  img_channel!: Part<Sprite>;
  letters!: Part<Node>;
  plate!: Part<Node>;
  letter_1!: Part<Label>;
  letter_2!: Part<Label>;
  letter_3!: Part<Label>;
  letter_4!: Part<Label>;
  words!: Part<Label>;
  motto!: Part<Label>;

  /** path: the channel's own logo. */
  show(path?: string): void {
    this.node.active = true;
    this.img_channel.node.active = !!path;
    this.letters.active = !path;
    if (path) this.img_channel.path = path;
    const name = text('lamplitRoad');
    const isChinese = name.length === 4;
    [this.letter_1, this.letter_2, this.letter_3, this.letter_4].forEach((label, i) => {
      label.text = isChinese ? name[i] : '';
    });
    this.words.text = isChinese ? '' : name;
    const { x, y } = isChinese ? { x: 0, y: 0 } : ENGLISH_SEAL;
    this.plate.setPosition(x, y);
    this.motto.text = text('someoneIsOutLate');
  }
}
