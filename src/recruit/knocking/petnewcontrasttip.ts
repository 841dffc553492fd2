import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { commontool } from '../../foundation/commontool';
import { NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { petcalculatemanager } from '../../heroes/petcalculatemanager';
import type { petdata } from '../../heroes/petdata';
import { petmanager } from '../../heroes/petmanager';
import { NEW_PET } from '../../heroes/petroster';
import { petboxmanager } from '../petboxmanager';
import { answerVisitor } from './answering';
import type { herosheet } from './herosheet';
import { keepTick, TRUE_FALSE } from './kepttick';
import type { visitorpicture } from './visitorpicture';

const NEXT = 0.5;

/** The pop-up for a visitor of a new kind. He is always accepted, and joins the team if it has a free place. */
export class petnewcontrasttip extends basetip {
  view_pet!: Part<visitorpicture>;
  label_power!: Part<Label>;
  sheet!: Part<herosheet>;
  btn_autojoin!: Part<Button>;
  btn_save!: Part<Button>;

  private unPet!: petdata;
  private isPetPack = false;

  protected override _isAnim = false;

  override onLoad(): void {
    super.onLoad();
    petboxmanager.instance.setIsStartRecruit(false);
    keepTick(this.btn_autojoin, 'isAutoJoin', TRUE_FALSE);
    this.btn_save.onClick(() => answerVisitor(this, () => petboxmanager.instance.takeIn(this.unPet)));
    this.addEvt(NET_EVT.PETBOX_ACCEPT, this.onAccepted);
  }

  override receive({ unPet, isPetPack }: { unPet: petdata; isPetPack: boolean }): void {
    this.unPet = unPet;
    this.isPetPack = isPetPack;
    this.view_pet.show(unPet);
    this.sheet.show(unPet);
    const own = petcalculatemanager.instance.getPetBaseAttr(unPet);
    this.label_power.text = commontool.instance.intToString(petcalculatemanager.instance.getFightPointByAttr(own));
  }

  private onAccepted(): void {
    const isSomebodyWaiting = petmanager.instance.getUnPetList().length > 0;
    if ((petboxmanager.instance.isAutoRecruit() && !this.isPetPack) || isSomebodyWaiting)
      commontool.instance.delayTime(NEXT, () => {
        if (petboxmanager.instance.isAutoRecruit() || isSomebodyWaiting) emit(UI_EVT.RECRUIT_START);
      });
    localstoragemanager.instance.removeItem(NEW_PET);
    this.hide();
    emit(NET_EVT.PETBOX_CHANGE_PET, this.unPet);
  }
}
