// All heroes of the player, as the server sends them: those in the house, at the gate and in the Guest Rooms, the team, and fragments.
import type { Hero } from '../../content/protocol/Pet';
import type { ById } from '../../content/records';
import { basemanager } from '../foundation/basemanager';
import { clientdb } from '../foundation/clientdb';
import { MODIFY_MSG } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { localstoragemanager } from '../foundation/localstoragemanager';
import { ofKind } from '../foundation/objectrecords';
import { petsprite } from '../foundation/petsprite';
import { systemmanager } from '../main/system/systemmanager';
import { constants } from '../rules/constants';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { getDestinyQuality, isDestinyActive, memberOf } from './bonds';
import { petdata, skillsOf } from './petdata';

/** Storage key of the visitor whom the player hasn't answered yet: the Card Box reads and clears it. */
export const NEW_PET = 'newpetID';

export class petroster extends basemanager {
  private _petList: petdata[] = [];
  /** The visitors at the gate, newest first. */
  private _unPetList: petdata[] = [];
  private _petPackList: petdata[] = [];
  private _teamPetList: petdata[] = [];
  private _petSpiritList: petsprite[] = [];
  private _albumDB: readonly number[] = [];
  /** The kind of everybody who has lived in the house since the game was opened, by server id. */
  private readonly _kinds = new Map<number, number>();

  getPetList = (): petdata[] => this._petList;
  getUnPetList = (): petdata[] => this._unPetList;
  getPetPackList = (): petdata[] => this._petPackList;
  /** The team's heroes, in the order of their places. */
  getTeamPetList = (): petdata[] => this._teamPetList;
  setTeamPetList(list: petdata[]): void {
    this._teamPetList = list;
  }
  getPetsNum = (): number => this._petList.length;
  /** Those in the house, at the gate and in the Guest Rooms. */
  private everybody = (): petdata[] => [...this._petList, ...this._unPetList, ...this._petPackList];

  // ---- what the server tells ----

  /** Takes all heroes; they come again after a reconnection. Known records are kept and updated, since screens may be holding them. */
  setPetDB(map?: ById<Hero> | null): void {
    if (!map) return;
    const known = new Map(this.everybody().map(hero => [hero.getID(), hero]));
    this._petList = [];
    this._unPetList = [];
    this._petPackList = [];
    for (const [id, row] of Object.entries(map)) {
      const hero = known.get(Number(id));
      if (hero?.getBaseID() === Number(row.id)) this.file(this.load(hero, row));
      else this.addPet(Number(id), row);
    }
    this.updateInfo();
  }

  addPet(id: number, row: Hero, isNew = false): petdata | undefined {
    if (!(row.id > 0)) return undefined;
    const hero = this.createPetByTypeID(Number(row.id));
    hero.setID(id);
    this.file(this.load(hero, row));
    if (isNew && this._unPetList.includes(hero)) localstoragemanager.instance.setItem(NEW_PET, String(id));
    return hero;
  }

  /** Takes the server's record of one hero. The team list isn't updated until updateInfo. */
  updatePet(id: number, row: Hero): void {
    const hero = this.getPetByID(id);
    if (!hero) {
      this.addPet(id, row, true);
      return;
    }
    const before = hero.getState();
    this.load(hero, row);
    if (hero.getState() === before) return;
    this.unfile(hero);
    this.file(hero);
  }

  deletePet(id: number | string): void {
    const hero = this.getPetByID(Number(id));
    if (hero) this.unfile(hero);
  }

  private load(hero: petdata, row: Hero): petdata {
    hero.setData(row);
    for (const index of hero.setDestiny(row.destiny).keys()) this.updateOnePetOneFriend(hero, index);
    return hero;
  }
  private file(hero: petdata): void {
    if (hero.getState() === 1) {
      this._petList.push(hero);
      this._kinds.set(hero.getID(), hero.getBaseID());
    } else if (hero.getState() === 2) this._petPackList.push(hero);
    else this._unPetList.unshift(hero);
  }
  private unfile(hero: petdata): void {
    for (const list of [this._petList, this._unPetList, this._petPackList]) {
      const at = list.indexOf(hero);
      if (at >= 0) list.splice(at, 1);
    }
  }

  /** Kinds of heroes that the player has ever had. */
  getAlbumDB = (): readonly number[] => this._albumDB;
  setAlbumDB(kinds: readonly number[]): void {
    this._albumDB = kinds;
  }
  updateAlbumDB(kinds: readonly number[]): void {
    this._albumDB = kinds;
  }

  // ---- derived data ----

