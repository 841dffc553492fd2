// The property groups of launchers: all about a volley that the skill's row doesn't say. A layout holds several, as plain data; what it leaves out stands here.
// Times are milliseconds, lengths units of the map, speeds are per second, angles degrees.
import { BULLET_WARN_TYPE } from '../gatherdefine';

/** Kinds of launchers: none, in place, flying, orbit, fixed point, charge. */
export const FIRE_TYPE = { 空: 0, 原地类触发器: 1, 飞行类触发器: 2, 围绕类触发器: 3, 定点类触发器: 4, 冲撞类触发器: 5 } as const;
/** A bullet's layer: below the entities, above them. */
export const BULLET_PARENT_TYPE = { 地图底层: 0, 地图顶层: 1 } as const;
/** The moment that starts a second stage: a bullet is made, hits, is gone; the launcher fires, is gone. */
export const SECTION_FIRE_OPPO = { 子弹生成时触发: 0, 子弹命中后触发: 1, 子弹销毁时触发: 2, 发射器触发时触发: 3, 发射器销毁时触发: 4 } as const;
/** Where a second stage starts: at the owner, at the bullet. */
export const SECTION_FIRE_POS = { 绑定角色原点: 0, 当前子弹原点: 1 } as const;
/** Which target is chosen: the nearest to the owner, the nearest to the bullet. */
export const FIND_TARGET_TYPE = { 离绑定角色最近: 0, 离当前子弹最近: 1 } as const;
/** The side that is aimed at: the owner's opponents, his own. */
export const FIRE_TARGET_TYPE = { 敌方: 0, 友方: 1 } as const;
/** How a bullet's angle is taken: as written, mirrored when the owner looks left, added to his heading. */
export const ANGLE_SYNC_TYPE = { 无: 0, 同步朝面: 1, 同步朝向: 2 } as const;
/** What a hit does to the bullet: it is gone, rebounds, pierces, ricochets, flies on and returns. */
export const FLY_MODEL = { 命中销毁: 0, 回弹: 1, 穿透: 2, 弹射: 3, 回收: 4 } as const;
/** Where flying bullets are aimed: at the target, fanned out around the owner's heading, anywhere. */
export const FLY_CREATE_MODEL = { 朝锁定目标发射: 0, 角色朝向分布发射: 1, 随机角度发射: 2 } as const;
/** Where a fixed-point bullet strikes: on any opponent, at fixed places around the owner. */
export const DINGDIAN_CREATE_TYPE = { 随机目标: 0, 固定坐标: 1 } as const;

/** The layout of a launcher by its name. */
export const firePath = (name: string): string => `prefab/minigame/gather/fire/${name}`;

/** A second stage: another launcher for the same owner and skill. */
export class sectionfire {
  /** The name of the second launcher's layout. */
  prefab_fire = '';
  /** The id of the property group that the second launcher uses. */
  sectionFireID = 0;
  sectionFireOppo: number = SECTION_FIRE_OPPO.子弹销毁时触发;
  sectionFirePos: number = SECTION_FIRE_POS.当前子弹原点;
}

/** How a flying bullet homes in. */
export class autofindtarget {
  findTargetType: number = FIND_TARGET_TYPE.离绑定角色最近;
  /** The bullet passes through all but its target. */
  isLockEntityCollider = false;
  /** How fast the bullet turns towards its target at first. */
  lockAngleSpeed = 180;
  /** How much faster it turns with every second of turning. */
  lockAngleSpeedAdd = 180;
}

/** The settings that every launcher's group has: its rhythm, its aim, its warning and its second stage. */
export class baseprop {
  id = 0;
  /** A note for whoever reads the layout. */
  desc = '';
  /** The time until the first firing. */
  firstTiggerTime = 0;
  /** The time from one firing to the next. */
  triggerTime = 2000;
  /** The number of firings after which the launcher is gone; 0: without end. */
  fireCount = 0;
  scale = 1;
  /** How far a hit knocks back. */
  repel = 0;
  isCheckDamage = true;
  parentType: number = BULLET_PARENT_TYPE.地图顶层;
  /** The launcher fires only while an opponent is within reach, and aims at him. */
  isCheckTriggerDis = false;
  /** The distance from the owner up to which an opponent is within reach. */
  triggerDis = 200;
  /** The launcher aims where its opponent will be when the blow lands, if he walks on as he does. */
  isAhead = false;
  /** Bullets start at this share of the owner's height. */
  anchorY = 0.5;
  /** How often a bullet hits somebody who stays inside it; 0: only at the first contact. */
  hurtDelay = 0;
  isOpenWarn = false;
  warnType: number = BULLET_WARN_TYPE.圆形;
  warnSize = { width: 100, height: 100 };
  warnTime = 2000;
  isSectionEft = false;
  sectionFire = new sectionfire();
}

