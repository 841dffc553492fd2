// The button that opens the chat. The player drags it about, and it settles at the nearer edge.
// No spot there is free on every screen, so it moves aside for as long as it would hide another button, a text or a sign; where a list leaves no room at all,
// it draws half behind the edge.
import { Button, type Touch, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { CHAT_MSG } from '../../foundation/eventdef';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { chat } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { type ButtonSpot, freeSpot, HIGHEST, LOWEST } from './freespot';

const KEYS = ['btn_chat_posx', 'btn_chat_posy'] as const;
const EDGE = 320;
/** A touch that moves further than this is a drag; otherwise it is a tap that opens the chat. */
const DRAGGED = 64;
const LOOK_EVERY = 0.25;

const isSame = (a: ButtonSpot, b: ButtonSpot): boolean => a.x === b.x && a.y === b.y;

export class chatbutton extends basecomponent {
  /** Where the player has put the button. */
  private home = { x: 0, y: 0 };
  /** Where the button stands instead, while it would hide something there. */
  private spot = { x: 0, y: 0 };
  private lastChoice = this.spot;
  /** The button's position when the drag began. */
  private grabbedAt?: ButtonSpot;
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
    this.home = this.spot = { x: node.x, y: node.y };
    this.schedule(this.stepAside, LOOK_EVERY);
    this.addEvt(CHAT_MSG.READ_STATUS, this.redraw); // a chat line is no news for the other screens
    this.keepDrawn(this.updateRedPoint);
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
    this.glideTo(this.isMoved ? this.home : this.spot);
    localstoragemanager.instance.setItem(KEYS[0], String(this.home.x));
    localstoragemanager.instance.setItem(KEYS[1], String(this.home.y));
  }
  private glideTo(spot: ButtonSpot): void {
    this.spot = spot;
    this.redraw();
    tween(this.node).to(0.2, spot, { easing: 'backOut' }).start();
  }

  /** Moves the button to a free spot, but only when two checks in a row agree, so that a scrolling list doesn't chase it about. */
  private stepAside(): void {
    if (this.grabbedAt) return;
    const choice = freeSpot(this.node, this.home, this.spot);
    if (isSame(choice, this.lastChoice) && !isSame(choice, this.spot)) this.glideTo(choice);
    this.lastChoice = choice;
  }

  private updateRedPoint(): void {
    uihelper.instance.addRedPoint(this.node, { x: 28, y: 28 }, 1, point => {
      point.active = chat.isMsgUnread();
      point.x = this.spot.x > EDGE ? -28 : 28; // on the half that is seen
    });
  }
}
