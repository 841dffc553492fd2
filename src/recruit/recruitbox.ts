// The round gate on the idle screen. A tap on the Card Box calls a visitor, who stands there until the player has answered him.

import { type Button, type Label, type Node, type Part, type Sprite, stopTweens, tween } from '../engine';
import { audiomanager } from '../foundation/audiomanager';
import { basecomponent } from '../foundation/basecomponent';
import { clientdb, countOf, setting, type TextName, text } from '../foundation/clientdb';
import { commontool } from '../foundation/commontool';
import { NET_EVT, TOPUP_MSG, UI_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { localstoragemanager } from '../foundation/localstoragemanager';
import { fight, obtain } from '../foundation/ports';
import { scenemanager } from '../foundation/scenemanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { showFigure } from '../heroes/figure';
import { showName } from '../heroes/names';
import type { petdata } from '../heroes/petdata';
import { petmanager } from '../heroes/petmanager';
import { playerdata } from '../main/player/playerdata';
import { yard } from '../main/ports';
import { systemmanager } from '../main/system/systemmanager';
import { Server } from '../net/csdefmanager';
import { askServer, waitsForServer } from '../net/waiting';
import { QUALITIES } from '../rules/colours';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { animationOf, playEffect } from '../widgets/effects';
import { throwGifts } from './gifts';
import { petboxmanager } from './petboxmanager';
import { walkHome } from './walkhome';

/** Seconds for the player to look at a new visitor. */
const LOOK = 0.5;
const SOON = 0.01;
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

  /** A visitor has been called and hasn't arrived yet. */
  private isStartRecruit = false;
  /** An accepted hero is on his way to his place in the team. */
  private _isShowJoinTeam = false;
  /** A pack's reward pop-up is open; the pack's hero waits in the gate meanwhile. */
  private isPackOpen = false;

  override onLoad(): void {
    super.onLoad();
    this.node_recruit.onClick(() => this.press());
    this.btn_level.onClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.TIP_RECRUIT_UPGRADE));
    this.btn_auto.onClick(() => this.openAuto());
    this.btn_selup.onClick(() => tipsmanager.instance.showTip('prefab/petbox/petselectedupinfotip'));
    this.listen();
    this.schedule(() => {
      if (petboxmanager.instance.isAdvanceDue()) Server.PetBox.advanceEnd();
    }, ADVANCE_EVERY);
    this.updateRecruitItemCount();
    this.updateSelectUpUI();
    this.updateAuto();
  }

  private listen(): void {
    this.addEvt(UI_EVT.ACTIVE_ONHOOK_VIEW, (isActive: boolean) => isActive && this.comeBack());
    this.addEvt(UI_EVT.RECRUIT_START, this.startRecruit);
    this.addEvt(UI_EVT.RECRUIT_UNANSWERED, this.comeBack);
    this.addEvt(NET_EVT.PETBOX_RECRUIT, this.reveal);
    this.addEvt(NET_EVT.PETBOX_ACCEPT, this.onAccept);
    this.addEvt([NET_EVT.PETBOX_SELL, NET_EVT.OFFLINE_RECRUIT_SAVE], this.onAnswered);
    this.addEvt(NET_EVT.OFFLINE_RECRUIT_SELL, this.updateBtnAutoRed);
    this.addEvt(UI_EVT.PET_BOX_SELL_DROP_ITEM, this.dropGifts);
    this.addEvt([UI_EVT.RECRUIT_ITEM_UPDATE, UI_EVT.ITEM_NUM_UPDATE, NET_EVT.PETBOX_UPDATE], this.updateRecruitItemCount);
    this.addEvt([NET_EVT.PETBOX_UPGRADE, NET_EVT.PETBOX_ADVANCE, NET_EVT.PETBOX_ADVANCE_SPEED], this.updateRecruitRedPoint);
    this.addEvt(NET_EVT.PETBOX_ADVANCEEND, () => {
      say('cardBoxLevelHigher');
      this.updateRecruitItemCount();
      this.updateSelectUpUI();
    });
    this.addEvt([NET_EVT.PETBOX_UP_EXCHANGE, UI_EVT.DATA_RENEWED], this.updateSelectUpUI);
    this.addEvt(UI_EVT.UPDATE_AUTO_RECRUIT_STATE, this.updateAuto);
    this.addEvt(UI_EVT.SHOW_RECRUIT_UI, this.showBox);
    this.addEvt(UI_EVT.SHOW_JOIN_TEAM, this.expectJoin);
    this.addEvt(NET_EVT.PET_JOIN_FORMATION, this.onJoined);
    this.addEvt(TOPUP_MSG.ACTIVITY_TOPUP, this.onPackBought);
    this.addEvt(UI_EVT.PURCHASE_SEEN, () => this.isPackOpen && this.comeBack());
  }

  /** After a pack was bought, looks whether its hero waits in the gate. */
  private onPackBought(): void {
    if (localstoragemanager.instance.getItem('isClickBuyGift') !== '1') return;
    localstoragemanager.instance.setItem('isClickBuyGift', '0');
    this.updateRecruitNode();
    this.isPackOpen = true;
  }

  override onEnable(): void {
    super.onEnable();
    this.comeBack();
  }
  /** The idle screen is seen again: whoever still waits is offered once more, and automatic recruiting goes on. */
  private comeBack(): void {
    this.unschedule(this.compare);
    this.isStartRecruit = this.isPackOpen = false;
    this.updateRecruitNode();
    this.updateBtnAutoRed();
    this.updateRecruitRedPoint();
    if (waiting()) this.scheduleOnce(this.compare, LOOK);
    else if (petboxmanager.instance.isAutoRecruit()) this.goOn(LOOK);
  }

  // ---- calling visitors ----

  private press(): void {
    if (petboxmanager.instance.isAutoRecruit()) {
      petboxmanager.instance.setAutoRecruit(false);
      say('autoRecruitStopped');
    }
    this.startRecruit();
  }

  private startRecruit(): void {
    const box = petboxmanager.instance;
    if ((box.getIsStartRecruit() && this.isStartRecruit) || this._isShowJoinTeam || waitsForServer(this.node_recruit)) return;
    if (waiting()) {
      this.compare();
      return;
    }
    const count = box.getCurRecruitCount();
    if (count <= 0) {
      this.runOut();
      return;
    }
    this.isStartRecruit = true;
    box.setIsStartRecruit(true);
    askServer(
      this.node_recruit,
      () => box.startRecruit(count),
      isAnswered => {
        if (isAnswered) return;
        this.isStartRecruit = false;
        // only the answer was lost: the visitor has come
        if (waiting()) this.comeBack();
      },
    );
  }

  private runOut(): void {
    const card = setting('petbox_cost_item');
    if (fight.isWatched()) say('notEnoughOf', clientdb.instance.getDataByID(card)?.getBase().name);
    else obtain.showObtainTip(card, true);
    petboxmanager.instance.setAutoRecruit(false);
  }

  /** Reveals the visitor: the box jumps, and a light of his quality bursts from it. */
  private reveal(): void {
    const box = this.spine_recruit;
    stopTweens(box);
    audiomanager.instance.playEffect('audio/ui/zhaomuchonggongyinxiao');
    const quality = waiting()?.getQuality();
    if (quality) playEffect({ path: animationOf(`chouka002_0${quality}`), clip: 'wait_01', in: this.node_reveal, scale: 0.8 });
    tween(box)
      .to(0.1, { scaleX: 1.12, scaleY: 0.86 })
      .to(0.14, { scaleX: 0.94, scaleY: 1.12 }, { easing: 'quadOut' })
      .to(0.06, { scale: 1 })
      .call(() => {
        this.updateRecruitNode();
        this.scheduleOnce(this.compare, LOOK);
        this.isStartRecruit = false;
      })
      .start();
  }

  private readonly compare = (): void => {
    const visitor = waiting();
    if (visitor && !this._isShowJoinTeam) petboxmanager.instance.recruitContrast(visitor.getBaseID());
  };

  /** Shows the visitor who waits in the gate, or else the box. */
  private updateRecruitNode(): void {
    const visitor = waiting();
    this.showBox(!visitor);
    this.node_name.active = !!visitor;
    this.node_light.active = !!visitor;
    showFigure(this.node_pet, visitor);
    if (!visitor) return;
    this.img_light.color = (QUALITIES[visitor.getQuality()] ?? QUALITIES[1]!).hi;
    showName(this.label_name, visitor);
    if (this.node_pet.data.visitor !== visitor.getID()) {
      this.node_pet.setScale(0.7);
      tween(this.node_pet).to(0.25, { scale: 1 }, { easing: 'backOut' }).start();
    }
    this.node_pet.data.visitor = visitor.getID();
  }
  private showBox(isShown: boolean): void {
    stopTweens(this.spine_recruit);
    this.spine_recruit.setScale(1);
    this.spine_recruit.active = isShown;
    this.isStartRecruit = false;
  }

  // ---- afterwards ----

  private onAnswered(): void {
    this.updateRecruitNode();
    this.updateBtnAutoRed();
    this.updateRecruitRedPoint();
    this.goOn(SOON);
  }
  /** After a pause, goes on to the next visitor, if one waits or automatic recruiting is on. */
  private goOn(seconds: number): void {
    this.scheduleOnce(() => {
      if (waiting() || petboxmanager.instance.isAutoRecruit()) emit(UI_EVT.RECRUIT_START);
    }, seconds);
  }

  private onAccept(): void {
    if (this._isShowJoinTeam) return;
    this.updateRecruitNode();
    this.updateBtnAutoRed();
  }

  private dropGifts(gifts: readonly { objectID: number; objectCount: number }[] = []): void {
    if (gifts.length && this.node.activeInHierarchy) throwGifts(this.node_drop, this.node_pet, gifts, petboxmanager.instance.isAutoRecruit());
  }

  // ---- on the way to the team ----

  /** Holds the gate until the server has put the hero into the team; a refusal releases it, too. */
  private expectJoin(): void {
    this._isShowJoinTeam = true;
    askServer(
      {},
      () => {}, // the manager has asked already
      isAnswered => !isAnswered && this.isValid && this.joined(),
    );
  }
  private onJoined(): void {
    if (!this._isShowJoinTeam) return;
    const hero = petboxmanager.instance.reportAcceptPet;
    const place = hero?.getTeamPos();
    this.node_name.active = false;
    this.node_light.active = false;
    const home = place && yard.nodeOf(place);
    if (hero && home) walkHome(this.node_pet, home, hero, this.joined);
    else this.joined();
  }
  private readonly joined = (): void => {
    this._isShowJoinTeam = false;
    petboxmanager.instance.reportAcceptPet = null;
    this.updateRecruitNode();
    this.goOn(SOON);
  };

  // ---- what stands below the gate ----

  private updateRecruitItemCount(): void {
    this.label_itemCount.text = commontool.instance.intOnTile(countOf(setting('petbox_cost_item')));
    this.label_level.text = text('cardBoxLevelOf', petboxmanager.instance.getLevel());
    this.updateRecruitRedPoint();
  }
  private updateRecruitRedPoint(): void {
    this.btn_level.node.child('redPoint')!.active = petboxmanager.instance.isCanUpgrade();
  }

  private openAuto(): void {
    const level = setting('open_lv_auto_draw');
    if (petboxmanager.instance.getLevel() < level && playerdata.instance.getMyVipLevel() < setting('open_vip_auto_draw')) {
      tipsmanager.instance.refuse(text('opensAtCardBoxLevel', level));
    } else tipsmanager.instance.showTip('prefab/petbox/autorecruittip');
  }
  private updateAuto(): void {
    stopTweens(this.img_auto);
    this.img_auto.angle = 0;
    if (petboxmanager.instance.isAutoRecruit()) tween(this.img_auto).by(TURN_SECONDS, { angle: -360 }).repeatForever().start();
  }
  private updateBtnAutoRed(): void {
    const guests = petmanager.instance.getPetPackList().length;
    this.img_red.active = guests > 0;
    this.text_num.text = String(guests);
  }

  /** Shows the invitation button once it is open; until then the automatic button stands in the middle. */
  private updateSelectUpUI(): void {
    const isOpen = petboxmanager.instance.isOpenUpPet();
    const { node } = this.btn_selup;
    node.active = isOpen;
    this.btn_auto.node.x = isOpen ? -node.x : 0;
    this.spine_selup.node.active = petboxmanager.instance.getUpPetBaseIdList().length > 0;
    systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.ONHOOK);
  }
}
