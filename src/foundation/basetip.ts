// Base of all pop-ups.
import { Button, instantiate, type Node, screen, tween } from '../engine';
import { DESIGN } from '../engine/design';
import { basecomponent } from './basecomponent';
import { UI_EVT } from './eventdef';
import { eventmanager } from './eventmanager';
import { AssetType } from './resmanager';
import { keepTouches, touchMask } from './touchmask';

const centreOf = ({ y, height, anchorY }: Node) => y + (0.5 - anchorY) * height;

/** A pop-up with a mask behind it that keeps touches from the screen below. It grows when it opens and shrinks when it closes. */
export class basetip extends basecomponent {
  protected _isAnim = true;
  /** Fully open and not yet closing. */
  protected _isAnimOver = false;
  protected _isCanTouchMask = true;
  /** The pop-up below is hidden while this one is open. */
  isHideOtherTip = true;
  /** It fills the screen as a view does, so it stays in sight below other pop-ups. */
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

  setRootPrefabPath(path: string): void {
    this._rootPrefabPath = path;
  }

  // ---- the mask ----

  /** A bare mask at once, its picture as soon as it is loaded. */
  createMask(): void {
    const bare = touchMask('tipmask');
    bare.add(Button).zoom = 1;
    this.useMask(bare);
    this.loadResource(AssetType.Prefab, 'prefab/common/tipmask', (_error, prefab) => {
      if (!prefab) return;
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

  /** 0 to 255. */
  setMaskUIOpacity(opacity: number): void {
    if (this.tipmask) this.tipmask.opacity = opacity;
  }

  get isMaskDark(): boolean {
    return !!this.tipmask?.active && this.tipmask.opacity === 255;
  }

  onTouchMask(): void {
    if (!this._isCanTouchMask || !this._isAnimOver) return;
    this._clickCloseCallFunc?.();
    this.hide();
  }

  hideTouchNode(): void {
    if (this.tipmask) this.tipmask.active = false;
  }

  /** Makes the pop-up so much longer: these parts grow, what stands above the middle one moves up, what stands below it down. */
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
    this._isAnimOver = false;
    const done = () => {
      this._isAnimOver = true;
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

  /** The pop-up is fully open. */
  showOver(): void {}

  /** Called whenever the pop-up has closed. */
  setHideCallFunc(fn: (() => void) | null): void {
    this._hideCallFunc = fn;
  }

  /** Called when the player closes it, before it shrinks. */
  setClickCloseCallFunc(fn: (() => void) | null): void {
    this._clickCloseCallFunc = fn;
  }

  /** These buttons close it. */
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
    this._isAnimOver = false;
    const done = () => {
      this._isAnimOver = true;
      this._hideCallFunc?.();
      this.node.destroy();
      this.node.removeFromParent();
      this.hideOver();
    };
    if (!this._isAnim) {
      done();
      return;
    }
    // a second tap on a button would answer, or pay, a second time; what floats by has none and keeps nobody from the screen below
    if (this.tipmask?.active) this.node.addChild(touchMask('closing'));
    this.scaleTo(0.2, 0.2, 'backIn', done);
  }

  /** The pop-up is gone. */
  hideOver(): void {}

  /** The mask keeps its size meanwhile. */
  private scaleTo(scale: number, seconds: number, easing: 'backOut' | 'backIn', done: () => void): void {
    tween(this.node)
      .to(seconds, { scale }, { easing, onUpdate: () => this.update(0) })
      .call(done)
      .start();
  }
}
