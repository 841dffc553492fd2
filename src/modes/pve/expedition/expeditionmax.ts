/*
 * Plays the sound, animation and words for a finished run, then clears the battle flag and hides
 * itself.
 */
import { type Node, type Part, type Skeleton, tween } from '../../../engine';
import { audiomanager } from '../../../foundation/audiomanager';
import { basecomponent } from '../../../foundation/basecomponent';
import { expeditionmanager } from './expeditionmanager';

const SECONDS = 3;

/** Celebrates the last barrier over the whole screen, and closes by itself. */
export class expeditionmax extends basecomponent {
  node_skel!: Part<Skeleton>;
  node_words!: Part<Node>;

  play(): void {
    this.node.active = true;
    audiomanager.instance.playEffect('audio/ui/expedition_end');
    this.node_skel.play('wait');
    this.node_skel.queue('wait_01', true);
    // The words are fully visible after 0.3 + 0.2 = 0.5 seconds, which leaves 2.5 of the 3 to read
    // them.
    tween(this.node_words).delay(0.3).to(0.2, { opacity: 255 }).start();
    this.scheduleOnce(() => {
      // Without this, announce in expeditionview would start the celebration again on its next
      // call, since the node is inactive from here on.
      expeditionmanager.instance.setBattleResult(false);
      this.node.active = false;
    }, SECONDS);
  }
}