/** What the groups of all launchers with bullets have. */
export class bulletprop extends baseprop {
  /** The name of the launcher's child of which bullets are copies. */
  node_bullet = '';
  lifeTime = 5000;
  /** Bullets of one firing. Where a list has no entry for a bullet, that counts as 0. */
  count = 1;
}

/** The group of a launcher in place: a flash or a ring at the owner. */
export class yuandiprop extends bulletprop {
  isCompleteRm = true;
  angles = [0];
  /** Each bullet's own delay after the firing. */
  intervals = [0];
  /** The bullet's distance from the owner, along its angle. */
  distance = 0;
  angleSyncType: number = ANGLE_SYNC_TYPE.无;
  /** The bullet moves with the owner. */
  isFollow = true;
  /** The bullet turns with the owner. */
  isFollowAngle = false;
}

/** The group of a launcher of flying bullets. */
export class feixingprop extends bulletprop {
  /** The time from one bullet to the next. */
  interval = 0;
  /** The bullet's speed. */
  span = 800;
  /** The distance at which the bullet comes to rest; 0: it never does. */
  maxDis = 0;
  flyModel: number = FLY_MODEL.命中销毁;
  /** The number of rebounds after which a rebounding bullet is gone. */
  kickCount = 5;
  /** The number of hits after which a piercing or ricocheting bullet is gone. */
  hitCount = 1;
  /** How far out a returning bullet flies. */
  recoveryFlyDis = 400;
  /** The bullet bounces off the edges of the view and off the fence. */
  isViewKick = false;
  /** A bullet that doesn't bounce may leave the view; otherwise it is removed at the edge. */
  isCanOutBound = true;
  /** The bullet points where it flies. */
  isSyncAngle = true;
  createModel: number = FLY_CREATE_MODEL.随机角度发射;
  angles = [0];
  isLockEntity = false;
  autofindtarget = new autofindtarget();
}

/** The group of a launcher of orbiting bullets. */
export class weiruprop extends bulletprop {
  angles = [0];
  /** The orbit's radius. */
  distance = 0;
  /** How fast the orbit goes on growing once the bullet has swung out to its radius. */
  distanceAdd = 0;
  angleSpeed = 180;
  angleSpeedAdd = 0;
  angleSpeedMax = 360;
  isSyncAngle = true;
  /** The middle of the orbit goes with the owner. */
  isFollow = true;
}

/** The group of a fixed-point launcher: a strike on somebody or somewhere. */
export class dingdianprop extends bulletprop {
  isCompleteRm = true;
  interval = 0;
  createType: number = DINGDIAN_CREATE_TYPE.随机目标;
  /** The fixed places, relative to the owner's feet. */
  createPosList: { x: number; y: number }[] = [];
}

/** The group of a charge, in which the owner himself is the bullet. */
export class chongzhuangprop extends baseprop {
  ramDis = 0;
  ramSpeed = 200;
  override isCheckTriggerDis = true;
  override warnType: number = BULLET_WARN_TYPE.方形;
  override warnSize = { width: 200, height: 50 };
}

/** A charge's settings under another name; no launcher holds it. */
export class xianjiprop extends chongzhuangprop {}

/** A group as a layout writes it. */
export type Written<P extends baseprop> = { [K in keyof P]?: P[K] extends sectionfire | autofindtarget ? Partial<P[K]> : P[K] };

/** Puts what is written over the defaults of a fresh group. */
export function fillProp<P extends baseprop>(group: P, given: Written<P>): P {
  for (const key in given) {
    const part = group[key];
    if (part instanceof sectionfire || part instanceof autofindtarget) Object.assign(part, given[key]);
    else group[key] = given[key] as P[typeof key];
  }
  return group;
}