  /** To be called when heroes have moved or grown. */
  updateInfo(): void {
    this.updateTeamPets();
    this.updateFriendData();
    this.updatePetAttInfo();
  }
  updateTeamPets(): void {
    this._teamPetList = this._petList.filter(hero => hero.getTeamPos() > 0).sort((a, b) => a.getTeamPos() - b.getTeamPos());
  }
  /** Works out which bonds hold with the team as it stands, and what they are worth. */
  updateFriendData(): void {
    for (const hero of this._petList) for (const index of hero.getAllGroup().keys()) this.updateOnePetOneFriend(hero, index);
  }
  updateOnePetOneFriend(hero: petdata, index: number): void {
    const bond = hero.getAllGroup()[index];
    bond.isActive = isDestinyActive(hero, index, this._teamPetList);
    const { quality, ...effects } = getDestinyQuality(hero, index, this._teamPetList);
    Object.assign(bond, { minQuality: quality, ...effects });
  }
  /** Recomputes the team's attributes, after anything that strengthens it has changed. isForAll: everybody's. */
  updatePetAttInfo(isForAll = false): void {
    for (const hero of isForAll ? this.everybody() : this._teamPetList) hero.updateAttInfo();
  }

  // ---- single heroes ----

  getPetByID = (id: number): petdata | undefined => this.everybody().find(hero => hero.getID() === id);
  getPetBySvrID = (id: number | string): petdata | undefined => (Number(id) > 0 ? this._petList.findLast(hero => hero.getID() === Number(id)) : undefined);
  /** This hero, or whoever has taken his place in the house. */
  getSuccessor = (id: number): petdata | undefined => this.getPetBySvrID(id) ?? this._petList.find(hero => hero.getBaseID() === this._kinds.get(id));
  getPetByTypeID = (kind: number): petdata | undefined => this._petList.findLast(hero => hero.getBaseID() === kind) ?? this.getPetByID(kind);
  getPetBySlotID = (place: number): petdata | undefined => this._teamPetList.find(hero => hero.getTeamPos() === place);
  getTeamPetByPos = (place: number): petdata | undefined => this._teamPetList.findLast(hero => hero.getTeamPos() === place);
  getTeamPetByConfigPetID = (kind: number): petdata | undefined => memberOf(this._teamPetList, kind);
  isHaveTypeIDPetInTeam = (kind: number): boolean => !!this.getTeamPetByConfigPetID(kind);
  isHaveTypeIDPet = (kind: number): boolean => !!memberOf(this._petList, kind);
  getPetItem = (kind: number) => clientdb.instance.getBaseVoById('pet', kind);
  getPetCurSkillID = (hero: petdata) => skillsOf(hero.getBase(), hero.getAwake());
  createPetByTypeID = (kind: number): petdata => new petdata(kind);
  refreshPetSkill(id: number): void {
    this.getPetBySvrID(id)?.refreshSkill();
  }

  // ---- fragments ----

  setFragmentDB(counts?: ById<number> | null): void {
    if (!counts) return;
    this._petSpiritList = [];
    for (const [id, count] of Object.entries(counts)) this.addFragment(Number(id), count);
    this.tellFragments();
  }
  /** Sets the number of a hero's fragments. */
  updateFragment(id: number | string, count: number): void {
    const held = this.findFragment(Number(id));
    if (held) {
      const addcount = count - held.getCount();
      held.setCount(count);
      emit(MODIFY_MSG.STONE, { petID: held.getBase().ID, addcount });
    } else if (count) this.addFragment(Number(id), count);
    this.tellFragments();
  }
  /** Changes the number of a hero's fragments by delta. */
  updateSpirite(id: number, delta: number): void {
    const count = this.getPetSpirite(id).getCount() + delta;
    this.updateFragment(id, Math.max(0, count));
    if (count <= 0) this.delFragment(id);
  }
  delFragment(id: number): void {
    const held = this.findFragment(id);
    this._petSpiritList = this._petSpiritList.filter(fragment => fragment !== held);
    this.tellFragments();
  }
  private addFragment(id: number, count: number): void {
    const fragment = this.createPetSpiritByTypeID(id);
    fragment.setCount(count);
    this._petSpiritList.push(fragment);
  }
  private findFragment = (id: number): petsprite | undefined => this._petSpiritList.find(one => one.getID() === ofKind(id, constants.T_SPIRITE));
  private tellFragments(): void {
    systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.PET_LIST);
  }

  createPetSpiritByTypeID = (id: number): petsprite => new petsprite(id);
  /** The player's fragments of a hero; an empty record when he has none. */
  getPetSpirite = (id: number): petsprite => this.findFragment(id) ?? this.createPetSpiritByTypeID(id);
  isEnoughSpirite = (): boolean => this._petSpiritList.some(one => one.getCount() >= one.getBase().soulNum);
  /** The player's fragments, sorted: those that are enough for a hero first; then the commoner, then the fewer. */
  getSpiriteList(): petsprite[] {
    const isEnough = (one: petsprite) => Number(one.getCount() > one.getBase().soulNum);
    return this._petSpiritList.sort(
      (a, b) => isEnough(b) - isEnough(a) || a.getBase().quality - b.getBase().quality || a.getCount() - b.getCount() || b.getBase().ID - a.getBase().ID,
    );
  }
}
