// The round gate on the idle screen. A tap on the Card Box calls a visitor, who stands there until the player has answered him.
import { type Button, type Label, type Node, type Part, type Sprite, stopTweens, tween } from '../engine';
import { intOnTile } from '../foundation/amounts';
import { audiomanager } from '../foundation/audiomanager';
import { basecomponent } from '../foundation/basecomponent';
import { clientdb, countOf, setting, type TextName, text } from '../foundation/clientdb';
import { NET_EVT, UI_EVT } from '../foundation/eventdef';
import { localstoragemanager } from '../foundation/localstoragemanager';
import { btnClickDelayTime } from '../foundation/nodes';
import { fight, obtain } from '../foundation/ports';
import { scenemanager } from '../foundation/scenemanager';
import { spinemanager } from '../foundation/spinemanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { showFigure } from '../heroes/figure';
import { showName } from '../heroes/names';
import type { petdata } from '../heroes/petdata';
import { petmanager } from '../heroes/petmanager';
import { playerdata } from '../main/player/playerdata';
import { yard } from '../main/ports';
import { Server } from '../net/csdefmanager';
import { QUALITIES } from '../rules/colours';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { animationOf, playEffect } from '../widgets/effects';
import { throwGifts } from './gifts';
import { petboxmanager } from './petboxmanager';
import { WALK, walkHome } from './walkhome';

/** Seconds that the box takes to reveal a visitor, and for the player to look at him. */
const REVEAL = 0.3;
const LOOK = 0.5;
/** Seconds after which the gate tries again, if nothing has come of its last step. */
const AGAIN = 2;
/** After so many refusals in a row automatic recruiting leaves the gate to the player. */
const REFUSALS = 3;
/** What many subtracted frames may leave of a pause. */
const ROUNDING = 1e-6;
const ADVANCE_EVERY = 2;
const TURN_SECONDS = 4;

const say = (words: TextName, ...values: unknown[]) => tipsmanager.instance.flyMsg(text(words, ...values));
const waiting = (): petdata | undefined => petmanager.instance.getUnPetList()[0];

export class recruitbox extends basecomponent {
  node_recruit!: Part<Button>;
  /** The box itself, with its cards. */
  spine_recruit!: Part<Node>;
  label_itemCount!: Part<Label>;
  /** The light of a visitor's quality. */
  node_light!: Part<Node>;
  img_light!: Part<Sprite>;
  node_reveal!: Part<Node>;
  node_pet!: Part<Node>;
  node_name!: Part<Node>;
  label_name!: Part<Label>;
  node_drop!: Part<Node>;
  btn_level!: Part<Button>;
  label_level!: Part<Label>;
  btn_auto!: Part<Button>;
  img_auto!: Part<Node>;
  img_red!: Part<Node>;
  text_num!: Part<Label>;
  btn_selup!: Part<Button>;
  spine_selup!: Part<Sprite>;

  /** Seconds until the next step, so that the player sees the last one. */
  private pause = 0;
  /** Whom the gate shows. */
  private shown?: petdata;
  /** How often automatic recruiting has been refused in a row. */
  private refusals = 0;

