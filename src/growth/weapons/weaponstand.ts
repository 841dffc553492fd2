import { type Label, type Part, type Sprite, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { qualityColour } from '../../foundation/qualitycolour';
import { uihelper } from '../../foundation/uihelper';
import { WEAPON_QUALITY } from '../../rules/weapons';
import type { starrow } from '../pieces/starrow';
import type { shenbingdata } from './shenbingdata';

/** A weapon on show: its painting in the ring of its tempering, its name and its stars. */
export class weaponstand extends basecomponent {
  img_quench!: Part<Sprite>;
  img_draw!: Part<Sprite>;
  text_name!: Part<Label>;
  node_star!: Part<starrow>;

  override onLoad(): void {
    super.onLoad();
    const { node } = this.img_draw;
    tween(node)
      .to(1.4, { y: node.y + 10 }, { easing: 'sineInOut' })
      .to(1.4, { y: node.y }, { easing: 'sineInOut' })
      .repeatForever()
      .start();
  }

  /** Shows the weapon as it is, or as it would be at the given tempering or star. */
  show(weapon: shenbingdata, { quench = weapon.quenchLevel, star = weapon.starLevel } = {}): void {
    replaceSpriteFrame(this.img_quench.node, uihelper.instance.getShenBingQuenchResByLv(quench));
    replaceSpriteFrame(this.img_draw.node, uihelper.instance.getIconResByCode(weapon.getStarRow(star)?.painting ?? ''));
    this.text_name.text = weapon.name;
    this.text_name.color = qualityColour(WEAPON_QUALITY + quench);
    this.node_star.show(star);
  }
}
