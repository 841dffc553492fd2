/*
 * Runs one endless tween on the dot from the moment the component starts: two seconds of rest, a
 * dip to 0.8, a swell to 1.2 and back to 1. At the dip it sends out a copy of the dot that grows
 * and fades.
 */
import { type Part, type Sprite, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';

/** The red point; it pulses every few seconds. */
export class c_redpoint extends basecomponent {
  img_red!: Part<Sprite>;

  override start(): void {
    super.start();
    tween(this.img_red.node)
      .delay(2)
      .to(0.2, { scale: 0.8 }, { easing: 'backOut' })
      .call(() => this.ripple())
      .to(0.4, { scale: 1.2 }, { easing: 'backOut' })
      .to(0.2, { scale: 1 })
      .repeatForever()
      .start();
  }

  /**
   * The copy starts at the dip's scale, so it seems to come out of the dot. It must destroy
   * itself: a round lasts 2.8 seconds, and each would otherwise leave one more child behind.
   */
  private ripple(): void {
    const ripple = this.img_red.node.clone();
    this.node.addChild(ripple, 0);
    ripple.setScale(0.8);
    tween(ripple)
      .to(0.4, { scale: 2.2, opacity: 0 })
      .call(() => ripple.destroy())
      .start();
  }
}
