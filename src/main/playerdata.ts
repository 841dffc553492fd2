// The player's own role, as the server last told it.
import type { Role, Vip } from '../../content/protocol/Player';
import { basemanager, single } from '../foundation/basemanager';
import { UI_EVT } from '../foundation/eventdef';
import { eventmanager } from '../foundation/eventmanager';

export class playerdata extends basemanager {
  static get instance(): playerdata {
    return single(playerdata);
  }

  /**
   * Empty until the first record arrives; until then the getters answer with their defaults, such
   * as level 1 and role id 0.
   */
  private _roleData: Partial<Role> = {};
  private _vipData: Partial<Vip> = {};
  private _isNewPlayer = false;

  setRoleData(record: Role): void {
    // A copy, so that later updates do not write into the caller's record. A frame of 0 or none
    // becomes 1.
    this._roleData = { ...record, frame: record.frame || 1 };
    // Other values leave the flag as it is; it takes setNewPlayer(false) to clear it.
    if (record.isNewPlayer === 1) this._isNewPlayer = true;
  }

  updateRoleData(changes: Partial<Role>): void {
    // Changes the object in place, so whoever holds the result of getRoleVo sees the new values;
    // setRoleData puts another object there instead.
    Object.assign(this._roleData, changes);
    eventmanager.getInstance().emit(UI_EVT.PLAYER_UPDATE_MSG);
  }

  setVipDB(record: Vip): void {
    this._vipData = { ...record };
  }
  updateVipDB(changes: Partial<Vip>): void {
    Object.assign(this._vipData, changes);
  }

  getRoleVo = (): Partial<Role> => this._roleData;
  getRoleID = (): number => this._roleData.roleID ?? 0;
  getRoleName = (): string => this._roleData.roleName ?? '';
  getLevel = (): number => this._roleData.level ?? 1;
  getVipDB = (): Partial<Vip> => this._vipData;

  /** The role was made in this login and has no name yet. */
  isNewPlayer = (): boolean => this._isNewPlayer;
  setNewPlayer(isNew: boolean): void {
    this._isNewPlayer = isNew;
  }
}
