// The attributes of the gather game. attrpart2 tells what each one does.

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

export type AttrKey = `ATTR_${(typeof GatherAttrIDEnum)[keyof typeof GatherAttrIDEnum]}`;
/** One number for every attribute. */
export type AttrSet = Record<AttrKey, number>;

export const attrKey = (id: number): AttrKey => `ATTR_${id}` as AttrKey;

const KEYS = Object.values(GatherAttrIDEnum).map(attrKey);
const NOTHING = Object.fromEntries(KEYS.map(key => [key, 0])) as AttrSet;

/** A whole set from any record that has some of its keys, such as a row of a table. */
export function attrSet(given: Partial<AttrSet> = {}): AttrSet {
  const set = { ...NOTHING };
  for (const key of KEYS) set[key] = given[key] ?? 0;
  return set;
}
