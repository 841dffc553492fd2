// The button that opens the chat. The player drags it about, and it settles at the nearer edge.
// No spot there is free on every screen, so it steps aside for as long as it would hide another button, or words.
import { Button, Label, type Node, RichText, type Touch, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { CHAT_MSG } from '../../foundation/eventdef';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { chat } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';

const KEYS = ['btn_chat_posx', 'btn_chat_posy'] as const;
const EDGE = 320;
const [LOWEST, HIGHEST] = [-380, 200];
/** A touch that wanders less is meant for the chat. */
const DRAGGED = 64;
const LOOK_EVERY = 0.25;
/** Heights that it may step to. */
const HEIGHTS = Array.from({ length: (HIGHEST - LOWEST) / 20 + 1 }, (_, i) => HIGHEST - 20 * i);
/** So much of another button may lie beneath it. */
const HARMLESS = 0.12;

type box = ReturnType<Node['worldBox']>;

/** Collects where the buttons and the words stand that this node shows. */
function gather(node: Node, buttons: box[], words: box[]): void {
  if (!node.active) return;
  if (node.get(Button)) buttons.push(node.worldBox());
  const label = node.get(Label);
  if (label?.text) words.push(lettersOf(label));
  else if (node.get(RichText)?.text) words.push(node.worldBox());
  for (const child of node.children) gather(child, buttons, words);
}

/** A label is often wider than its letters. */
function lettersOf({ node, textWidth, align }: Label): box {
  const whole = node.worldBox();
  const w = (whole.w * textWidth) / (node.width || 1);
  return { ...whole, x: whole.x + (whole.w - w) * { left: 0, center: 0.5, right: 1 }[align], w };
}

function overlap(upper: box, lower: box): number {
  const across = Math.min(upper.x + upper.w, lower.x + lower.w) - Math.max(upper.x, lower.x);
  const up = Math.min(upper.y + upper.h, lower.y + lower.h) - Math.max(upper.y, lower.y);
  return Math.max(0, across) * Math.max(0, up);
}

export class chatbutton extends basecomponent {
  /** Where the player wants it, and the height at which it stands instead. */
  private home = { x: 0, y: 0 };
  private height = 0;
  private lastChoice = 0;
  /** Where it stood when the finger that holds it came down. */
  private grabbedAt?: { x: number; y: number };
  private isMoved = false;

  override onLoad(): void {
    super.onLoad();
    const { node } = this;
    this.get(Button)!.onClick(() => {
      if (!this.isMoved) tipsmanager.instance.showTip('prefab/chat/chattip');
    });
    node.on('touchstart', this.grab, this);
    node.on('touchmove', this.drag, this);
    node.on('touchend', this.settle, this);
    node.on('touchcancel', this.settle, this);
    const [x, y] = KEYS.map(key => localstoragemanager.instance.getItem(key));
    if (x && y) node.setPosition(Number(x), Number(y));
    this.home = { x: node.x, y: node.y };
    this.height = node.y;
    this.schedule(this.stepAside, LOOK_EVERY);
    this.addEvt(CHAT_MSG.READ_STATUS, this.updateRedPoint);
    this.updateRedPoint();
  }

  private grab(): void {
    this.isMoved = false;
    this.grabbedAt = { x: this.node.x, y: this.node.y };
  }
  private drag(touch: Touch): void {
    const [dx, dy] = [touch.x - touch.startX, touch.y - touch.startY];
    if (Math.hypot(dx, dy) > DRAGGED) this.isMoved = true;
    if (this.grabbedAt) this.node.setPosition(this.grabbedAt.x + dx, this.grabbedAt.y + dy);
  }
  private settle(): void {
    this.grabbedAt = undefined;
    if (this.isMoved) this.home = { x: this.node.x <= 0 ? -EDGE : EDGE, y: Math.max(LOWEST, Math.min(HIGHEST, this.node.y)) };
    this.glideTo(this.isMoved ? this.home.y : this.height);
    localstoragemanager.instance.setItem(KEYS[0], String(this.home.x));
    localstoragemanager.instance.setItem(KEYS[1], String(this.home.y));
  }
  private glideTo(y: number): void {
    this.height = y;
    tween(this.node).to(0.2, { x: this.home.x, y }, { easing: 'backOut' }).start();
  }

  /** It moves when two looks agree, so that a list that scrolls past doesn't chase it about. */
  private stepAside(): void {
    if (this.grabbedAt) return;
    const choice = this.freeHeight();
    if (choice === this.lastChoice && choice !== this.height) this.glideTo(choice);
    this.lastChoice = choice;
  }

  /** Where it hides no button and the fewest words: at home if it can, else where it is, else as near to home as there is room. */
  private freeHeight(): number {
    const { node, home } = this;
    const layers = node.parent!.children;
    const [buttons, words]: box[][] = [[], []];
    for (const layer of layers.slice(0, layers.indexOf(node))) gather(layer, buttons, words);
    const [w, h] = [node.width, node.height];
    let best = { y: home.y, hidden: Number.POSITIVE_INFINITY };
    for (const y of [home.y, this.height, ...[...HEIGHTS].sort((a, b) => Math.abs(a - home.y) - Math.abs(b - home.y))]) {
      const own = { x: home.x - w / 2, y: y - h / 2, w, h };
      if (buttons.some(button => overlap(own, button) > HARMLESS * button.w * button.h)) continue;
      const hidden = words.reduce((sum, letters) => sum + overlap(own, letters), 0);
      if (!hidden) return y;
      if (hidden < best.hidden) best = { y, hidden };
    }
    return best.y;
  }

  private updateRedPoint(): void {
    uihelper.instance.addRedPoint(this.node, { x: 28, y: 28 }, 1, point => {
      point.active = chat.isMsgUnread();
    });
  }
}
