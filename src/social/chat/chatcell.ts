import type { Label, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { twoDigits } from '../../foundation/formats';
import { player } from '../../foundation/ports';
import { C } from '../../rules/colours';
import type { c_faceicon } from '../../widgets/icons/c_faceicon';
import type { ChatMessage } from './chatmanager';

/** Distances from the middle of the row: to the face, and to where name and bubble begin. */
const [FACE, INNER] = [276, 236];
/** The room above and below the bubble. PAD: the room around the words in it, and for its tail. */
const [ABOVE, BELOW] = [46, 10];
const PAD = { x: 18, y: 14, tail: 26 };
const OWN_PAPER = '#d6f0c4';

function timeOf(seconds: number): string {
  const at = new Date(seconds * 1000);
  return `${at.getFullYear()}/${at.getMonth() + 1}/${at.getDate()}  ${at.getHours()}:${twoDigits(at.getMinutes())}:${twoDigits(at.getSeconds())}`;
}

/** One line of the chat in its bubble: the player's own on the right, all others on the left. The words are plain text, whatever they hold. */
export class chatcell extends basecomponent {
  head!: Part<c_faceicon>;
  text_name!: Part<Label>;
  text_time!: Part<Label>;
  img_other!: Part<Sprite>;
  img_own!: Part<Sprite>;
  text_message!: Part<Label>;

  setData({ senderID, senderNick, senderImage, senderFrame, time, message }: ChatMessage): void {
    const isOwn = senderID === player.getRoleID();
    this.head.setData(senderImage, isOwn, senderID, undefined, senderFrame);
    Object.assign(this.text_name, { text: senderNick, align: isOwn ? 'right' : 'left', color: isOwn ? C.goldHi : C.light });
    Object.assign(this.text_time, { text: timeOf(time), align: isOwn ? 'left' : 'right' });
    this.text_message.text = message;
    this.img_other.node.active = !isOwn;
    this.img_own.node.active = isOwn;
    this.img_own.color = OWN_PAPER;
    this.arrange(isOwn ? 1 : -1, isOwn ? this.img_own : this.img_other);
  }

  /** side: 1 right, -1 left. */
  private arrange(side: number, { node: bubble }: Sprite): void {
    const [name, time, words] = [this.text_name.node, this.text_time.node, this.text_message.node];
    const width = this.text_message.textWidth;
    bubble.setSize(Math.max(width, 44) + 2 * PAD.x + PAD.tail, words.height + 2 * PAD.y);
    this.node.height = ABOVE + bubble.height + BELOW;
    const top = this.node.height / 2;
    this.head.node.setPosition(side * FACE, top - 56);
    name.setPosition(side * (INNER - PAD.tail - name.width / 2), top - 28);
    time.setPosition(-side * (this.node.width / 2 - 14 - time.width / 2), name.y);
    bubble.setPosition(side * (INNER - bubble.width / 2), top - ABOVE - bubble.height / 2);
    words.setPosition(bubble.x - (side * PAD.tail) / 2 - width / 2, top - ABOVE - PAD.y);
  }
}
