import { type Button, type Label, type Node, type Part, tween } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { petcalculatemanager } from '../../heroes/petcalculatemanager';
import type { petdata } from '../../heroes/petdata';
import { NEW_PET } from '../../heroes/petroster';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { waitsForServer } from '../../net/waiting';
import { C } from '../../rules/colours';
import { makeGolden } from '../../widgets/golden';
import { petboxmanager } from '../petboxmanager';
import type { herosheet } from './herosheet';
import { isTicked, keepTick, TRUE_FALSE } from './kepttick';
import type { visitorpicture } from './visitorpicture';

const NEW_SIDE = 280;
/** Below the power of the one whose things are meant; at the right, the gain stands between. */
const LOSS_AT = { host: { x: -226, y: 302 }, visitor: { x: 226, y: 250 } };

/** Storage key: what a host's things were worth when he made room for a visitor who can't use them. He no longer has them. */
const leftBehind = (host: petdata, visitor: petdata): string => `leftbehind${host.getID()}/${visitor.getID()}`;

/** What the team loses with the host's things when the visitor takes his place. Below 0: it has just lost as much the other way round. */
function lossBetween(host: petdata, visitor: petdata): number {
  const { getNumber } = localstoragemanager.instance;
  const back = getNumber(leftBehind(visitor, host));
  return back ? -back : Math.max(getNumber(leftBehind(host, visitor)), petcalculatemanager.instance.getLoss(host, visitor));
}

/** Compares a visitor with the player's hero of the same kind. The one who is kept stays at the left; the other is sent away. */
export class petcontrasttip extends basetip {
  view_pet!: Part<visitorpicture>;
  label_powerA!: Part<Label>;
  label_powerB!: Part<Label>;
  label_gain!: Part<Label>;
  /** What the host's Keepsake and Maxim are worth, if the newcomer couldn't use them; stands with the old hero also when he has made room. */
  label_loss!: Part<Label>;
  img_new!: Part<Node>;
  sheetA!: Part<herosheet>;
  sheetB!: Part<herosheet>;
  btn_autosale!: Part<Button>;
  btn_autojoin!: Part<Button>;
  btn_sell!: Part<Button>;
  btn_save!: Part<Button>;

  private unPet!: petdata;
  private curPet!: petdata;
  /** What the player gains by taking the visitor in. */
  private gain = 0;
  private loss = 0;

  protected override _isAnim = false;

  override onLoad(): void {
    super.onLoad();
    keepTick(this.btn_autosale, 'isAutoSale', { ...TRUE_FALSE, otherwise: true });
    keepTick(this.btn_autojoin, 'isAutoJoin', TRUE_FALSE);
    this.btn_save.onClick(() => this.keep());
    this.btn_sell.onClick(() => this.sell());
    this.addEvt([NET_EVT.PETBOX_ACCEPT, NET_EVT.PETBOX_SELL], this.redraw); // at once, before something else covers it
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.look);
  }

  override receive({ unPet, curPet }: { unPet: petdata; curPet: petdata }): void {
    this.unPet = unPet;
    this.curPet = curPet;
    this.view_pet.show(unPet);
    this.refresh();
  }

  private refresh(): void {
    const { unPet, curPet } = this;
    this.sheetA.show(curPet);
    this.sheetB.show(unPet, curPet);
    const [ours, his] = [curPet, unPet].map(hero => petcalculatemanager.instance.getFightPointByAttr(petcalculatemanager.instance.getPetBaseAttr(hero))) as [
      number,
      number,
    ];
    this.label_powerA.text = intToString(ours);
    this.label_powerB.text = intToString(his);
    const loss = (this.loss = lossBetween(curPet, unPet));
    this.gain = his - ours - loss;
    const isWeaker = this.gain < 0;
    this.label_gain.text = `${isWeaker ? '-' : '+'}${intToString(Math.abs(this.gain))}`;
    this.label_gain.color = isWeaker ? C.short : C.gain;
    this.label_loss.text = loss ? `${text('cannotBePassedOn')}\n+${intToString(Math.abs(loss))}` : '';
    Object.assign(this.label_loss.node, loss < 0 ? LOSS_AT.visitor : LOSS_AT.host);
    if (isWeaker) makeGolden(this.btn_sell, this.btn_save);
    else makeGolden(this.btn_save, this.btn_sell);
    const isHostNew = localstoragemanager.instance.getItem(NEW_PET) === String(curPet.getID());
    this.img_new.x = isHostNew ? -NEW_SIDE : NEW_SIDE;
  }

  // ---- answering ----

  /** While the server's answer is due, a touch beside the pop-up doesn't close it. */
  override onTouchMask(): void {
    if (!waitsForServer(petboxmanager.instance)) super.onTouchMask();
  }

  private keep(): void {
    const { unPet, curPet } = this;
    // nobody is sent away by himself for somebody weaker, nor for one who is stronger only when he has his things again
    const mayDismiss = this.gain >= 0 && this.loss >= 0;
    if (this.loss > 0) localstoragemanager.instance.setItem(leftBehind(curPet, unPet), String(this.loss));
    // a Keepsake that the newcomer can't wear gives back what it has cost
    askForGoods(
      petboxmanager.instance,
      () => Server.PetBox.accept(unPet.getID(), curPet.getID()),
      () => {
        this.redraw();
        if (this.isValid && this.curPet === unPet && mayDismiss && isTicked(this.btn_autosale)) this.sell();
      },
    );
  }

  /** Follows where both are now, also after a lost answer, or when all guests have been sent away meanwhile. */
  private look(): void {
    const box = petboxmanager.instance;
    if (box.isVisitor(this.curPet)) this.onAccepted();
    else if (!box.isVisitor(this.unPet)) this.onSold();
  }

  /** After the visitor is accepted the two change places: now the old hero is to leave. */
  private onAccepted(): void {
    [this.unPet, this.curPet] = [this.curPet, this.unPet];
    petboxmanager.instance.asked = this.unPet;
    this.refresh();
    this.sheetA.node.setScale(1.06);
    tween(this.sheetA.node).to(0.25, { scale: 1 }, { easing: 'backOut' }).start();
    petcalculatemanager.instance.checkBaseAttrChangeTip(this.unPet, this.curPet);
  }

  /** Sends the hero at the right away, but asks first when he is better in everything, or has just made room for somebody weaker. */
  private sell(): void {
    const { unPet, curPet, gain, loss } = this;
    const isMissed = gain >= 0 && loss < 0;
    // nobody is sorry for one who would cost the team more than he brings
    const isTooDear = gain < 0 && loss > 0;
    const isWanted = isMissed || (!isTooDear && petboxmanager.instance.isFoundPetUpAttr(unPet, curPet));
    if (isWanted && localstoragemanager.instance.getItem('skiprecruitsellconfirm') !== '1')
      tipsmanager.instance.showFilled('prefab/petbox/recruitsellconfirmtip', [unPet, curPet]);
    else petboxmanager.instance.sell(unPet);
  }

  private onSold(): void {
    const { curPet, unPet } = this;
    for (const key of [leftBehind(curPet, unPet), leftBehind(unPet, curPet)]) localstoragemanager.instance.removeItem(key);
    petboxmanager.instance.checkReplaceTeam(curPet);
    this.hide();
  }
  override hideOver(): void {
    emit(NET_EVT.PETBOX_CHANGE_PET, this.curPet);
  }
}
