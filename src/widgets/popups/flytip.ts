// A line that says something in passing: it rises, fades, and makes room for the next one.
import type { Node, Part, RichText, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { UI_EVT } from '../../foundation/eventdef';

const FADE_IN = 0.2;
const FADE_OUT = 1.5;
/** Pixels a second. */
const RISE = 140;
const PUSH = 200;
/** How far a newer line pushes the older ones. */
const LINE = 32;
const FADES_FROM = 300;
const ENDS_AT = 480;
const WIDEST = 620;
/** It stands still until it is this opaque. */
const READABLE = 100;

export class flytip extends basetip {
  img_bg!: Part<Sprite>;
  text_msg!: Part<RichText>;

  private push = 0;
  private opacity = 0;
  private isFading = false;

  override isHideOtherTip = false;
  protected override _isAnim = false;
  protected override _isCanTouchMask = false;

  override onLoad(): void {
    super.onLoad();
    this.hideTouchNode();
    this.node.opacity = 0;
    this.addEvt(UI_EVT.ADD_FLY_TIP_EVT, (newer: Node) => {
      if (newer !== this.node) this.push += LINE;
    });
  }

  override receive(text: string): void {
    this.text_msg.text = text;
    if (this.text_msg.node.width > WIDEST) this.text_msg.maxWidth = WIDEST;
    this.img_bg.node.setSize(this.text_msg.node.width + 60, this.text_msg.node.height + 18);
  }

  override update(dt: number): void {
    const { node } = this;
    if (this.push > 0) {
      node.y += PUSH * dt;
      this.push -= PUSH * dt;
    }
    if (node.y > FADES_FROM) this.isFading = true;
    this.opacity = this.isFading ? Math.max(0, this.opacity - (255 * dt) / FADE_OUT) : Math.min(255, this.opacity + (255 * dt) / FADE_IN);
    node.opacity = this.opacity;
    if (this.opacity >= READABLE || this.isFading) node.y += RISE * (this.isFading ? 1 : 1.2) * dt;
    if (node.y >= ENDS_AT) node.destroy();
  }
}