  override onLoad(): void {
    super.onLoad();
    this.node_recruit.onClick(() => this.press());
    this.btn_level.onClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.TIP_RECRUIT_UPGRADE));
    this.btn_auto.onClick(() => this.openAuto());
    this.btn_selup.onClick(() => tipsmanager.instance.showTip('prefab/petbox/petselectedupinfotip'));
    // one visitor follows the other, and the buttons must take a tap all the while
    this.node_name.isPassing = this.node_drop.isPassing = true;
    this.listen();
    this.schedule(() => {
      if (petboxmanager.instance.isAdvanceDue()) Server.PetBox.advanceEnd();
    }, ADVANCE_EVERY);
    this.keepDrawn(this.updateView);
  }

  private listen(): void {
    this.addEvt(UI_EVT.ACTIVE_ONHOOK_VIEW, (isActive: boolean) => isActive && this.comeBack());
    this.addEvt(UI_EVT.RECRUIT_START, this.startRecruit);
    this.addEvt(NET_EVT.PETBOX_RECRUIT, this.awaitFigure);
    this.addEvt(NET_EVT.PETBOX_ACCEPT, () => this.rest(LOOK));
    this.addEvt([NET_EVT.PETBOX_SELL, NET_EVT.OFFLINE_RECRUIT_SAVE], () => this.rest(0));
    this.addEvt(NET_EVT.ERROR_CODE, this.onRefusal);
    this.addEvt(UI_EVT.PET_BOX_SELL_DROP_ITEM, this.dropGifts);
    this.addEvt(NET_EVT.PETBOX_ADVANCEEND, () => say('cardBoxLevelHigher'));
    this.addEvt(NET_EVT.PET_JOIN_FORMATION, this.onJoined);
    this.addEvt(UI_EVT.PURCHASE_SEEN, this.onPackBought);
  }

  /** The hero of a pack introduces himself as soon as the player has seen what else was in it. */
  private onPackBought(): void {
    if (localstoragemanager.instance.getItem('isClickBuyGift') !== '1') return;
    localstoragemanager.instance.setItem('isClickBuyGift', '0');
    petboxmanager.instance.recruitContrast();
  }

  override onEnable(): void {
    super.onEnable();
    this.comeBack();
  }
  /** The idle screen is seen again: whoever still waits is offered once more. */
  private comeBack(): void {
    petboxmanager.instance.asked = null;
    this.rest(LOOK);
    this.updateRecruitNode();
  }

  // ---- one step after the other ----

  override update(dt: number): void {
    super.update(dt);
    this.pause -= dt;
    const box = petboxmanager.instance;
    const next = box.next();
    if (box.isAutoRecruit() && next !== 'wait') this.img_auto.angle -= (360 / TURN_SECONDS) * dt;
    if (this.pause > ROUNDING || next === 'busy') return;
    if (waiting() !== this.shown) this.updateRecruitNode();
    if (next === 'rest' || next === 'wait') return;
    this.rest(AGAIN);
    if (next === 'call') this.call();
    else box.receive(waiting(), false);
  }
  /** Lets the player see what has just happened, before the next step. */
  private rest(seconds: number): void {
    this.pause = seconds;
  }

  private onRefusal(): void {
    const box = petboxmanager.instance;
    if (box.isAutoRecruit() && box.next() === 'busy' && ++this.refusals >= REFUSALS) box.setAutoRecruit(false);
  }

  // ---- calling visitors ----

  private press(): void {
    if (petboxmanager.instance.isAutoRecruit()) {
      petboxmanager.instance.setAutoRecruit(false);
      say('autoRecruitStopped');
    }
    this.startRecruit();
  }

  /** The player turns to the gate: he is asked about whoever waits there, or else somebody is called. */
  private startRecruit(): void {
    petboxmanager.instance.asked = null;
    this.refusals = 0;
    this.rest(Math.min(this.pause, LOOK));
    if (petboxmanager.instance.next() === 'rest') this.call();
  }

  private call(): void {
    const count = petboxmanager.instance.getCurRecruitCount();
    if (count > 0) petboxmanager.instance.startRecruit(count);
    else this.runOut();
  }
  private runOut(): void {
    const card = setting('petbox_cost_item');
    if (fight.isWatched()) say('notEnoughOf', clientdb.instance.getDataByID(card)?.getBase().name);
    else obtain.showObtainTip(card, true);
    petboxmanager.instance.setAutoRecruit(false);
  }

  /** Keeps the box shut until the visitor's figure is there, but not for long. */
  private awaitFigure(): void {
    const visitor = waiting();
    this.rest(AGAIN);
    const come = () => this.isValid && waiting() === visitor && this.reveal();
    if (visitor) spinemanager.instance.expectSpine(visitor.getBase().spineCode, come);
    else this.reveal();
  }

  /** Reveals the visitor: the box jumps, and a light of his quality bursts from it. */
  private reveal(): void {
    const box = this.spine_recruit;
    stopTweens(box);
    audiomanager.instance.playEffect('audio/ui/zhaomuchonggongyinxiao');
    const quality = waiting()?.getQuality();
    if (quality) playEffect({ path: animationOf(`chouka002_0${quality}`), clip: 'wait', in: this.node_reveal, scale: 0.8 });
    tween(box)
      .to(0.1, { scaleX: 1.12, scaleY: 0.86 })
      .to(0.14, { scaleX: 0.94, scaleY: 1.12 }, { easing: 'quadOut' })
      .to(0.06, { scale: 1 })
      .call(() => this.updateRecruitNode())
      .start();
    this.refusals = 0;
    this.rest(REVEAL + LOOK);
  }

  /** Shows the visitor who waits in the gate, or else the box. */
  private updateRecruitNode(): void {
    const visitor = waiting();
    const isNew = visitor !== this.shown;
    this.shown = visitor;
    stopTweens(this.spine_recruit);
    this.spine_recruit.setScale(1);
    this.spine_recruit.active = !visitor;
    this.node_name.active = this.node_light.active = !!visitor;
    showFigure(this.node_pet, visitor);
    if (!visitor) return;
    this.img_light.color = (QUALITIES[visitor.getQuality()] ?? QUALITIES[1]!).hi;
    showName(this.label_name, visitor);
    if (!isNew) return;
    this.node_pet.setScale(0.7);
    tween(this.node_pet).to(0.25, { scale: 1 }, { easing: 'backOut' }).start();
  }

  // ---- afterwards ----

  private dropGifts(gifts: readonly { objectID: number; objectCount: number }[] = []): void {
    if (gifts.length && this.node.activeInHierarchy) throwGifts(this.node_drop, this.node_pet, gifts, petboxmanager.instance.isAutoRecruit());
  }

  /** Whoever has just moved in goes from the gate to his place in the team; nobody is called meanwhile. */
  private onJoined(): void {
    const hero = petboxmanager.instance.reportAcceptPet;
    const place = hero?.getTeamPos();
    const home = place && yard.nodeOf(place);
    if (!hero || !home) return;
    this.node_name.active = this.node_light.active = false;
    walkHome(this.node_pet, home, hero);
    this.rest(WALK);
    btnClickDelayTime(this.node_recruit.node, WALK);
  }

  // ---- what stands below the gate ----

  private updateView(): void {
    this.label_itemCount.text = intOnTile(countOf(setting('petbox_cost_item')));
    this.label_level.text = text('cardBoxLevelOf', petboxmanager.instance.getLevel());
    this.btn_level.node.child('redPoint')!.active = petboxmanager.instance.isCanUpgrade();
    const guests = petmanager.instance.getPetPackList().length;
    this.img_red.active = guests > 0;
    this.text_num.text = String(guests);
    this.updateSelectUpUI();
  }

  private openAuto(): void {
    const level = setting('open_lv_auto_draw');
    if (petboxmanager.instance.getLevel() < level && playerdata.instance.getMyVipLevel() < setting('open_vip_auto_draw')) {
      tipsmanager.instance.refuse(text('opensAtCardBoxLevel', level));
    } else tipsmanager.instance.showTip('prefab/petbox/autorecruittip');
  }

  /** Shows the invitation button once it is open; until then the automatic button stands in the middle. */
  private updateSelectUpUI(): void {
    const isOpen = petboxmanager.instance.isOpenUpPet();
    const { node } = this.btn_selup;
    node.active = isOpen;
    this.btn_auto.node.x = isOpen ? -node.x : 0;
    this.spine_selup.node.active = petboxmanager.instance.getUpPetBaseIdList().length > 0;
  }
}
