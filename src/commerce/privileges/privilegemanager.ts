import type { PrivilegeState } from '../../../content/protocol/Privilege';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { player, server } from '../../foundation/ports';
import { PRIVILEGE_PACK_ID } from '../../rules/constants';
import { grantedBy, isPackActive, PACK_STATUS, totalOf } from '../../rules/privileges';

/** The player's privilege packs, and what they grant him now. */
export class privilegemanager extends basemanager {
  static get instance(): privilegemanager {
    return single(privilegemanager);
  }

  private packs: PrivilegeState[] = [];

  setPrivilegeData(packs?: readonly PrivilegeState[] | null): void {
    this.packs = [...(packs ?? [])];
  }
  /** Replaces the states of known packs; a pack that the full list didn't have is ignored. */
  updatePrivilegeData(news: readonly PrivilegeState[]): void {
    for (const [i, before] of this.packs.entries()) {
      this.packs[i] = news.find(({ id }) => id === before.id) ?? before;
      if (this.packs[i].status !== before.status) emit(NET_EVT.PRIVILEGE_STATE_CHANGE);
    }
  }
  getPrivilegeData = (): readonly PrivilegeState[] => this.packs;
  getPrivilegeDataByID = (packID: number): PrivilegeState | undefined => this.packs.find(({ id }) => id === packID);

  getPrivilegeCfg = () => clientdb.instance.getData('privilege') ?? {};
  getPrivilegeCfgByID = (id: number) => clientdb.instance.getBaseVoById_not_Clone('privilege', id);
  getPrivilegePackCfg = () => clientdb.instance.getData('privilegepack') ?? {};
  getPrivilegePackCfgByID = (packID: number) => clientdb.instance.getBaseVoById_not_Clone('privilegepack', packID);

  /** Whether a pack is held. A month expires by the clock, before the server says so. */
  getPrivilegeIsActive = (packID: number): boolean => isPackActive(this.getPrivilegeDataByID(packID), server.getNowServerTime());

  /** The sum of one kind (PRIVILEGE) over all active packs. */
  getPrivilegeTotalValue(kind: number): number {
    const active = this.packs.filter(({ id }) => this.getPrivilegeIsActive(id));
    const granted = active.flatMap(({ id }) => grantedBy(this.getPrivilegePackCfgByID(id)));
    return totalOf(granted.map(this.getPrivilegeCfgByID), kind);
  }

  /** Whether any pack is on offer at the player's level. */
  isOpen = (): boolean => Object.values(this.getPrivilegePackCfg()).some(({ id }) => this.isOffered(id));

  /** Whether this pack's daily gift can be claimed; without an id, any pack's. The Patron's pack has none. */
  isRedPoint(packID?: number): boolean {
    if (!packID) return this.packs.some(({ id }) => this.isRedPoint(id));
    const pack = this.getPrivilegeDataByID(packID);
    return packID !== PRIVILEGE_PACK_ID.NORMAL && this.isOffered(packID) && !!pack && pack.status !== PACK_STATUS.NOT_BOUGHT && !pack.dailyReward;
  }

  private isOffered(packID: number): boolean {
    const row = this.getPrivilegePackCfgByID(packID);
    return !!row && player.getLevel() >= row.unlockLevel;
  }
}
