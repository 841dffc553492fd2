import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb } from '../../../foundation/clientdb';
import { petmanager } from '../../../heroes/petmanager';
import { playerdata } from '../../../main/player/playerdata';
import type { AttrSet } from '../entities/attributes';
import { EQUIP_WEAPON_TYPE } from '../gatherdefine';
import { gathermanager } from '../gathermanager';

export interface ownedskill {
  id: number;
  level: number;
}

/** One player of a run. */
export interface member {
  roleId: number;
  baseInfo: { roleID?: number; name: string; lvl: number; sex?: number; face?: number; frame?: number; power?: number };
  attr: Partial<AttrSet>;
  weaponSkillID: number;
  weaponType: number;
  /** What his hero starts with; the start of the run fills it. */
  skillList: ownedskill[][];
  fashion?: unknown[];
  pet?: unknown;
}

/** A player as the server tells of him: his attributes by id. */
export type sentmember = Pick<member, 'baseInfo' | 'weaponSkillID' | 'fashion' | 'pet'> & { attr?: Record<number, number> };

export interface rosterargs {
  /** By role id; without them the player is alone. */
  players?: Record<number, sentmember>;
  /** Who has called the team together. */
  recruiter?: number;
}

/** The roster: who takes part in the run. */
export class teammanager extends basemanager {
  static get instance(): teammanager {
    return single(teammanager);
  }

  private _roleInfoList: member[] = [];

  /** Never empty: without a team it is the player alone. */
  get roleInfoList(): readonly member[] {
    if (!this._roleInfoList.length) this.addRoleInfo(this.getPlayerInfo());
    return this._roleInfoList;
  }

  /** The player as he enters a run alone: at the first of its levels. */
  getPlayerInfo(): member {
    const me = playerdata.instance;
    const first = clientdb.instance.getBaseVoById('gatherfightlv', 0)!;
    return {
      roleId: me.getRoleID(),
      baseInfo: { ...me.getRoleVo(), name: me.getRoleName(), lvl: me.getLevel(), power: petmanager.instance.getTeamFightPoint(true) },
      attr: first,
      weaponSkillID: clientdb.instance.getSkillByCfgID(Number(first.skillID))?.skillID ?? 0,
      weaponType: EQUIP_WEAPON_TYPE.TYPE_1,
      skillList: [],
      fashion: [],
      pet: petmanager.instance.getTeamPetList()[1],
    };
  }

  addRoleInfo(one: Omit<member, 'weaponType'>): void {
    this._roleInfoList.push({ ...one, weaponType: EQUIP_WEAPON_TYPE.TYPE_1 });
  }

  /** The roster of a new run: by role id, the recruiter first. */
  setBattleTeamData({ players = {}, recruiter }: rosterargs): void {
    this._roleInfoList = [];
    for (const [id, sent] of Object.entries(players)) {
      this.addRoleInfo({ ...sent, roleId: Number(id), attr: gathermanager.instance.initAttr(sent.attr), skillList: [] });
    }
    this._roleInfoList.sort((a, b) => Number(b.roleId === recruiter) - Number(a.roleId === recruiter) || a.roleId - b.roleId);
  }

  clear(): void {
    this._roleInfoList = [];
  }
}
