/*
 * Shows the outcome of a finished run, which start reads once from gathermanager: it picks the
 * group to show, the count and the sound. Leaving the run waits for hideOver, so the result stays
 * up until the tip is gone.
 */
import { type Label, type Node, type Part, Skeleton } from '../../../engine';
import { AudioConfig } from '../../../foundation/audioconfig';
import { audiomanager } from '../../../foundation/audiomanager';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { gathermanager } from '../gathermanager';

/** How a run has ended, and how many fell in it. Closing it leads back to the list of games. */
export class gameover extends basetip {
  node_win!: Part<Node>;
  node_fail!: Part<Node>;
  text_count!: Part<Label>;

  override start(): void {
    const { isWin, killCount } = gathermanager.instance.getGameOverInfo();
    this.node_win.active = isWin;
    this.node_fail.active = !isWin;
    // The group also holds the hero's Skeleton; the one wanted here is the ink, which has 'wait'
    // and 'wait_01'.
    const ink = (isWin ? this.node_win : this.node_fail).getInChildren(Skeleton)!;
    ink.play('wait');
    ink.queue('wait_01', true);
    this.text_count.text = text('banditsFelled', killCount);
    audiomanager.instance.playEffect(isWin ? AudioConfig.WAR_WIN_SOUND : AudioConfig.WAR_FAIL_SOUND);
  }

  override hideOver(): void {
    gathermanager.instance.leave();
  }
}
