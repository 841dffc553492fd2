// What the server says of the Card Box, and what follows from it: its level, guest rooms, invited heroes.
import type { CardBox } from '../../content/protocol/PetBox';
import { basemanager } from '../foundation/basemanager';
import { clientdb, countOf, rowsOf, setting } from '../foundation/clientdb';
import { commondefine as D } from '../foundation/commondefine';
import { kindOf, ofKind } from '../foundation/objectrecords';
import { server } from '../foundation/ports';
import { petmanager } from '../heroes/petmanager';
import { playerdata } from '../main/player/playerdata';
import { privileges } from '../main/ports';
import { systemmanager } from '../main/system/systemmanager';
import { openRooms } from '../rules/guestrooms';
import { PRIVILEGE } from '../rules/privileges';
import { SYS_VIEW_ENUM } from '../rules/systems';

/** A guest room. petId: the server id of who rests there, 0 nobody. */
export interface GuestRoom {
  slotId: number;
  petId: number;
  isLock: boolean;
  /** What opens the room (OPENS_BY). */
  lockType: number;
  lockParam: number;
}
/** A seat for an invited hero. petId: his kind, 0 nobody. */
export interface InvitationSeat {
  ID: number;
  lockLv: number;
  isLock: boolean;
  petId: number;
}
/** What the box can do now. */
export const BOX_STATE = { UPGRADE: 0, ADVANCE: 1, ADVANCING: 2 } as const;

export class cardbox extends basemanager {
  private box: CardBox | null = null;
  private rooms: GuestRoom[] = [];

  setPetBoxDB(box: CardBox): void {
    this.box = box;
    this.rooms = rowsOf('petpack').map(row => ({
      slotId: row.id,
      petId: 0,
      isLock: true,
      lockType: row.type,
      lockParam: row.unlockParam,
    }));
  }
  updatePetBoxDB(box: CardBox): void {
    this.box = box;
  }

  // ---- level ----

  getLevel = (): number => this.box?.boxLevel ?? 0;
  getUpgradeStage = (): number => this.box?.progress ?? 0;
  getUpgradeEndTime = (): number => this.box?.levelTime ?? 0;
  /** The row that describes the box now, or the next level's; none at the top. */
  getRow = (ahead = 0) => clientdb.instance.getBaseVoById_not_Clone('petbox', this.getLevel() + ahead);

  getBoxState(): number {
    const next = this.getRow(1);
    if (server.getNowServerTime() <= this.getUpgradeEndTime()) return BOX_STATE.ADVANCING;
    return next && this.getUpgradeStage() >= next.boxLvStage ? BOX_STATE.ADVANCE : BOX_STATE.UPGRADE;
  }
  isCanUpgrade(): boolean {
    const next = this.getRow(1);
    if (!next) return false;
    const state = this.getBoxState();
    if (state === BOX_STATE.ADVANCING) return this.isCanUseSpeedItem();
    return state === BOX_STATE.ADVANCE || countOf(next.needItem) >= next.boxExp;
  }
  /** Whether the player has more than enough speed-up items to end the advance at once. */
  isCanUseSpeedItem(): boolean {
    if (!this.getRow(1) || this.getBoxState() !== BOX_STATE.ADVANCING) return false;
    const needed = Math.ceil((this.getUpgradeEndTime() - server.getNowServerTime()) / setting('petbox_time_down'));
    return countOf(setting('petbox_time_item')) > needed;
  }
  isRedPoint = (): boolean => this.isCanUpgrade();
  /** Whether the advance has run out, and the server has yet to raise the level. */
  isAdvanceDue(): boolean {
    const next = this.getRow(1);
    const end = this.getUpgradeEndTime();
    return !!next && this.getUpgradeStage() >= next.boxLvStage && end > 0 && server.getNowServerTime() >= end;
  }

  // ---- guest rooms, and visitors who come while the player is away ----

  isUnLockOfflineRecruit = (): boolean => systemmanager.instance.isOpenSys(SYS_VIEW_ENUM.TIP_OFFLINE_RECRUIT);
  getIsOpenOfflineRecruit = (): boolean => this.box?.openState === 1;
  getOfflineData = (): CardBox['offlineData'] => this.box?.offlineData ?? { offlineTime: 0, totalReward: {}, currentReward: {}, costNum: 0 };

  /** Opens the rooms that are due, and closes those that are no longer granted. */
  updatePetPackLockState(): void {
    const granted = privileges.sum(PRIVILEGE.GUEST_ROOMS);
    const guests = petmanager.instance.getPetPackList().length;
    const open = openRooms(rowsOf('petpack'), { level: playerdata.instance.getLevel(), boxLevel: this.getLevel(), granted, guests });
    for (const room of this.rooms) room.isLock = !open.some(({ id }) => id === room.slotId);
  }

  /** The guest rooms, sorted: open ones first, those with guests before the empty ones. */
  getPetPackList(): GuestRoom[] {
    this.updatePetPackLockState();
    const rooms = [...this.rooms].sort((a, b) => Number(a.isLock) - Number(b.isLock) || Number(b.petId > 0) - Number(a.petId > 0) || a.slotId - b.slotId);
    const guests = petmanager.instance.getPetPackList();
    for (const [i, room] of rooms.entries()) room.petId = room.isLock ? 0 : (guests[i]?.getID() ?? 0);
    return rooms;
  }
  getPetPackIsFull(): boolean {
    this.updatePetPackLockState();
    const open = this.rooms.filter(room => !room.isLock).length;
    return !this.isUnLockOfflineRecruit() || open <= petmanager.instance.getPetPackList().length;
  }

  // ---- invited heroes ----

  /** The invitation seats that are open, and the next one. */
  getUpSlotInfo(): InvitationSeat[] {
    const places = rowsOf('dingxiangunlock').map(({ ID, unlockPetBoxLevel }) => ({
      ID,
      lockLv: unlockPetBoxLevel,
      isLock: this.getLevel() < unlockPetBoxLevel,
      petId: this.box?.upPets[ID] ?? 0,
    }));
    const firstLocked = places.findIndex(place => place.isLock);
    return firstLocked < 0 ? places : places.slice(0, firstLocked + 1);
  }
  isOpenUpPet = (): boolean => this.getUpSlotInfo().some(place => !place.isLock);
  getUpPetBaseIdList = (): number[] => Object.values(this.box?.upPets ?? {}).filter(Boolean);
  isUpPetById = (kind: number): boolean => this.getUpPetBaseIdList().includes(kind);
  /** Kinds that can be invited at a level of the box; the present one unless said otherwise. */
  getCanSelPetIdByLv(level = 0): number[] {
    const most = level || this.getLevel();
    return Object.entries(clientdb.instance.getData('dingxiangpetunlock') ?? {}).flatMap(([from, kinds]) => (Number(from) <= most ? kinds : []));
  }
  /** Whether visitors or draws bring this: of shards, only those of the kinds that come to the box. */
  brings = (item: number): boolean => kindOf(item) !== D.T_SPIRITE || this.getCanSelPetIdByLv().includes(ofKind(item, D.T_PET));
  getUpExchangeCost = () => ({ itemId: setting('dingxiang_exchange_cost_ID'), itemNum: setting('dingxiang_exchange_cost_num', 1) });
  getUpPetOnePetAddCost = (): number => setting('dingxiang_add_zhaomucost', 1);
  /** Free changes of invitation that are left; below 0 when more have been made than are free. */
  getUpOperateRemainingTimes = (): number => setting('dingxiang_exchange_freetimes') - (this.box?.useUpCount ?? 0);
}
