// What the Night Run and the tables of its buffs agree on.
import { BATTLE_EFFECTS, effectWriter } from './battleeffects';

/** The pictures that an owner can wear while a buff lasts. */
export const BUFF_LOOK = { shield: 1, haste: 2, book: 3, guard: 4, rage: 5, ink: 6 } as const;

const { attr, control, getblood, bounce, cure, added, lockhp, byatkadd, shields, immunity } = BATTLE_EFFECTS;
/** The kinds of effects (table gathereffect). They have the parameters of their namesakes in battles, and the same numbers stand for the same (OF, RECEIVER). */
export const GATHER_EFFECTS = {
  attr,
  control,
  getblood,
  bounce,
  cure,
  added,
  lockhp,
  byatkadd,
  shields,
  immunity: { groupID: 10, params: immunity.params },
  exp: { groupID: 11, params: ['amount'] },
  gold: { groupID: 12, params: ['amount'] },
} as const;
export type GatherEffectName = keyof typeof GATHER_EFFECTS;
export const gatherEffect = effectWriter(GATHER_EFFECTS);

/** What one can be immune to: stun, stone, knock-back, block, and effects that take a share of the life. The first four are also the states of control effects. */
export const IMMUNITY = { IM_DIZZINESS: 1, IM_PETRIFACTION: 2, IM_HITBACK: 3, IM_BLOCK: 7, IM_PERHP: 101 } as const;

/** The ids of attributes; attrpart2 tells what each one does. */
// biome-ignore format: one family, one line
export const GatherAttrIDEnum = {
  hp: 1, atk: 2, def: 3, hpPer: 101, atkPer: 201, defPer: 301,
  dodge: 1001, hit: 1002, cirt: 1003, uncirt: 1004, cirtHurt: 1005, cirtResist: 1006, execute: 1007,
  restore: 1008, restorePer: 1009, vampirism: 1010, controlAdd: 1011,
  daoHurt: 1012, zhangHurt: 1013, shanHurt: 1014, jianHurt: 1015, chuiHurt: 1016,
  daoHurtPer: 1017, zhangHurtPer: 1018, shanHurtPer: 1019, jianHurtPer: 1020, chuiHurtPer: 1021,
  hurtAdd: 1022, hurtReduction: 1023, littleHurtAdd: 1024, littleHurtReduction: 1025, eliteHurtAdd: 1026, eliteHurtReduction: 1027, bossHurtAdd: 1028, bossHurtReduction: 1029,
  moveSpeed: 1030, moveSpeedPer: 1031, expAdd: 1032, pickingRegion: 1033,
  coolReduce: 1034, skillHurt: 1035, repel: 1036, skillTime: 1037, hurtRegion: 1038,
  bulletSpeed: 1039, fireCount: 1040, buletScale: 1041, reboundCount: 1042, pierceCount: 1043, atkSpeed: 1044,
  startLevel: 2001, unused: 2002, anger: 2003,
} as const;
