import { type Label, type Node, type Part, tween } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { clientdb } from '../../foundation/clientdb';
import { passingtip } from '../../foundation/passingtip';
import { player } from '../../foundation/ports';
import { playEffect } from '../effects';

const SECONDS = 2.4;
/** Seconds after which the name comes also without its cue: on a slow line the light is still on its way. */
const LATEST = 0.5;

/** The level-up message: a burst of light, and at its cue the name of the new level. What caused it, a victory or a hero, stays in sight. */
export class leveluptip extends passingtip {
  node_spine!: Part<Node>;
  node_level!: Part<Node>;
  text_level!: Part<Label>;

  protected override subject = 'level';

  override onLoad(): void {
    super.onLoad();
    audiomanager.instance.playEffect(AudioConfig.UI_Levelup);
    this.text_level.text = clientdb.instance.playerLvToLvStr(player.getLevel());
    this.text_level.node.active = false;
    const showName = () => void (this.text_level.node.active = true);
    playEffect({ path: 'spine/eft_ui_13/eft_ui_13', clip: 'wait', in: this.node_spine, onEvent: cue => cue === 'git' && showName(), onDone: showName });
    this.scheduleOnce(showName, LATEST);
    this.node_level.setScale(1.6);
    tween(this.node_level).to(0.25, { scale: 1 }, { easing: 'backOut' }).start();
    this.stay(SECONDS);
  }

  override onDestroy(): void {
    super.onDestroy();
    player.setIsLevelUp(false);
  }
}
