import type { Button, Label, Part } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basetip } from '../../foundation/basetip';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { petcalculatemanager } from '../../heroes/petcalculatemanager';
import type { petdata } from '../../heroes/petdata';
import { NEW_PET } from '../../heroes/petroster';
import { petboxmanager } from '../petboxmanager';
import type { herosheet } from './herosheet';
import { keepTick, TRUE_FALSE } from './kepttick';
import type { visitorpicture } from './visitorpicture';

/** The pop-up for a visitor of a new kind. He is always accepted, and joins the team if it has a free place. */
export class petnewcontrasttip extends basetip {
  view_pet!: Part<visitorpicture>;
  label_power!: Part<Label>;
  sheet!: Part<herosheet>;
  btn_autojoin!: Part<Button>;
  btn_save!: Part<Button>;

  private unPet!: petdata;

  protected override _isAnim = false;

  override onLoad(): void {
    super.onLoad();
    keepTick(this.btn_autojoin, 'isAutoJoin', TRUE_FALSE);
    this.btn_save.onClick(() => petboxmanager.instance.takeIn(this.unPet));
    this.addEvt(NET_EVT.PETBOX_ACCEPT, this.redraw); // at once, before something else covers it
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.look);
  }

  override receive({ unPet }: { unPet: petdata }): void {
    this.unPet = unPet;
    this.view_pet.show(unPet);
    this.sheet.show(unPet);
    const own = petcalculatemanager.instance.getPetBaseAttr(unPet);
    this.label_power.text = intToString(petcalculatemanager.instance.getFightPointByAttr(own));
  }

  /** Closes as soon as he has moved in or left, also when the answer was lost. */
  private look(): void {
    if (petboxmanager.instance.isVisitor(this.unPet)) return;
    localstoragemanager.instance.removeItem(NEW_PET);
    this.hide();
    emit(NET_EVT.PETBOX_CHANGE_PET, this.unPet);
  }
}
