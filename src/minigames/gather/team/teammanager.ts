import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb, text } from '../../../foundation/clientdb';
import { player } from '../../../foundation/ports';
import { ASK, tipsmanager } from '../../../foundation/tipsmanager';
import { petmanager } from '../../../heroes/petmanager';
import { playerdata } from '../../../main/player/playerdata';
import { Server } from '../../../net/csdefmanager';
import { type AttrSet, attrSetById } from '../entities/attributes';
import { EQUIP_WEAPON_TYPE, GATHER_BATTLE_TYPE } from '../gatherdefine';

export interface LearntSkill {
  id: number;
  level: number;
}

/** One player of a run. */
export interface GatherMember {
  roleId: number;
  baseInfo: { roleID?: number; name: string; lvl: number; sex?: number; face?: number; frame?: number; power?: number };
  attr: Partial<AttrSet>;
  weaponSkillID: number;
  weaponType: number;
  /** The skills that the player's hero starts with; filled at the start of the run. */
  skillList: LearntSkill[][];
  fashion?: unknown[];
  pet?: unknown;
}

/** A player as the server tells of him: his attributes by id. */
export type SentMember = Pick<GatherMember, 'baseInfo' | 'weaponSkillID' | 'fashion' | 'pet'> & { attr?: Record<number, number> };

export interface RosterArgs {
  /** The team's players by role id; without them the player is alone. */
  players?: Record<number, SentMember>;
  /** The role id of whoever has called the team together. */
  recruiter?: number;
}

/** A team that is being formed. */
export interface TeamRecord {
  /** The members by role id; without them there is no team. */
  roleInfo?: Record<number, SentMember>;
  recruiter?: number;
  /** 1: the player had agreed to join. */
  agree?: number;
  mainLine?: { last?: number };
  mapId?: number;
}

/** Maps with a higher id are those for teams of three. */
const LAST_MAIN_MAP = 20000;

/** The roster: who takes part in the run, who leads them, and what they have set out to play. */
export class teammanager extends basemanager {
  static get instance(): teammanager {
    return single(teammanager);
  }

  /** The leader's role id; 0: nobody has been named. */
  leaderID = 0;
  /** The team's map. */
  mapID = 0;
  /** The team's last map of the main stages. */
  otherMapId = 0;
  battleType?: number;
  private _roleInfoList: GatherMember[] = [];

  /** The players of the run. Never empty: without a team it is the player alone. */
  get roleInfoList(): readonly GatherMember[] {
    if (!this._roleInfoList.length) this.addRoleInfo(this.getPlayerInfo());
    return this._roleInfoList;
  }

  get isTeamLeader(): boolean {
    return !this.leaderID || this.leaderID === player.getRoleID();
  }

  /** Has anybody joined? */
  get isTeamFinish(): boolean {
    return this._roleInfoList.length > 1;
  }

  getRoleInfoByRoleID(roleID: number): GatherMember | undefined {
    return this.roleInfoList.find(one => one.baseInfo.roleID === roleID);
  }

  /** The player as he enters a run alone: at the first of its levels. */
  getPlayerInfo(): GatherMember {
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

  addRoleInfo(one: Omit<GatherMember, 'weaponType'>): void {
    this._roleInfoList.push({ ...one, weaponType: EQUIP_WEAPON_TYPE.TYPE_1 });
  }

  /** The roster of a new run: by role id, the recruiter first. */
  setBattleTeamData({ players = {}, recruiter }: RosterArgs): void {
    this._roleInfoList = [];
    for (const [id, sent] of Object.entries(players)) {
      this.addRoleInfo({ ...sent, roleId: Number(id), attr: attrSetById(sent.attr), skillList: [] });
    }
    this._roleInfoList.sort((a, b) => Number(b.roleId === recruiter) - Number(a.roleId === recruiter) || a.roleId - b.roleId);
  }

  setTeamUpData({ roleInfo, recruiter = 0, agree, mainLine, mapId = 0 }: TeamRecord): void {
    this.clear();
    if (!roleInfo) {
      if (agree === 1) tipsmanager.instance.flyMsg(text('couldNotJoinTeam'));
      return;
    }
    this.setBattleTeamData({ players: roleInfo, recruiter });
    this.leaderID = recruiter;
    this.mapID = mapId;
    this.otherMapId = mainLine?.last ?? 0;
    this.battleType = mapId > LAST_MAIN_MAP ? GATHER_BATTLE_TYPE.三人组队 : GATHER_BATTLE_TYPE.主线关卡;
  }

  /** Goes on to a battle of this type. A player who is in a team for another type is first asked whether he will leave it. */
  checkOtherTeamBattle(battleType: number, goOn: () => void): void {
    if (!this.isTeamFinish || this.battleType === battleType) {
      goOn();
      return;
    }
    const answered = (answer: number) => {
      if (answer !== 1) return;
      Server.MatchRecruit.callLeaveRecruit();
      this.setTeamUpData({});
      goOn();
    };
    const question = this.battleType === GATHER_BATTLE_TYPE.主线关卡 ? 'askLeaveMainStageTeam' : 'askLeaveTeamOfThree';
    tipsmanager.instance.showConfirm(answered, text('systemNotice'), text(question), text('ok'), text('cancel'), ASK.FIRST_GOLDEN, false);
  }

  /** Empties the roster, so that the player is alone again. */
  clear(): void {
    this._roleInfoList = [];
    this.mapID = this.otherMapId = 0;
    this.leaderID = player.getRoleID();
  }
}
