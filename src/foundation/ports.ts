// What the foundation asks of the features above it. Each feature fills its port in install().
import { type Node, type Prefab, platform } from '../engine';
import type { iconrecord } from './basedata';
import { command, port } from './port';
import type { sysdata } from './sysdata';

/** The features behind the login. Where their script comes late, as in the players' page, they are fetched when somebody first asks. */
export const features = port({ bring: (done: () => void): void => done() });

/** The role that is logged in. */
export interface RoleVo {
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
  getRoleVo: (): RoleVo => ({}),
  /** The role has no name yet. */
  isNewPlayer: (): boolean => false,
  /** Notes whether a level-up is still to be shown to the player. */
  setIsLevelUp: command<[isUp: boolean]>(),
});

/** The table of screens. */
export const systems = port({
  isOpenSys: (_sysID: number): boolean => true,
  /** Whether a screen brings a thing to this player, when it is opened with these parameters. */
  brings: (_sysID: number, _objectID: number, _params: object): boolean => true,
  getSysByID: (_sysID: number): sysdata | null => null,
  getRiskViewsOpenLevel: (): number => 1,
  /** Switches some screens to other layouts, for builds with alternate pictures. */
  changePrefabRoot: command(),
});

/** The connection to the game server; its clock runs in whole seconds. */
export const server = port({
  getNowServerTime: (): number => Math.floor(platform.now() / 1000),
  /** A request of the player's is under way. */
  isAnswering: (): boolean => false,
  /** Its answer has come in part only. */
  isArriving: (): boolean => false,
  /** The server owes an answer, or the connection is lost. */
  isAway: (): boolean => false,
  /** The player is being asked about a lost connection. */
  isAsking: (): boolean => false,
});

/** The publisher's channel. */
export const sdk = port({
  getIsAudit: (): boolean => false,
  /** The channel plays music and voices itself. */
  getIsSDKAudio: (): boolean => false,
  playBgMusic: command<[path: string]>(),
  resumeBgMusic: command<[path: string]>(),
  pauseBgMusic: (): void => {},
  stopBgMusic: (): void => {},
  setMusicVolume: command<[volume: number]>(),
  playPetSay: command<[path: string]>(),
  stopPetSay: (): void => {},
  resetGame: (): void => platform.restart(),
});

export const chat = port({
  setForeground: (_on: boolean): void => {},
  /** Whether the public chat channels have unread messages. */
  isMsgUnread: (): boolean => false,
});

/** Heroes, as far as icons and names need them. */
export const heroes = port({
  getTeamPetList: (): iconrecord[] => [],
  /** The team's power, computed anew at each call. */
  getTeamFightPoint: (): number => 0,
  /** One of the player's heroes, by the server's id. */
  getPetByID: (_id: number): iconrecord | null | undefined => null,
  /** Works out everybody's strength anew: what strengthens heroes comes after them. */
  recompute(): void {},
});

export const guild = port({
  isMember: (): boolean => false,
  /** The id and name of the player's guild; empty without one. */
  getBaseInfo: (): { alliance_id?: number; alliance_name?: string } => ({}),
});

/** The player's place on the ladder; 0 while none is known. */
export const arena = port({ getRank: (): number => 0 });

export const shops = port({
  isShopOpen: (_shopType: number): { isOpen: boolean; openLv: number } => ({ isOpen: true, openLv: 0 }),
});

/** An activity as the server describes it, as far as opening it needs. */
export interface OpenableActivity {
  activity: number;
  showLevel: number;
  needLevel?: number;
}
export const activities = port({
  getActivityConfigByID: (_activity: number): OpenableActivity | null => null,
  showActivityTip: command<[record: OpenableActivity]>(),
});

/** Offers that open by themselves. Scripts that play the game forbid it. */
export const offers = port({ mayOpen: (): boolean => true });

/** Small extras for Patrons, by their id (ADVERT). Screens offer them with advertButton(). */
export const adverts = port({
  /** How often an advert was claimed today, and when last. */
  getAdRewardData: (_id: number): { times: number; cd: number } => ({ times: 0, cd: 0 }),
  queryAdreward: command<[id: number, target?: number]>(),
  /** Whether the player could become a Patron, who alone can claim adverts. */
  isOpen: (): boolean => true,
});

/** Whether a battle is on the screen; the one that runs behind the idle screen doesn't count. */
export const fight = port({ isWatched: (): boolean => false });

/** Shows where an item can be obtained. */
export const obtain = port({ showObtainTip: command<[itemID: number, isShort?: boolean]>() });

/** A step of the tutorial that wants to stand on a screen of its own. */
export interface GuideView {
  sysID: number;
  params: object | null;
}
/** The tutorial. While one of its steps runs, screens hold back their own pop-ups. */
export const guide = port({
  isFinished: (): boolean => true,
  /** Hands the tutorial its layer, above all views and pop-ups, and the prefabs of its two kinds of step. */
  setGuildNode: command<[layer: Node, finger: Prefab, talk: Prefab]>(),
  /** Starts or resumes the tutorial at the saved step. */
  setUp: command(),
  getChangeSysCfg: (): GuideView | null => null,
  /** Finds the lesson of the first of these newly opened screens that has one. True: it begins as soon as the player is home. */
  checkSystemGuide: (_sysIDs: readonly number[]): boolean => false,
  /** Whether the lesson of a newly opened screen runs: nobody else may open pop-ups then. */
  getIsOpenSySGuide: (): boolean => false,
  /** Pauses the current step while this node covers it: until it is destroyed, or resume() is called for it. */
  pause: (_cover: Node): void => {},
  resume: (_cover: Node): void => {},
  hideGuideNode: (): void => {},
});
