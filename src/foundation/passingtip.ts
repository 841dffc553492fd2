// Base of messages that pass by themselves. They queue in a lane below the title and the purses, where they cover neither each other nor the middle of the screen.
import { screen } from '../engine';
import { DESIGN } from '../engine/design';
import { basetip } from './basetip';

/** Distance from the top of the screen to the lane, which begins below the title bar and the currencies. */
const LANE_TOP = 124;
const GAP = 6;
/** Seconds to appear, to vanish, and to slide to a place. */
const FADE = 0.15;
/** Most messages shown at once; when more come, the oldest goes. */
const MOST = 3;

/** A message that passes by itself. Its root node's height is the room that it takes in the lane. */
export abstract class passingtip extends basetip {
  override isHideOtherTip = false;
  protected override _isAnim = false;
  protected override _isCanTouchMask = false;

  /** What the message is about: a newer message with the same subject replaces it. */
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

  /** Keeps the message on the screen for this many seconds from now. */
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

  /** The messages in the lane that came before this one, the oldest first. */
  private ahead(): passingtip[] {
    const all = this.node.parent!.children;
    return all.slice(0, all.indexOf(this.node)).flatMap(node => node.components.filter(part => part instanceof passingtip && part.isValid) as passingtip[]);
  }

  private place(): number {
    const taken = this.ahead().reduce((sum, { node }) => sum + node.height + GAP, LANE_TOP);
    return this.node.parent!.toLocal(0, DESIGN.height / 2 + screen.above - taken - this.node.height / 2).y;
  }
}
