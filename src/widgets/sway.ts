import { tween } from '../engine';
import { basecomponent } from '../foundation/basecomponent';

/** Lets what hangs swing to and fro around its anchor, as in a light wind. */
export class sway extends basecomponent {
  /** Degrees to each side. */
  angle = 3;
  /** Seconds from one side to the other. */
  seconds = 2;

  override start(): void {
    super.start();
    this.node.angle = -this.angle;
    tween(this.node)
      .to(this.seconds, { angle: this.angle }, { easing: 'sineInOut' })
      .to(this.seconds, { angle: -this.angle }, { easing: 'sineInOut' })
      .repeatForever()
      .start();
  }
}
