import type { Node, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { animationOf, playEffect } from '../../../widgets/effects';

/** The lock amid the eight points: it shines when all are lit, and bursts at the breakthrough. */
export class ui_unlock extends basecomponent {
  node_ready!: Part<Node>;

  showReady(isReady: boolean): void {
    this.node_ready.active = isReady;
  }

  burst(done: () => void): void {
    this.showReady(false);
    playEffect({ path: animationOf('ui_unlock'), clip: 'wait', in: this.node, onDone: done });
  }
}
