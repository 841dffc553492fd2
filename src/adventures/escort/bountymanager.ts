import type { BountyBase, BountyFight, BountyInfo, BountyLog, BountyTarget, BountyTask } from '../../../content/protocol/Bounty';
import { basemanager, single } from '../../foundation/basemanager';
import { rowsOf } from '../../foundation/clientdb';
import type { petdata } from '../../heroes/petdata';
import { petmanager } from '../../heroes/petmanager';
import { AGENCY, JOB, minutesOnRoad } from '../../rules/escorts';
import { fightPoint } from '../../rules/power';

export interface dispatchcandidate {
  hero: petdata;
  /** The hero's base power: nothing else counts in a fight for a cart. */
  baseFight: number;
  isUsed: boolean;
}
interface OtherBounty {
  level: number;
  roleName: string;
}

const NO_AGENCY: BountyBase = {
  level: 1,
  exp: 0,
  horseNum: 0,
  buyTimes: 0,
  fatigue: 0,
  freeTimes: 0,
  usePetIds: [],
  refresh: 0,
  config: { horseNum: 0, fatigue: 0 },
  battleCd: [],
};

const unfinished = (tasks: readonly BountyTask[]) => tasks.filter(({ status }) => status !== JOB.DONE).sort((a, b) => a.slot - b.slot);
const withTask = (tasks: readonly BountyTask[], task: BountyTask) => tasks.map(old => (old.slot === task.slot ? task : old));

/** The working copy of the player's Escort Agency ("bounty"), and of what he has seen of others. */
export class bountymanager extends basemanager {
  static get instance(): bountymanager {
    return single(bountymanager);
  }

  private _bountyBaseData = NO_AGENCY;
  private _bountyTaskList: BountyTask[] = [];
  private _otherBountyBasetData?: OtherBounty;
  private _otherBountyTaskList: BountyTask[] = [];
  private _bountyListData: BountyTarget[] = [];
  private _bountyDetailListData: BountyInfo[] = [];
  private _bountyRecordList: BountyLog[] = [];
  private _myTeamList: readonly number[] = [];
  private _bountyBatlleCount: [ours: number, enemies: number] = [1, 1];
  private _bountEnemyData?: BountyFight;
  private _bountyStatus: number = AGENCY.QUIET;
  private _bountyBackView?: number;

  // ---- his own agency ----

  setBountyDB({ bounty, taskList }: { bounty: BountyBase; taskList: BountyTask[] }): void {
    this._bountyBaseData = bounty;
    this._bountyTaskList = taskList;
  }
  updateBountyBaseData(bounty: BountyBase): void {
    this._bountyBaseData = bounty;
  }
  updateBountyTaskList(task: BountyTask): void {
    this._bountyTaskList = withTask(this._bountyTaskList, task);
  }
  getBountyBaseData = (): BountyBase => this._bountyBaseData;
  getBountyTaskList = (): BountyTask[] => unfinished(this._bountyTaskList);
  getBountyFullTaskList = (): BountyTask[] => this._bountyTaskList;

  setBountyStatus(status?: number): void {
    this._bountyStatus = status || AGENCY.QUIET;
  }
  /** One of AGENCY. */
  getBountyStatus = (): number => this._bountyStatus;
  isRedPoint = (): boolean => this._bountyStatus === AGENCY.PAY_WAITS || this._bountyStatus === AGENCY.NEWS_IN_LOG;

  setBountyBackView(sysID: number): void {
    this._bountyBackView = sysID;
  }
  getBountyBackView = (): number | undefined => this._bountyBackView;

  /** The price row of the next horse when `bought` have been bought; null if there is none. */
  getHorseBuyData = (bought: number) => rowsOf('biaojuhorsebuy').findLast(row => row.horseBoughtNum === bought) ?? null;

  // ---- other agencies, and the lists ----

  setOtherBountyDB({ otherBounty, otherTaskList }: { otherBounty?: OtherBounty; otherTaskList: BountyTask[] }): void {
    this._otherBountyBasetData = otherBounty;
    this._otherBountyTaskList = otherTaskList;
  }
  updateOtherBountyTaskList(task: BountyTask): void {
    this._otherBountyTaskList = withTask(this._otherBountyTaskList, task);
  }
  getOtherBountyBaseData = (): OtherBounty | undefined => this._otherBountyBasetData;
  getOtherBountTaskList = (): BountyTask[] => unfinished(this._otherBountyTaskList);

  setBountyListData(agencies: BountyTarget[]): void {
    this._bountyListData = agencies;
  }
  getBountyListData = (): BountyTarget[] => this._bountyListData;

  setBountyDetailListData(carts: BountyInfo[]): void {
    this._bountyDetailListData = carts;
  }
  getBountyDetailListData = (): BountyInfo[] => this._bountyDetailListData;

  setBountyRecordListData(lines: BountyLog[]): void {
    this._bountyRecordList = lines;
  }
  getBountyRecordListData = (): BountyLog[] => this._bountyRecordList;

  // ---- setting out ----

  /** How long a job takes with this many horses, in whole minutes. */
  getDispatchTime(seconds: number, horses: number): number {
    return minutesOnRoad(seconds, horses, this._bountyBaseData.fatigue, rowsOf('biaojutiredtimescale'));
  }

  /** The heroes who could go with a cart: the free ones first, the strongest on top. `chosen` are kinds that count as used, too. */
  getDispatchPetList(chosen: readonly number[]): dispatchcandidate[] {
    const all = this.candidates(chosen);
    const stronger = (a: dispatchcandidate, b: dispatchcandidate) =>
      b.baseFight - a.baseFight || b.hero.getQuality() - a.hero.getQuality() || b.hero.getLevel() - a.hero.getLevel();
    return [...all.filter(({ isUsed }) => !isUsed).sort(stronger), ...all.filter(({ isUsed }) => isUsed)];
  }

  getOnekeyDispatchPetList(chosen: readonly number[]): petdata[] {
    return this.candidates(chosen)
      .flatMap(({ hero, isUsed }) => (isUsed ? [] : hero))
      .sort((a, b) => b.getLevel() - a.getLevel() || b.getQuality() - a.getQuality() || b.getSvrPower() - a.getSvrPower());
  }

  /** One hero of each kind: the server is told only kinds, so just the hero whom getPetByTypeID finds can go. */
  private candidates(chosen: readonly number[]): dispatchcandidate[] {
    const used = [...this._bountyBaseData.usePetIds, ...chosen];
    const roster = petmanager.instance;
    return roster
      .getPetList()
      .filter(hero => roster.getPetByTypeID(hero.getBaseID()) === hero)
      .map(hero => ({ hero, baseFight: fightPoint(hero.getBaseAttr()), isUsed: used.includes(hero.getBaseID()) }));
  }

  // ---- the duels ----

  /** team: kinds of heroes, in the order in which they fight. */
  setMyTeamList(team: readonly number[]): void {
    this._myTeamList = team;
  }
  getMyTeamList = (): readonly number[] => this._myTeamList;

  setBountyEnemyData(fight: BountyFight): void {
    this._bountEnemyData = fight;
  }
  getBountyEnemyData = (): BountyFight | undefined => this._bountEnemyData;

  /** Whose turn it is on each side, from 1. */
  setBountyBattleCount(ours: number, enemies: number): void {
    this._bountyBatlleCount = [ours, enemies];
  }
  getBountyBattleCount = (): readonly [ours: number, enemies: number] => this._bountyBatlleCount;
}
