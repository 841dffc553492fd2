// A button: makes its node tappable.
import { registerComponent } from './component';
import { DESIGN } from './design';
import { setGray } from './gray';
import { Label } from './label';
import type { Node } from './node';
import { guarded } from './platform';
import { sightAt } from './seen';
import { withSettings } from './settings';
import { finger, type Touch } from './touch';
import { type Tween, tween } from './tween';

export const taps = {
  /** A hook around every tap's handlers, through which the game adds its click sound. */
  around: (tap: () => void) => tap(),
  /** The button whose listeners run just now. */
  button: null as Button | null,
};

export class Button extends withSettings({
  interactable: true,
  /** Looks gray while not interactable. */
  grays: true,
  /** The button's scale while it is pressed. */
  zoom: 1.05,
}) {
  private listeners: { fn: (button: Button) => void; target?: object }[] = [];
  private scale = { x: 1, y: 1 };
  private isHearing = false;
  private isPressed = false;
  private zooming: Tween<Node> | null = null;

  override attached() {
    this.node.on('touchstart', touch => touch.isMeantFor(this.node) && this.press(true));
    this.node.on('touchend', () => this.press(false));
    this.node.on('touchcancel', () => this.press(false));
  }
  private tapped(touch: Touch) {
    if (!this.isListening) return;
    touch.stop(); // a button within a larger one is tapped alone
    if (touch.isMeantFor(this.node)) this.tap();
  }
  /** What a tap does, with its sound. One without a zoom is a touchable ground, and makes none. */
  tap() {
    if (!this.isListening) return;
    if (this.zoom === 1) this.click();
    else taps.around(() => this.click());
  }
  override changed(key: keyof Button['settings']) {
    if (key === 'zoom') return;
    if (this.grays || key === 'grays') setGray(this.node, this.grays && !this.interactable);
    if (!this.interactable) this.press(false);
  }
  override onDisable() {
    if (!this.isPressed) return;
    this.isPressed = false;
    this.zooming?.stop();
    this.zooming = null;
    this.node.setScale(this.scale.x, this.scale.y);
  }

  private press(down: boolean) {
    const { node, zoom } = this;
    if (down === this.isPressed || (down && !this.interactable) || !this.enabled) return;
    this.isPressed = down;
    if (zoom === 1) return;
    if (down && !this.zooming) this.scale = { x: node.scaleX, y: node.scaleY };
    this.zooming?.stop();
    const k = down ? zoom : 1;
    this.zooming = tween(node)
      .to(0.08, { scaleX: this.scale.x * k, scaleY: this.scale.y * k })
      .call(() => {
        if (!down) this.zooming = null;
      })
      .start();
  }

  /** Adds a listener. */
  onClick(fn: (button: Button) => void, target?: object) {
    // only now, since a button that does nothing is a mere cover
    if (!this.isHearing) this.node.on('click', this.tapped, this);
    this.isHearing = true;
    this.listeners.push({ fn, target });
  }
  /** Removes a listener; without fn, all of them. */
  offClick(fn?: (button: Button) => void, target?: object) {
    this.listeners = this.listeners.filter(l => (fn && l.fn !== fn) || (target && l.target !== target));
  }
  private get answers() {
    return this.interactable && this.enabled && this.isValid;
  }
  /** Does a tap do anything? */
  get isListening() {
    return this.answers && this.listeners.length > 0;
  }
  /** Whether the mouse cursor becomes a pointer over it: the button does something, and is no mask over the whole screen. */
  get isInviting() {
    return this.isListening && this.node.height < DESIGN.height;
  }
  /** Calls the listeners as a tap would; does nothing while not interactable. */
  click() {
    if (!this.answers) return;
    const outer = taps.button;
    taps.button = this;
    for (const { fn, target } of [...this.listeners]) guarded(() => fn.call(target, this));
    taps.button = outer;
  }

  get label(): Label | null {
    return this.node.getInChildren(Label);
  }
  get text() {
    return this.label?.text ?? '';
  }
  set text(text: string) {
    if (this.label) this.label.text = text;
  }
}

/** Would a click on this node reach a button, its own or that of a holder? */
export const isOnButton = (node: Node | null): boolean => !!node && (!!node.get(Button)?.isInviting || isOnButton(node.parent));

/** Would a tap here come too soon: does the button still rest after the last one, or can the player not have seen yet what it does? */
export function isTooSoon(x: number, y: number): boolean {
  for (let node = finger.under(x, y); node; node = node.parent) {
    const button = node.get(Button);
    if (button?.interactable && !button.enabled) return true;
    if (button?.isListening) return !sightAt(x, y)(node);
  }
  return false;
}

registerComponent('Button', Button);
