// A one-line message that passes by itself.
import type { Part, RichText, Sprite } from '../../engine';
import { passingtip } from '../../foundation/passingtip';

const WIDEST = 600;
/** Seconds that a message stays at least; its reading time is added. */
const GLANCE = 1.6;
const PIXELS_A_SECOND = 400;

export class flytip extends passingtip {
  img_bg!: Part<Sprite>;
  text_msg!: Part<RichText>;

  override receive(text: string): void {
    const words = this.text_msg.node;
    this.subject = this.text_msg.text = text;
    this.stay(GLANCE + words.width / PIXELS_A_SECOND);
    if (words.width > WIDEST) this.text_msg.maxWidth = WIDEST;
    for (const node of [this.node, this.img_bg.node]) node.setSize(Math.max(280, words.width + 56), words.height + 24);
  }
}
