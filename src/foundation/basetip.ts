// Base of all pop-ups.
import { Button, instantiate, type Node, screen, tween } from '../engine';
import { DESIGN } from '../engine/design';
import { basecomponent } from './basecomponent';
import { UI_EVT } from './eventdef';
import { eventmanager } from './eventmanager';
import { keepTouches, touchMask } from './touchmask';

const centreOf = ({ y, height, anchorY }: Node) => y + (0.5 - anchorY) * height;

/** A pop-up with a mask behind it that keeps touches from the screen below. It grows when it opens and shrinks when it closes. */
export class basetip extends basecomponent {
  protected _isAnim = true;
  protected _isCanTouchMask = true;
  /** The pop-up below is hidden while this one is open. */
  isHideOtherTip = true;
  /** The pop-up fills the screen like a view, so it stays visible below other pop-ups. */
  isWholeScreen = false;
  protected tipmask: Node | null = null;
  private _hideCallFunc?: (() => void) | null;
  private _clickCloseCallFunc?: (() => void) | null;
  protected _rootPrefabPath = '';

  override onLoad(): void {
    super.onLoad();
    this.createMask();
  }

  override update(_dt: number): void {
    this.tipmask?.setScale(screen.width / DESIGN.width / (this.node.scaleX || 1), 1 / (this.node.scaleY || 1));
  }

  /** Takes what the pop-up was opened with. */
  // biome-ignore lint/suspicious/noExplicitAny: each pop-up says what it takes
  receive(_params: any): void {}

  /** Whether this pop-up goes when another of its kind opens with these parameters. Otherwise it waits below. */
  isReplacedBy(_params: unknown): boolean {
    return true;
  }

  setRootPrefabPath(path: string): void {
    this._rootPrefabPath = path;
  }

  // ---- the mask ----

  /** Adds an invisible touch mask at once, and the mask's picture as soon as it is loaded. */
  createMask(): void {
    const bare = touchMask('tipmask');
    bare.add(Button).zoom = 1;
    this.useMask(bare);
    this.loadLayout(bare, 'prefab/common/tipmask', prefab => {
      const { active, opacity } = this.tipmask!;
      this.tipmask!.destroy();
      const mask = instantiate(prefab);
      keepTouches(mask);
      this.useMask(mask);
      Object.assign(mask, { active, opacity });
    });
  }

  private useMask(mask: Node): void {
    this.tipmask = mask;
    this.node.addChild(mask, 0);
    mask.get(Button)?.onClick(this.onTouchMask, this);
  }

  /** May a touch beside the pop-up close it? */
  setCanTouchMask(can: boolean): void {
    this._isCanTouchMask = can;
  }

  /** Sets the mask's opacity, from 0 to 255. */
  setMaskUIOpacity(opacity: number): void {
    if (this.tipmask) this.tipmask.opacity = opacity;
  }

  get isMaskDark(): boolean {
    return !!this.tipmask?.active && this.tipmask.opacity === 255;
  }

  onTouchMask(): void {
    if (!this._isCanTouchMask) return;
    this._clickCloseCallFunc?.();
    this.hide();
  }

  hideTouchNode(): void {
    if (this.tipmask) this.tipmask.active = false;
  }

  /** Makes the pop-up `by` units taller: the `grown` nodes grow, nodes above `middle` move up, nodes below it move down. */
  stretch(by: number, middle: Node, ...grown: Node[]): void {
    const at = centreOf(middle);
    for (const node of this.node.children) {
      if (node === this.tipmask) continue;
      if (grown.includes(node)) node.height += by;
      else node.y += (Math.sign(centreOf(node) - at) * by) / 2;
    }
  }

  // ---- opening and closing ----

  setAnimEnabled(on: boolean): void {
    this._isAnim = on;
  }

  show(): void {
    this.showAnim();
  }

  showAnim(): void {
    const done = () => {
      this.showOver();
      eventmanager.getInstance().emit(UI_EVT.SHOW_TOPMASK, false);
    };
    if (!this._isAnim) {
      done();
      return;
    }
    this.node.setScale(0.3);
    this.scaleTo(1, 0.15, 'backOut', done);
  }

  /** A pop-up that closes isn't drawn any more. */
  override keepsStill(): boolean {
    return this.node.isLeaving;
  }

  /** Called when the pop-up is fully open. */
  showOver(): void {}

  /** Sets the callback for whenever the pop-up has closed. */
  setHideCallFunc(fn: (() => void) | null): void {
    this._hideCallFunc = fn;
  }

  /** Sets the callback for when the player closes the pop-up; it runs before the closing animation. */
  setClickCloseCallFunc(fn: (() => void) | null): void {
    this._clickCloseCallFunc = fn;
  }

  /** Makes these buttons close the pop-up. */
  protected closeWith(...buttons: Button[]): void {
    for (const button of buttons) button.onClick(() => this.close());
  }

  /** What a close button calls. */
  close(): void {
    this._clickCloseCallFunc?.();
    this.hide();
  }

  hide(): void {
    this.hideAnim();
  }

  hideAnim(): void {
    if (!this.isValid) return; // a callback has closed it already, as by changing the view
    const done = () => {
      this._hideCallFunc?.();
      this.node.destroy();
      this.node.removeFromParent();
      this.hideOver();
    };
    // a second tap would answer or pay twice
    this.node.isLeaving = true;
    if (this._isAnim) this.scaleTo(0.2, 0.2, 'backIn', done);
    else done();
  }

  /** Called when the pop-up has closed. */
  hideOver(): void {}

  /** Scales the pop-up; the mask keeps its size meanwhile. */
  private scaleTo(scale: number, seconds: number, easing: 'backOut' | 'backIn', done: () => void): void {
    tween(this.node)
      .to(seconds, { scale }, { easing, onUpdate: () => this.update(0) })
      .call(done)
      .start();
  }
}
