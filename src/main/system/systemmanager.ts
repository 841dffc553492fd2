// Says which screens are open to the player, and which have a red point. Features answer for their own screens: see registerSystem.
import { clock } from '../../engine';
import { basemanager, single } from '../../foundation/basemanager';
import { setting, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { CITY_MSG } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { player } from '../../foundation/ports';
import type { sysdata as basesysdata } from '../../foundation/sysdata';
import { Registry } from '../../rules/registry';
import { SYS_VIEW_ENUM as S, SYS_VIEW_TYPE } from '../../rules/systems';
import { type SystemRow, type SystemTab, systemtable } from './systemtable';

/** A screen as the rest of the game reads it. */
export interface sysdata extends basesysdata {
  /** The Prestige level that opens the screen whatever the role's level. */
  vipLevel: number;
  inPage: number;
  isShowTop: boolean;
  isShowBtm: boolean;
  isShowActivity: boolean;
  topItemIDs: readonly number[];
  tab?: SystemRow['tab'];
}
/** Parameters of a red-point query, such as one event or one page. */
// biome-ignore lint/suspicious/noExplicitAny: each screen has its own
export type RedPointParams = Record<string, any>;

/** What a feature says about one of its screens. */
export interface SystemAnswers {
  /** The hub behind which the screen stands: its button shows this red point, too. */
  hub?: number;
  /** Whether the screen has a red point. */
  isRedPoint?(params?: RedPointParams): boolean;
  /** Decides whether the screen is open, in place of its opening levels. */
  isOpen?(): boolean;
  /** Something goes on there that a pop-up would spoil: what nobody waits for comes later. */
  isBusy?: boolean;
  /** Whether the screen brings a thing to this player, where that begins late or ends. params: those of the way that leads there. */
  brings?(objectID: number, params: RedPointParams): boolean;
}
const openings = new Registry<number, () => boolean>(); // lasts: features register here
const behind = new Map<number, number[]>(); // lasts: features register here
const redPoints = new Map<number, ((params?: RedPointParams) => boolean)[]>(); // lasts: features register here
const busy = new Set<number>(); // lasts: features register here
const sources = new Registry<number, NonNullable<SystemAnswers['brings']>>(); // lasts: features register here

/** In a feature's install(): registerSystem(S.TOWER_MAIN, { hub: S.MAIN, isRedPoint: () => towermanager.instance.isRedPoint() }). */
export function registerSystem(id: number, { hub, isRedPoint, isOpen, isBusy, brings }: SystemAnswers): void {
  if (hub) behind.set(hub, [...(behind.get(hub) ?? []), id]);
  if (brings) sources.set(id, brings);
  if (isBusy) busy.add(id);
  if (isOpen) openings.set(id, isOpen);
  if (isRedPoint) redPoints.set(id, [...(redPoints.get(id) ?? []), isRedPoint]);
}

/** Red-point updates of one screen within this many seconds are merged into one. */
const MERGE_SECONDS = 3;
const ALL = 99999;
const NEVER = 9999;

export class systemmanager extends basemanager {
  static get instance(): systemmanager {
    return single(systemmanager);
  }

  /** The hubs, in the order of the bottom bar's buttons. */
  static readonly BtmBtnInfo: readonly number[] = [S.MAIN, S.EVERYDAY, S.ONHOOK, S.TEAM, S.RISK];
  static readonly MainViewRightBottom: readonly number[] = [S.AWARD_CENTER, S.FRIEND, S.TASK, S.RANK];
  static readonly EveryDayViews: readonly number[] = [S.HOLY_GENIUS, S.TREASURE_LIST, S.GODTASK, S.ZHENFA, S.TERRITORY, S.MINING_MAIN_VIEW];
  static readonly RiskViews: readonly number[] = [
    S.EXPEDITION,
    S.WORLDBOSS,
    S.ARTIFACT_COPY,
    S.ZHENFA_COPY,
    S.TRIAL_ROAD,
    S.TANBAO_MAIN_VIEW,
    S.MINIGAME_MAIN_VIEW,
  ];
  private readonly _moreSys = [S.PET_LIST, S.EQUIP_LIST, S.HOLY_GENIUS, S.BAG, S.TREASURE_LIST, S.ZHENFA];
  /** The screens whose red-point update is scheduled. */
  private readonly _redPointSysIDs = new Set<number>();

  // ---- the table ----

  /** A screen's record, made anew for each caller; the id's units digit names a tab. */
  getSysByID(id: number): sysdata | null {
    const row = this.getSystemFuncs(10 * Math.floor(id / 10));
    if (!row) return null;
    const tab = (row.tab as Record<number, SystemTab> | undefined)?.[id];
    const levelKey = tab?.teamLv || row.level;
    return {
      sysID: id,
      name: row.ownName ?? (row.name ? text(row.name) : ''),
      level: levelKey ? setting(levelKey) : 1,
      vipLevel: row.vipLevel ? setting(row.vipLevel) : NEVER,
      rootPrefab: row.rootPrefab ?? '',
      viewType: row.viewType ?? SYS_VIEW_TYPE.VIEW,
      loadRes: row.loadRes,
      preloadRes: row.preloadRes,
      bgMusic: row.bgMusic ?? null,
      inPage: row.inPage ?? 0,
      isShowTop: row.isShowTop ?? true,
      isShowBtm: row.isShowBtm ?? true,
      isShowActivity: row.isShowActivity ?? false,
      topItemIDs: row.topItemIDs ?? [D.ITEM_DIAMOND, D.ITEM_GOLD],
      scroll_y: row.scroll_y || 0.6,
      isCanSameChangeView: row.isCanSameChangeView === true,
      tab: row.tab,
    };
  }

  /** The row of the system table for exactly this id. */
  getSystemFuncs(id: number): SystemRow | undefined {
    return systemtable[id];
  }

  /** Switches two screens to their other layouts, for builds with alternate pictures. */
  changePrefabRoot(): void {
    const replace = (id: number, rootPrefab: string) => Object.assign(systemtable[id], { rootPrefab });
    replace(S.GODTASK, 'prefab/godtask/godtaskview1');
    replace(S.TIP_RECRUIT_UPGRADE, 'prefab/petbox/recruitupgradetip1');
  }

  /** Titles of the tabs that are open, by tab. */
  getSystemFuncsNames(id: number, _flag?: boolean): Record<string, string> | undefined {
    const row = this.getSystemFuncs(id);
    if (!row) return undefined;
    const isOpen = ({ level, teamLv, vipLv }: SystemTab) =>
      player.getLevel() >= (level || (teamLv ? setting(teamLv) : 0)) || (vipLv !== undefined && player.getMyVipLevel() >= vipLv);
    const open = Object.entries((row.tab ?? {}) as Record<string, SystemTab>).filter(([, tab]) => isOpen(tab));
    return Object.fromEntries(open.map(([key, { sys, sys1 }]) => [key, text(sys) + (sys1 ? text(sys1) : '')]));
  }

  // ---- what is open ----

  isOpenSys(id: number): boolean {
    const record = this.getSysByID(id);
    if (!record || id === S.LIMIT_TIME_SHOP) return false;
    const isOpen = openings.get(id);
    if (isOpen) return isOpen();
    if (id === S.RISK && player.getLevel() < this.getRiskViewsOpenLevel()) return false;
    return record.level <= player.getLevel() || record.vipLevel <= player.getMyVipLevel();
  }

  brings = (id: number, objectID: number, params: RedPointParams): boolean => sources.get(id)?.(objectID, params) ?? true;

  /** Screens and tabs that open at exactly this level. */
  getOpenSysIDByLevel(level: number): number[] {
    const opens = (id: number) => this.getSysByID(id)?.level === level;
    return level
      ? Object.values(S)
          .sort((a, b) => a - b)
          .filter(opens)
      : [];
  }

  getMoreSys = (): number[] => this._moreSys.filter(id => this.isOpenSys(id));
  getMainViewRightBottom = (): number[] => systemmanager.MainViewRightBottom.filter(id => this.isOpenSys(id));

  getMainViewOpenLevel = (): number => this.levelOf(S.MAIN);
  getEveryDayViewOpenLevel = (): number => this.levelOf(S.EVERYDAY);
  getTeamViewOpenLevel = (): number => this.levelOf(S.TEAM);
  getTaskViewOpenLevel = (): number => this.levelOf(S.TASK);
  getEveryDayViewsOpenLevel = (): number => Math.min(...systemmanager.EveryDayViews.map(this.levelOf));
  getRiskViewsOpenLevel = (): number => Math.min(...systemmanager.RiskViews.map(this.levelOf));
  private levelOf = (id: number): number => this.getSysByID(id)!.level;

  getSystemState(_name: string, _owner: unknown): boolean {
    return true;
  }

  isBusy = (id: number): boolean => busy.has(id);

  // ---- red points ----

  isRedPoint(id?: number, params?: RedPointParams): boolean {
    if (!id || !this.isOpenSys(id)) return false;
    return !!behind.get(id)?.some(screen => this.isRedPoint(screen)) || !!redPoints.get(id)?.some(test => test(params));
  }

  /** Tells about a changed red point: merged with other changes within three seconds, or now. Screens draw theirs anew without it. */
  dispathRedPoint(id?: number, now = false): void {
    const key = id || ALL;
    const tell = () => {
      this._redPointSysIDs.delete(key);
      emit(CITY_MSG.RED_POINT, { sysID: id || undefined });
    };
    if (now) tell();
    else if (!this._redPointSysIDs.has(key)) {
      this._redPointSysIDs.add(key);
      clock.scheduleOnce(tell, MERGE_SECONDS); // not tied to a scene, or a change of scene would leave the key in the set
    }
  }
}
