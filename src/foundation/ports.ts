// What the foundation asks of the features above it. Each feature fills its port in install().
import { type Node, type Prefab, platform } from '../engine';
import type { iconrecord } from './basedata';
import { port } from './port';
import type { sysdata } from './sysdata';

/** The role that is logged in. */
export interface rolevo {
  gold?: number;
  diamond?: number;
  honor?: number;
  spirit?: number;
  petExp?: number;
  registerTime?: number;
  createTime?: number;
}
export const player = port({
  getRoleID: (): number => 0,
  getRoleName: (): string => '',
  getLevel: (): number => 1,
  getMyVipLevel: (): number => 0,
  getFaceID: (): number => 1,
  getFaceFrameID: (): number => 1,
  getRoleVo: (): rolevo => ({}),
  /** The role has no name yet. */
  isNewPlayer: (): boolean => false,
  /** The player has yet to be told of his new level. */
  setIsLevelUp: (_isUp: boolean): void => {},
});

/** The table of screens. */
export const systems = port({
  isOpenSys: (_sysID: number): boolean => true,
  getSysByID: (_sysID: number): sysdata | null => null,
  getRiskViewsOpenLevel: (): number => 1,
  /** The build has other pictures: some screens take other layouts. */
  changePrefabRoot: (): void => {},
});

/** The connection to the game server; its clock runs in whole seconds. */
export const server = port({
  getNowServerTime: (): number => Math.floor(platform.now() / 1000),
});

/** The publisher's channel. */
export const sdk = port({
  getIsAudit: (): boolean => false,
  /** The channel plays music and voices itself. */
  getIsSDKAudio: (): boolean => false,
  playBgMusic: (_path: string): void => {},
  resumeBgMusic: (_path: string): void => {},
  pauseBgMusic: (): void => {},
  stopBgMusic: (): void => {},
  setMusicVolume: (_volume: number): void => {},
  playPetSay: (_path: string): void => {},
  stopPetSay: (): void => {},
  resetGame: (): void => platform.restart(),
});

export const chat = port({
  setForeground: (_on: boolean): void => {},
  /** Of the channels that everybody hears. */
  isMsgUnread: (): boolean => false,
});

/** Heroes, as far as icons and names need them. */
export const heroes = port({
  getTeamPetList: (): iconrecord[] => [],
  /** Reckoned anew. */
  getTeamFightPoint: (): number => 0,
  /** One of the player's own, by the server's id. */
  getPetByID: (_id: number): iconrecord | null | undefined => null,
});

export const guild = port({
  isMember: (): boolean => false,
  /** Empty outside a guild. */
  getBaseInfo: (): { alliance_id?: number; alliance_name?: string } => ({}),
});

/** The player's place on the ladder; 0 while none is known. */
export const arena = port({ getRank: (): number => 0 });

export const shops = port({
  isShopOpen: (_shopType: number): { isOpen: boolean; openLv: number } => ({ isOpen: true, openLv: 0 }),
});

/** An activity as the server describes it, as far as opening it needs. */
export interface activitycontrol {
  activity: number;
  showLevel: number;
  needLevel?: number;
}
export const activities = port({
  getActivityConfigByID: (_activity: number): activitycontrol | null => null,
  showActivityTip: (_record: activitycontrol): void => {},
});

/** Small extras for Patrons, by their id (ADVERT). Screens offer them with advertButton(). */
export const adverts = port({
  /** How often it was claimed today, and when last. */
  getAdRewardData: (_id: number): { times: number; cd: number } => ({ times: 0, cd: 0 }),
  queryAdreward: (_id: number, _target?: number): void => {},
});

/** The battle on the screen; the one that goes on behind the idle screen is none. */
export const fight = port({ isWatched: (): boolean => false });

/** Where an item is to be had. */
export const obtain = port({ showObtainTip: (_itemID: number, _short?: boolean): void => {} });

/** A step of the tutorial that wants to stand on a screen of its own. */
export interface guideview {
  sysID: number;
  params: object | null;
}
/** The tutorial. While one of its steps runs, screens hold back their own pop-ups. */
export const guide = port({
  isFinished: (): boolean => true,
  /** The layer above all views and pop-ups in which its steps stand, and what both kinds of steps are made of. */
  setGuildNode: (_layer: Node, _finger: Prefab, _talk: Prefab): void => {},
  /** Begins at the saved step, or goes on there. */
  setUp: (): void => {},
  getChangeSysCfg: (): guideview | null => null,
  /** These screens have just opened: shows the first one that has a guide; true: it runs, or waits for the end of a fight. */
  checkSystemGuide: (_sysIDs: readonly number[]): boolean => false,
  /** The idle screen is seen again: what has waited for that begins. */
  comeHome: (): void => {},
  /** The guide of such a screen runs: nobody else may open pop-ups. */
  getIsOpenSySGuide: (): boolean => false,
  /** Something lies above the step: it waits, and goes on. */
  pause: (): void => {},
  resume: (): void => {},
  hideGuideNode: (): void => {},
});
