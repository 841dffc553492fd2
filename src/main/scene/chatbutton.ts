// The button that opens the chat. The player drags it out of the way; it settles at the nearer edge and stays there.
import { Button, type Touch, tween } from '../../engine';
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

export class chatbutton extends basecomponent {
  private home = { x: 0, y: 0 };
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
    this.addEvt(CHAT_MSG.READ_STATUS, this.updateRedPoint);
    this.updateRedPoint();
  }

  private grab(): void {
    this.isMoved = false;
    this.home = { x: this.node.x, y: this.node.y };
  }
  private drag(touch: Touch): void {
    const [dx, dy] = [touch.x - touch.startX, touch.y - touch.startY];
    if (Math.hypot(dx, dy) > DRAGGED) this.isMoved = true;
    this.node.setPosition(this.home.x + dx, this.home.y + dy);
  }
  private settle(): void {
    const x = this.node.x <= 0 ? -EDGE : EDGE;
    const y = Math.max(LOWEST, Math.min(HIGHEST, this.node.y));
    tween(this.node).to(0.2, { x, y }, { easing: 'backOut' }).start();
    localstoragemanager.instance.setItem(KEYS[0], String(x));
    localstoragemanager.instance.setItem(KEYS[1], String(y));
  }

  private updateRedPoint(): void {
    uihelper.instance.addRedPoint(this.node, { x: 28, y: 28 }, 1, point => {
      point.active = chat.isMsgUnread();
    });
  }
}
