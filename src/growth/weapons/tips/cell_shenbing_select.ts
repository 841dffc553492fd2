/*
 * Shows a weapon with its present wearer, attributes and skill, and offers it to one hero. setData
 * fills the row and stores in wear what the button is to do; the handler from onLoad reads that
 * function at the click, so the row can be filled again for another weapon.
 */
import type { Button, Label, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { qualityColour } from '../../../foundation/qualitycolour';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { petdata } from '../../../heroes/petdata';
import { petmanager } from '../../../heroes/petmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import type { c_icon } from '../../../widgets/icons/c_icon';
import type { attrlines } from '../../pieces/attrlines';
import type { shenbingdata } from '../shenbingdata';
import { effectsOf } from '../showing';

/** A weapon that a hero may be given. */
export class cell_shenbing_select extends basecomponent {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_owner!: Part<Label>;
  attrs!: Part<attrlines>;
  text_skill!: Part<Label>;
  btn_wear!: Part<Button>;
  img_worn!: Part<Sprite>;

  private wear = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_wear.onClick(() => askServer(this.btn_wear, this.wear));
  }

  setData(weapon: shenbingdata, hero: petdata): void {
    // The weapon may be with another hero; it is offered all the same, with that hero's name
    // beside it.
    const wearer = petmanager.instance.getPetBySvrID(weapon.owner);
    this.icon.setItem(weapon);
    this.icon.setNoClicking();
    this.text_name.text = weapon.name;
    this.text_name.color = qualityColour(weapon.getQuality(), 'paper');
    this.text_owner.text = wearer ? text('usedBy', wearer.getBase().name) : '';
    this.attrs.show(effectsOf(weapon));
    this.text_skill.text = weapon.getStarRow()?.skillDesc ?? '';
    // Button and stamp are opposites: the stamp shows only when this very hero wears the weapon.
    this.btn_wear.node.active = weapon.owner !== hero.getID();
    this.img_worn.node.active = weapon.owner === hero.getID();
    // The hero is looked up at the click, first by his own id, then by his kind.
    this.wear = () => {
      // a visitor in the Card Box stands for the player's own hero of his kind
      const own =
        petmanager.instance.getPetBySvrID(hero.getID()) ??
        petmanager.instance.getPetBySvrID(petmanager.instance.getPetByTypeID(hero.getBaseID())?.getID() ?? 0);
      // The request carries the id of the hero found, which can differ from the id of the hero
      // shown. If none is found, a message appears and mount is not called.
      if (own) Server.ShenBing.mount(weapon.getID(), own.getID());
      else tipsmanager.instance.flyMsg(text('heroNotWithYou'));
    };
  }
}
