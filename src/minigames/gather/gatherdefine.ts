// The constants and enumerations of the gather game. Shares and chances are in ten-thousandths, angles in degrees counter-clockwise from the right.
import type { RowOf } from '../../foundation/clientdb';
import { constants } from '../../rules/constants';
import { IMMUNITY } from '../../rules/gatherbuffs';
import type { baseentity } from './entities/baseentity';

/** 100 % in ten-thousandths. */
export const FULL = 10000;
/** The greatest width that a run shows in a wide window. */
export const WIDEST = 1024;
/** How far above the hero a boss appears. */
export const BOSS_AHEAD = 320;

// biome-ignore format: one family, one line
export const gatherdefine = {
  /** Marks of a hit: it missed, it was critical. */
  T_DODGE: constants.T_DODGE, T_CRIT: constants.T_CRIT,
  /** Types of attributes: plain values, percentages, chances and bonuses. */
  TYP_ATK: 1, TYP_HP: 2, TYP_DEF1: 3, TYP_DEF2: 4, TYP_DEF: 5, TYP_ANG: 6, TYP_ANGADD: 7, TYP_SPEED: 8,
  TYP_ATKPER: 51, TYP_HPPER: 52, TYP_DEF1PER: 53, TYP_DEF2PER: 54, TYP_DEFPER: 55, TYP_SPEEDPER: 56,
  TYP_EXACT: 101, TYP_DODGE: 102, TYP_CRIT: 103, TYP_UNCRIT: 104, TYP_SUBHURT: 105, TYP_ADDHURT: 106, TYP_ADDFINALHURT: 107, TYP_SUBFINALHURT: 108, TYP_CRITHURT: 109,
  ...IMMUNITY,
  /** The book: the one pickup that gets a pointer. */
  ITEM_TianShu: 1104,
} as const;

// ---- the run ----

/** Test, main stage, gold beast, world boss, team of three, cruise challenge. */
export const GATHER_BATTLE_TYPE = { 测试: 0, 主线关卡: 1, 吞金兽: 2, 世界BOSS: 3, 三人组队: 4, 巡游挑战: 5 } as const;
export const GATHER_BATTLE_MODEL = { test: 0, solo: 1, team: 2 } as const;
/** The kind of map on which each type of run is played. */
export const GATHER_MAP_TYPE = { 测试: 0, 主线关卡: 0, 世界BOSS: 1, 三人组队: 0, 吞金兽: 2, 巡游挑战: 2 } as const;
export const GATHER_RANDOM_TYPE = { ITEM: 0, PROB: 1, ENEMY_POS: 2 } as const;

// ---- who takes part ----

export const GATHER_PART_TYPE = { DISPLAY: 0, ATTR: 1, SKILL: 2, BUFF: 3, AI: 4 } as const;
/** Hero, monster, pet, boss, pickup. */
export const ENTITY_TYPE = { ROLE: 1, ENEMY: 2, ANIM: 3, BOSS: 4, ITEM: 5 } as const;
/** Ranks of monsters: minion, elite, boss, world boss. */
export const ENEMY_TYPE = { 小怪: 1, 精英: 2, BOSS: 3, 世界BOSS: 4 } as const;
/** Groups of colliders. Monsters of three layers pass through each other; ENEMY_CREATE: not yet released; HULAN: fence posts. */
// biome-ignore format: one line
export const COLLIDER_TYPE = { DEFAULT: 1, ROLE: 8, ENEMY: 16, ROLE_BULLET: 32, ENEMY_BULLET: 64, ITEM: 128, ENEMY2: 256, ENEMY3: 512, ENEMY_CREATE: 1024, ANIMAL: 2048, HULAN: 4096 } as const;
export const SEX_TYPE = { GIRL: 0, BOY: 1 } as const;
export const FASHION_TYPE = { WEAPON: 1, CLOTHING: 2, MOUNT: 3, WING: 4, ZHENGQI: 5, DAOYUN: 6 } as const;
/** Shapes of a fence: square, circle. */
export const HULAN_TYPE = { 方形: 0, 圆形: 1 } as const;

export const ROLE_STATUS = { WAIT: 0, RUN: 1, DIE: 2, HURT: 3 } as const;
/** MISS: the monster has got away. */
export const ENEMY_STATUS = { WAIT: 0, RUN: 1, DIE: 2, HURT: 3, ATK: 4, MISS: 5 } as const;
/** XUNLUO: the pet strolls about. */
export const ANIMAL_STATUS = { WAIT: 0, FOLLOW: 1, ATK: 2, XUNLUO: 3, DIE: 4 } as const;

export const ROLE_ANIM_DEF = { WAIT: 'wait', RUN: 'run', FAIL: 'die' } as const;
export const ENEMY_ANIM_DEF = { WAIT: 'wait', RUN: 'run', ATK: 'atk', FAIL: 'die' } as const;
export const ANIMAL_ANIM_DEF = { WAIT: 'wait', RUN: 'run', ATK: 'atk' } as const;
export const WORLDBOSS_ANIM_DEF = { WAIT: 'wait', MOVE: 'move', FAIL: 'fail', ATK1: 'atk1', ATK2: 'atk2', ATK3: 'atk3', ATK4: 'atk4', ATK5: 'atk5' } as const;

// ---- fighting ----

/** Active, passive, weapon. */
export const SKILL_TYPE = { NONE: 0, zhu_dong: 1, bei_dong: 2, wu_qi: 3 } as const;
export const EQUIP_WEAPON_TYPE = { TYPE_1: 1, TYPE_2: 2, TYPE_3: 3, TYPE_4: 4, TYPE_5: 5 } as const;
/** Shapes of warnings: rectangle, circle, sector. */
export const BULLET_WARN_TYPE = { 方形: 0, 圆形: 1, 扇形: 2 } as const;
export const GATHER_EFT_PARENT = { MAP_TOP: 0, MAP_BTM: 1, ENTITY_TOP: 2, ENTITY_BTM: 3 } as const;
/** Floating numbers: damage, healing, critical damage. */
export const GATHER_LABEL_TYPE = { HURT: 0, CURE: 1, CIRT: 2 } as const;

/** One hit, as the defender receives it. */
export interface DamageInfo {
  atker: baseentity;
  defer: baseentity;
  skill: RowOf<'gatherskill'>;
  dmgType: number;
  /** The damage before the defender's buffs and shields. */
  dmg: number;
  /** T_DODGE, T_CRIT or nothing. */
  specialTyp?: number;
  /** The role id of a hero; 0 for everybody else. */
  atkerId: number;
}
