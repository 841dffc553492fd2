// Handles visitors: how many are called, what automatic recruiting does with each, and when the player has to decide.
import { single } from '../foundation/basemanager';
import { countOf, setting, text } from '../foundation/clientdb';
import { UI_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { localstoragemanager } from '../foundation/localstoragemanager';
import { delayTime } from '../foundation/nodes';
import { guide } from '../foundation/ports';
import { scenemanager } from '../foundation/scenemanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { tellJoin } from '../heroes/joining';
import type { petdata } from '../heroes/petdata';
import { petmanager } from '../heroes/petmanager';
import { NEW_PET } from '../heroes/petroster';
import { ALL, ownThings, strengthOf } from '../heroes/strength';
import { popups } from '../main/ports';
import { Server } from '../net/csdefmanager';
import { askServer, waitsForServer } from '../net/waiting';
import { constants } from '../rules/constants';
import { fightPoint, type Lent } from '../rules/power';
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
/** Storage key of a hero who has moved in and not yet found his place in the team: the game may be closed between the two. */
const NEWCOMER = 'newcomerID';
/** Seconds that a visitor stays in sight before automatic recruiting sends him away. */
const GOODBYE_SECONDS = 0.5;

/** What becomes of a visitor: automatic recruiting sends him away or gives him a guest room, or the player is asked. */
type Fate = 'decline' | 'lodge' | 'ask';
/**
 * What comes next at the gate. call: the next visitor; wait: for the player, who is elsewhere or has put the visitor off;
 * busy: the server hasn't answered yet; rest: nothing, until the player calls somebody.
 */
export type Next = Fate | 'call' | 'wait' | 'busy' | 'rest';

const store = () => localstoragemanager.instance;

export class petboxmanager extends cardbox {
  static get instance(): petboxmanager {
    return single(petboxmanager);
  }

  /** The hero who is moving in: the idle screen shows how he joins the team. */
  reportAcceptPet: petdata | null = null;
  /** The visitor about whom the player was asked last. If he puts him off, he isn't asked again until he turns to the gate. */
  asked: petdata | null = null;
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
    const wanted = this.isAutoRecruit() ? store().getNumber(AUTO_RECRUIT_COND.IDX2) + 1 : 1;
    return Math.min(wanted, Math.floor(countOf(setting('petbox_cost_item')) / this.getOnceRecruitCost()));
  }
  startRecruit(count: number): void {
    this.ask(() => Server.PetBox.recruit(count));
  }
  /** A mark for screens that call somebody. The gate needs none: next() knows what is under way. */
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

  /** Says what comes next at the gate, from nothing but what is so now. The gate asks at every moment, so no answer, refusal or return can be missed. */
  next(): Next {
    if (waitsForServer(this)) return 'busy';
    const [visitor] = petmanager.instance.getUnPetList();
    if (!visitor) return this.isAutoRecruit() ? 'call' : 'rest';
    const fate = this.fateOf(visitor);
    if (fate !== 'ask') return fate;
    // whoever has called somebody himself and reads something else now isn't disturbed; automatic recruiting would stand still meanwhile
    const mayAsk = this.isPlayerHere() && (this.isAutoRecruit() || !popups.isOpen());
    return mayAsk && visitor !== this.asked ? 'ask' : 'wait';
  }
  private fateOf(visitor: petdata): Fate {
    // the server wants the player himself to decide about some
    const isForPlayer = visitor.getState() !== 1 && visitor.getSource() === 0;
    if (!this.isAutoRecruit() || isForPlayer) return 'ask';
    if (!this.isFoundPetUp(visitor, this.getPetByBaseID(visitor.getBaseID()))) return 'decline';
    return this.getPetPackIsFull() ? 'ask' : 'lodge';
  }
  /** Recruiting goes on while the player is on another screen; a visitor who needs his answer waits until he is back, and until a lesson is over. */
  private isPlayerHere = (): boolean => scenemanager.instance.getCurViewData()?.sysData?.sysID === SYS_VIEW_ENUM.ONHOOK && !guide.getIsOpenSySGuide();

  /** Sends a request about a visitor, one at a time. done comes in any case: after the answer, a refusal, or the return from a lost connection. */
  ask(request: () => void, done?: (isAnswered: boolean) => void): void {
    askServer(this, request, done);
  }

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
    const fate = isPetPack ? 'ask' : this.fateOf(visitor);
    if (fate === 'decline') this.sayGoodbye(visitor);
    else if (fate === 'lodge') this.ask(() => Server.PetBox.savePetPack(visitor.getID()));
    else if (isPetPack ? !guide.getIsOpenSySGuide() : this.isPlayerHere()) this.askPlayer(visitor, isPetPack);
  }

  private sayGoodbye(visitor: petdata): void {
    delayTime(GOODBYE_SECONDS, () => {
      if (this.next() === 'decline' && petmanager.instance.getUnPetList()[0] === visitor) this.sell(visitor);
    });
  }
  private askPlayer(visitor: petdata, isPetPack: boolean): void {
    this.asked = visitor;
    const host = this.getPetByBaseID(visitor.getBaseID());
    if (host) tipsmanager.instance.showTip('prefab/petbox/petcontrasttip', { unPet: visitor, curPet: host, isPetPack });
    else tipsmanager.instance.showTip('prefab/petbox/petnewcontrasttip', { unPet: visitor, isPetPack });
  }

  sell(visitor: petdata): void {
    this.ask(() => Server.PetBox.sell(visitor.getID()));
    store().removeItem(NEW_PET);
  }

  /** Whether a visitor meets the conditions of automatic recruiting. */
  isFoundPetUp(visitor: petdata, host?: petdata): boolean {
    if (visitor.getQuality() < store().getNumber(AUTO_RECRUIT_COND.IDX1) + 1) return false;
    if (!host) return true;
    const [his, ours] = [visitor.getBaseAttr(), host.getBaseAttr()];
    return CONDITIONS.every(([key, value]) => store().getItem(key) !== '1' || his[value] > ours[value]);
  }
  /** Whether this hero is still at the gate or in a guest room: he may have moved in or left. */
  isVisitor = (hero: petdata): boolean => petmanager.instance.getUnPetList().includes(hero) || petmanager.instance.getPetPackList().includes(hero);

  // ---- moving in ----

  /** Accepts a visitor of a kind that the player doesn't have yet. What follows doesn't hang on his pop-up: a level-up may close it at any time. */
  takeIn(visitor: petdata): void {
    const accept = () => {
      this.reportAcceptPet = visitor;
      store().setItem(NEWCOMER, String(visitor.getID()));
      Server.PetBox.accept(visitor.getID(), 0);
    };
    this.ask(accept, () => this.settle(visitor));
  }
  /** Finds a place for whoever had just moved in when the game was closed. */
  settleLast(): void {
    const hero = petmanager.instance.getPetBySvrID(store().getNumber(NEWCOMER));
    if (hero && !hero.getTeamPos()) this.settle(hero);
    else store().removeItem(NEWCOMER);
  }
  /** Finds a place in the team for a hero, if he has moved in; also when only the server's answer was lost. */
  private settle(hero: petdata, isFirstTry = true): void {
    const place = this.freePlace();
    const battlePlace = petmanager.instance.getFreeBattlePos();
    const isHome = petmanager.instance.getPetList().includes(hero);
    if (!isHome || !place || !battlePlace) {
      this.endSettling();
      if (isHome && !this.checkReplaceTeam(hero)) tipsmanager.instance.flyMsg(text('canNowJoinLineUp', hero.getBase().name));
      return;
    }
    this.ask(
      () => Server.Pet.joinFormation(battlePlace, place, hero.getID()),
      () => {
        if (isFirstTry && !hero.getTeamPos()) this.settle(hero, false);
        else this.endSettling();
      },
    );
  }
  private endSettling(): void {
    this.reportAcceptPet = null;
    store().removeItem(NEWCOMER);
  }
  /** The team's first free place, from 1 on. */
  private freePlace(): number | undefined {
    const team = petmanager.instance.getTeamPetList();
    return Array.from({ length: constants.G_BATTLE_PET_MAX_COUNT }, (_, i) => i + 1).find(place => !team.some(one => one.getTeamPos() === place));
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
    const power = (one: petdata, things: Lent) => fightPoint(strengthOf(one, ALL, undefined, things));
    const strength = (one: petdata) => power(one, { gear: 0, chiOwner: 0, core: one.getTeamPos() });
    const weakest = team.reduce((a, b) => (strength(b) < strength(a) ? b : a));
    // gear, Chi and Core stay at the place; his Maxim and whatever else hangs on the old hero doesn't
    const things = ownThings(weakest);
    if (power(hero, things) <= power(weakest, things)) return false;
    tellJoin({ petData: hero, slotIdx: weakest.getTeamPos(), oldPetData: weakest, isMain: true });
    return true;
  }
}
