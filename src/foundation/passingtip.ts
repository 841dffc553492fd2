// Base of messages that pass by themselves. They queue in a lane at the top edge, where they cover neither each other nor the middle of the screen.
import { screen } from '../engine';
import { DESIGN } from '../engine/design';
import { basetip } from './basetip';

const GAP = 6;
/** Seconds to appear, to vanish, and to slide to a place. */
const FADE = 0.15;
/** When more come, the oldest goes. */
const MOST = 3;

/** Its root is as high as the room that it takes in the lane. */
export abstract class passingtip extends basetip {
  override isHideOtherTip = false;
  protected override _isAnim = false;
  protected override _isCanTouchMask = false;

  /** What it tells: newer news of the same takes its place. */
  protected subject = '';
  private secondsLeft = Number.POSITIVE_INFINITY;

  override onLoad(): void {
    super.onLoad();
    this.hideTouchNode();
    this.node.opacity = 0;
  }

  override start(): void {
    super.start();
    for (const older of this.ahead()) if (older.subject === this.subject) older.hide();
    for (const older of this.ahead().slice(0, 1 - MOST)) older.hide();
    this.node.y = this.place();
  }

  /** It stays so long from now on. */
  protected stay(seconds: number): void {
    this.secondsLeft = seconds;
  }

  override update(dt: number): void {
    const { node } = this;
    this.secondsLeft -= dt;
    node.y += (this.place() - node.y) * Math.min(1, (2 * dt) / FADE);
    node.opacity = Math.max(0, Math.min(255, node.opacity + (255 * dt) / FADE, (255 * this.secondsLeft) / FADE));
    if (this.secondsLeft <= 0) this.hide();
  }

  /** Those that came before it, the oldest first. */
  private ahead(): passingtip[] {
    const all = this.node.parent!.children;
    return all.slice(0, all.indexOf(this.node)).flatMap(node => node.components.filter(part => part instanceof passingtip && part.isValid) as passingtip[]);
  }

  private place(): number {
    const taken = this.ahead().reduce((sum, { node }) => sum + node.height + GAP, GAP);
    return this.node.parent!.toLocal(0, DESIGN.height / 2 + screen.above - taken - this.node.height / 2).y;
  }
}
