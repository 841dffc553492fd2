// Handles visitors: how many are called, what automatic recruiting does with each, and when the player has to decide.

import { single } from '../foundation/basemanager';
import { countOf, setting, text } from '../foundation/clientdb';
import { commontool } from '../foundation/commontool';
import { UI_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { localstoragemanager } from '../foundation/localstoragemanager';
import { guide } from '../foundation/ports';
import { scenemanager } from '../foundation/scenemanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { tellJoin } from '../heroes/joining';
import { petcalculatemanager } from '../heroes/petcalculatemanager';
import type { petdata } from '../heroes/petdata';
import { petmanager } from '../heroes/petmanager';
import { NEW_PET } from '../heroes/petroster';
import { Server } from '../net/csdefmanager';
import { constants } from '../rules/constants';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { cardbox } from './cardbox';

/** Storage keys of automatic recruiting's settings. */
export const AUTO_RECRUIT_COND = {
  IDX1: 'autorecruitidx1',
  IDX2: 'autorecruitidx2',
  COND_HP: 'autorecruitcondhp',
  COND_ATK: 'autorecruitcondatk',
  COND_DEF1: 'autorecruitconddef1',
  COND_DEF2: 'autorecruitconddef2',
  COND_SPEED: 'autorecruitcondspeed',
} as const;
const CONDITIONS = [
  [AUTO_RECRUIT_COND.COND_HP, '_hp'],
  [AUTO_RECRUIT_COND.COND_ATK, '_atk'],
  [AUTO_RECRUIT_COND.COND_DEF1, '_def1'],
  [AUTO_RECRUIT_COND.COND_DEF2, '_def2'],
  [AUTO_RECRUIT_COND.COND_SPEED, '_speed'],
] as const;
/** Seconds that a visitor stays in sight before automatic recruiting sends him away. */
const GOODBYE_SECONDS = 0.5;

const store = () => localstoragemanager.instance;
/** The number stored under a key; 0 when there is none. */
const stored = (key: string): number => Number(store().getItem(key)) || 0;

export class petboxmanager extends cardbox {
  static get instance(): petboxmanager {
    return single(petboxmanager);
  }

  /** The hero who has just been accepted: the idle screen shows how he joins the team. */
  reportAcceptPet: petdata | null = null;
  private newcomer: petdata | null = null;
  private isRecruiting = false;

  constructor() {
    super();
    store().setItem('isAutoRecruit', '0');
  }

  // ---- calling visitors ----

  /** The cost of one visitor, in cards. */
  getOnceRecruitCost = (): number => 1 + this.getUpPetBaseIdList().length * this.getUpPetOnePetAddCost();
  /** How many visitors the next press calls: as many as the player wants and the cards are enough for. */
  getCurRecruitCount(): number {
    const wanted = this.isAutoRecruit() ? stored(AUTO_RECRUIT_COND.IDX2) + 1 : 1;
    return Math.min(wanted, Math.floor(countOf(setting('petbox_cost_item')) / this.getOnceRecruitCost()));
  }
  startRecruit(count: number): void {
    Server.PetBox.recruit(count);
  }
  getIsStartRecruit = (): boolean => this.isRecruiting;
  setIsStartRecruit(on: boolean): void {
    this.isRecruiting = on;
  }

  isAutoRecruit = (): boolean => store().getItem('isAutoRecruit') !== '0';
  setAutoRecruit(on: boolean): void {
    store().setItem('isAutoRecruit', on ? '1' : '0');
    if (on) emit(UI_EVT.RECRUIT_START);
    emit(UI_EVT.UPDATE_AUTO_RECRUIT_STATE);
  }

  // ---- deciding ----

  /** The hero of a kind in one list: 0 at the gate, 2 in the guest rooms, else in the house. */
  getPetByBaseID(kind: number, list = 1): petdata | undefined {
    const heroes = petmanager.instance;
    const among = list === 0 ? heroes.getUnPetList() : list === 2 ? heroes.getPetPackList() : heroes.getPetList();
    return among.find(hero => hero.getBaseID() === kind);
  }

  /** Sends the visitor away, gives him a room, or asks the player. Without a kind: whoever stands at the door first. */
  recruitContrast(kind?: number, isPetPack = false): void {
    this.receive(kind ? this.getPetByBaseID(kind, isPetPack ? 2 : 0) : petmanager.instance.getUnPetList()[0], isPetPack);
  }
  /** Deals with one particular visitor as recruitContrast does; for when there are several of his kind. */
  receive(visitor: petdata | undefined, isPetPack: boolean): void {
    if (!visitor) return;
    const host = this.getPetByBaseID(visitor.getBaseID());
    if (!isPetPack && this.isAutoRecruit() && this.answerForPlayer(visitor, host)) return;
    // recruiting goes on while the player is on another screen; a visitor who needs his answer waits until he is back
    const isHere = scenemanager.instance.getCurViewData()?.sysData?.sysID === SYS_VIEW_ENUM.ONHOOK;
    if (guide.getIsOpenSySGuide() || (!isHere && !isPetPack)) return;
    if (host) tipsmanager.instance.showTip('prefab/petbox/petcontrasttip', { unPet: visitor, curPet: host, isPetPack });
    else tipsmanager.instance.showTip('prefab/petbox/petnewcontrasttip', { unPet: visitor, isPetPack });
  }

  /** Lets automatic recruiting deal with a visitor. False: the player must decide, because the server wants that or the guest rooms are full. */
  private answerForPlayer(visitor: petdata, host: petdata | undefined): boolean {
    const isForPlayer = visitor.getState() !== 1 && visitor.getSource() === 0;
    if (isForPlayer) return false;
    if (!this.isFoundPetUp(visitor, host)) {
      commontool.instance.delayTime(GOODBYE_SECONDS, () => {
        if (this.isAutoRecruit() && petmanager.instance.getUnPetList()[0]?.getID() === visitor.getID()) this.sell(visitor);
      });
      return true;
    }
    if (this.getPetPackIsFull()) return false;
    Server.PetBox.savePetPack(visitor.getID());
    return true;
  }

  sell(visitor: petdata): void {
    Server.PetBox.sell(visitor.getID());
    store().removeItem(NEW_PET);
  }

  /** Whether a visitor meets the conditions of automatic recruiting. */
  isFoundPetUp(visitor: petdata, host?: petdata): boolean {
    if (visitor.getQuality() < stored(AUTO_RECRUIT_COND.IDX1) + 1) return false;
    if (!host) return true;
    const [his, ours] = [visitor.getBaseAttr(), host.getBaseAttr()];
    return CONDITIONS.every(([key, value]) => store().getItem(key) !== '1' || his[value] > ours[value]);
  }
  // ---- moving in ----

  /** Accepts a visitor of a kind that the player doesn't have yet. */
  takeIn(visitor: petdata): void {
    this.newcomer = visitor;
    this.reportAcceptPet = visitor;
    Server.PetBox.accept(visitor.getID(), 0);
  }
  /** Finds a place in the team for the hero who has just been accepted. His pop-up can't do that: a level-up may have closed it by now. */
  settle(): void {
    const hero = this.newcomer;
    this.newcomer = null;
    if (!hero) return;
    if (this.joinTeam(hero)) {
      emit(UI_EVT.SHOW_JOIN_TEAM, true);
      return;
    }
    if (!this.checkReplaceTeam(hero)) tipsmanager.instance.flyMsg(text('canNowJoinLineUp', hero.getBase().name));
    if (!petmanager.instance.getUnPetList().length) emit(UI_EVT.SHOW_RECRUIT_UI, true);
  }
  /** Asks the server to put the hero on the team's first free place. */
  private joinTeam(hero: petdata): boolean {
    const team = petmanager.instance.getTeamPetList();
    const place = Array.from({ length: constants.G_BATTLE_PET_MAX_COUNT }, (_, i) => i + 1).find(place => !team.some(one => one.getTeamPos() === place));
    const battlePlace = petmanager.instance.getFreeBattlePos();
    if (!place || !battlePlace) return false;
    Server.Pet.joinFormation(battlePlace, place, hero.getID());
    return true;
  }

  /** Whether a visitor is better than the hero of his kind in every base attribute but speed. */
  isFoundPetUpAttr(visitor: petdata, host: petdata): boolean {
    const [his, ours] = [visitor.getBaseAttr(), host.getBaseAttr()];
    return (['_hp', '_atk', '_def1', '_def2'] as const).every(value => his[value] > ours[value]);
  }

  /** If the player has switched that on, puts the hero in place of the weakest in the team. */
  checkReplaceTeam(hero: petdata): boolean {
    const team = petmanager.instance.getTeamPetList();
    if (store().getItem('isAutoJoin') !== 'true' || !team.length || team.some(one => one.getBaseID() === hero.getBaseID())) return false;
    const strength = (one: petdata) => petcalculatemanager.instance.getFightPointByAttr(petcalculatemanager.instance.getAttrByBase(one));
    const weakest = team.reduce((a, b) => (strength(b) < strength(a) ? b : a));
    if (strength(hero) <= strength(weakest)) return false;
    tellJoin({ petData: hero, slotIdx: weakest.getTeamPos(), oldPetData: weakest, isMain: true });
    return true;
  }
}
