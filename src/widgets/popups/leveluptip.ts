import { type Label, type Node, type Part, tween } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { basetip } from '../../foundation/basetip';
import { clientdb } from '../../foundation/clientdb';
import { player } from '../../foundation/ports';
import { spinemanager } from '../../foundation/spinemanager';

/** The player has risen: light, and the name of the new level at its brightest moment. It closes by itself. */
export class leveluptip extends basetip {
  node_spine!: Part<Node>;
  node_level!: Part<Node>;
  text_level!: Part<Label>;

  /** A victory stays in sight. */
  override isHideOtherTip = false;

  override onLoad(): void {
    super.onLoad();
    this.setMaskUIOpacity(10);
    audiomanager.instance.playEffect(AudioConfig.UI_Levelup);
    this.text_level.text = clientdb.instance.playerLvToLvStr(player.getLevel());
    this.node_level.active = false;
    spinemanager.instance.createSpine(
      'eft_ui_13',
      light => {
        if (!light) return;
        if (!this.isValid) {
          light.destroy();
          return;
        }
        this.node_spine.addChild(light);
        light.setAnimation(0, 'wait', false);
      },
      true,
      () => this.finish(),
      event => event === 'git' && this.showLevel(),
    );
  }

  private showLevel(): void {
    this.node_level.active = true;
    this.node_level.setScale(2);
    tween(this.node_level).to(0.2, { scale: 1 }, { easing: 'backOut' }).start();
  }
  private finish(): void {
    if (!this.isValid) return;
    this.node_level.active = false;
    this.hide();
  }

  override onDestroy(): void {
    super.onDestroy();
    player.setIsLevelUp(false);
  }
}
