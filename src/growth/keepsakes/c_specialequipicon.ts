import type { Label, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { qualityColour } from '../../foundation/qualitycolour';
import { uihelper } from '../../foundation/uihelper';
import type { petdata } from '../../heroes/petdata';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { starrow } from '../pieces/starrow';

/** By the keepsake's quality. */
const FRAMES = ['0006', '0005', '0004', '0007'];
/** The same qualities as those of other things: Blue to Red. */
export const colourOf = (quality: number): number => 3 + quality;

const pictureOf = (hero: petdata): string => `ui/specialequip/${hero.getBase().specialEquip_icon}`;

/** A hero's keepsake in the frame of its quality, with grade, stars and name. */
export class c_specialequipicon extends basecomponent {
  img_ground!: Part<Sprite>;
  img_icon!: Part<Sprite>;
  img_iconFrame!: Part<Sprite>;
  text_level!: Part<Label>;
  stars!: Part<starrow>;
  text_name!: Part<Label>;

  /** As it is, or with another quality or other stars. */
  setData(hero: petdata, otherwise: { quality?: number; star?: number } = {}): void {
    const { grade, quality, star } = { ...hero.getSpecialEquip(), ...otherwise };
    replaceSpriteFrame(this.img_ground.node, uihelper.instance.getIconBottomRes(colourOf(quality)));
    replaceSpriteFrame(this.img_icon.node, pictureOf(hero));
    replaceSpriteFrame(this.img_iconFrame.node, `ui/specialequip/specialequip_${FRAMES[quality]}`);
    this.text_level.text = `Lv.${grade}`;
    this.stars.show(star);
    this.text_name.text = hero.getBase().specialEquip_name;
    this.text_name.color = qualityColour(colourOf(quality));
  }
}

/** The same in small, on a tile among the hero's other things. */
export function showOnTile(tile: c_icon, hero: petdata): void {
  const { grade, quality, star } = hero.getSpecialEquip();
  tile.showPicture(pictureOf(hero), colourOf(quality), grade, star);
}
