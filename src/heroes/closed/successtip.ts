/*
 * Fills what the success pop-ups have in common: the hero's name, camp, quality and large picture.
 * A subclass adds its own part through showGains, which receive calls with the same hero.
 */
import type { Label, Node, Part, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { createDrawPet } from '../../foundation/spinemanager';
import { uihelper } from '../../foundation/uihelper';
import { showName } from '../names';
import type { petdata } from '../petdata';

/** Base of the pop-ups for a hero who has just grown; a touch anywhere closes them. See successParts in parts.ts. */
export abstract class successtip extends basetip {
  node_draw!: Part<Node>;
  img_camp!: Part<Sprite>;
  img_quality!: Part<Sprite>;
  label_name!: Part<Label>;

  protected override _isAnim = false;

  /**
   * The shared parts are filled before showGains runs, so a subclass may change them there without
   * being overwritten.
   */
  override receive(hero: petdata): void {
    const { camp, drawCode } = hero.getBase();
    showName(this.label_name, hero);
    replaceSpriteFrame(this.img_camp.node, uihelper.instance.getCampIconFgRes(camp));
    replaceSpriteFrame(this.img_quality.node, uihelper.instance.getPetIconByQuality(hero.getQuality()));
    this.node_draw.addChild(createDrawPet(drawCode));
    this.showGains(hero);
  }

  protected abstract showGains(hero: petdata): void;
}
