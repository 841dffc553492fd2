import { type Button, type Label, type Part, type Sprite, setGray } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { replaceSpriteFrame } from '../../../foundation/hvuitool';
import { uihelper } from '../../../foundation/uihelper';
import type { petdata } from '../../../heroes/petdata';
import type { starrow } from '../../pieces/starrow';

/** Converts a keepsake's quality to the usual scale of qualities: Blue to Red. */
export const colourOf = (quality: number): number => 3 + quality;

/** A hero's keepsake in small: its picture in the frame of its quality, with grade and stars. */
export class c_specialequipicon2 extends basecomponent {
  img_ground!: Part<Sprite>;
  img_icon!: Part<Sprite>;
  img_iconFrame!: Part<Sprite>;
  text_level!: Part<Label>;
  img_starFrame!: Part<starrow>;
  btn_icon!: Part<Button>;

  /** The frame pictures, by the keepsake's quality. */
  protected readonly frames = ['0021', '0023', '0022', '0020'];
  private clicked?: () => void;

  override onLoad(): void {
    super.onLoad();
    this.btn_icon.onClick(() => this.clicked?.());
    this.setIconTouchEnabled(!!this.clicked);
  }

  setData(hero: petdata): void {
    const { grade, quality, star } = hero.getSpecialEquip();
    replaceSpriteFrame(this.img_icon.node, `ui/specialequip/${hero.getBase().specialEquip_icon}`);
    this.text_level.text = `Lv.${grade}`;
    this.setQuality(quality);
    this.setStar(star);
  }
  setQuality(quality: number): void {
    replaceSpriteFrame(this.img_ground.node, uihelper.instance.getIconBottomRes(colourOf(quality)));
    replaceSpriteFrame(this.img_iconFrame.node, `ui/specialequip/specialequip_${this.frames[quality]}`);
  }
  setStar(stars: number): void {
    this.img_starFrame.show(stars);
  }
  /** Hides grade and stars, leaving only the picture. */
  hideMsg(): void {
    this.text_level.node.active = this.img_starFrame.node.active = false;
  }

  enableIconClick(clicked: () => void): void {
    this.clicked = clicked;
    this.setIconTouchEnabled(true);
  }
  setIconTouchEnabled(isEnabled: boolean): void {
    this.btn_icon.node.active = isEnabled;
  }
  gray = (): void => setGray(this.node, true);
  ungray = (): void => setGray(this.node, false);
}
