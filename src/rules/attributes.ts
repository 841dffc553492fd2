// What makes a fighter strong: the record that every source of power adds to, and the numbers by which tables name its fields.

/** Kinds of effects by which tables name an attribute, mostly in pairs of columns (effectType1, effectValue1). */
export const AttrIDEnum = {
  ATK: 1,
  HP: 2,
  DEF1: 3,
  DEF2: 4,
  DEF: 5,
  ANG: 6,
  ANGADD: 7,
  SPEED: 8,
  ADDATK: 21,
  ADDHP: 22,
  ADDDEF: 25,
  ATKPER: 51,
  HPPER: 52,
  DEF1PER: 53,
  DEF2PER: 54,
  DEFPER: 55,
  SPEEDPER: 56,
  EXACT: 101,
  DODGE: 102,
  CRIT: 103,
  UNCRIT: 104,
  SUBHURT: 105,
  ADDHURT: 106,
  ADDFINALHURT: 107,
  SUBFINALHURT: 108,
  CRITHURT: 109,
  CRITHURTSUB: 110,
  PVPSUBHURT: 115,
  PVPADDHURT: 116,
  IGNORE_DEF_RATE: 117,
  BLOOD: 118,
  FINALATKPER: 121,
  FINALHPPER: 122,
  FINALDEFPER: 123,
  SKILL_HURT_FORCE: 131,
  SKILL_HURT_FORCEPER: 132,
  SKILL_CURE_FORCE: 133,
  SKILL_CURE_FORCEPER: 134,
} as const;

/** Attributes of a fighter. Rates and percentages are in 1/10000. */
export class attrdata {
  _speed = 0;
  _atk = 0;
  _hp = 0;
  /** Outer defence, against physical blows. */
  _def1 = 0;
  /** Inner defence, against magic. */
  _def2 = 0;
  _def = 0;
  /** Energy at the start of a battle. */
  _ang = 0;
  _atkper = 0;
  _hpper = 0;
  _def1per = 0;
  _def2per = 0;
  _defper = 0;
  _speedper = 0;
  _exact = 0;
  _dodge = 0;
  _crit = 0;
  _uncrit = 0;
  _subhurt = 0;
  _addhurt = 0;
  _subFinalHurt = 0;
  _addFinalHurt = 0;
  _critHurt = 0;
  _critHurtSub = 0;
  /** Energy gained with every normal skill, on top of the usual one. */
  _angAdd = 0;
  _pvpSubHurt = 0;
  _pvpAddHurt = 0;
  /** Flat amounts that come on top of all percentages. */
  _addAtk = 0;
  _addDef = 0;
  _addHp = 0;
  _ignoreTargetDefRate = 0;
  _blood = 0;
  /** More damage against a camp. */
  _addhurt1 = 0;
  _addhurt2 = 0;
  _addhurt3 = 0;
  /** Holds a sum of power; not an attribute. */
  _power = 0;
  _finalAtkPer = 0;
  _finalHpPer = 0;
  _finalDefPer = 0;
  _skillHurtForce = 0;
  _skillHurtForcePer = 0;
  _skillCureForce = 0;
  _skillCureForcePer = 0;
}

/** Fields that a kind of effect feeds; the first is its own. */
const FED: Readonly<Record<number, readonly (keyof attrdata)[]>> = {
  1: ['_atk'],
  2: ['_hp'],
  3: ['_def1'],
  4: ['_def2'],
  5: ['_def', '_def1', '_def2'],
  6: ['_ang'],
  7: ['_angAdd'],
  8: ['_speed'],
  21: ['_addAtk'],
  22: ['_addHp'],
  25: ['_addDef'],
  51: ['_atkper'],
  52: ['_hpper'],
  53: ['_def1per'],
  54: ['_def2per'],
  55: ['_defper', '_def1per', '_def2per'],
  56: ['_speedper'],
  101: ['_exact'],
  102: ['_dodge'],
  103: ['_crit'],
  104: ['_uncrit'],
  105: ['_subhurt'],
  106: ['_addhurt'],
  107: ['_addFinalHurt'],
  108: ['_subFinalHurt'],
  109: ['_critHurt'],
  110: ['_critHurtSub'],
  115: ['_pvpSubHurt'],
  116: ['_pvpAddHurt'],
  117: ['_ignoreTargetDefRate'],
  118: ['_blood'],
  121: ['_finalAtkPer'],
  122: ['_finalHpPer'],
  123: ['_finalDefPer'],
  131: ['_skillHurtForce'],
  132: ['_skillHurtForcePer'],
  133: ['_skillCureForce'],
  134: ['_skillCureForcePer'],
};
const NONE: readonly (keyof attrdata)[] = [];

/** The field that belongs to a kind of effect, or undefined. */
export const attrField = (type: number): keyof attrdata | undefined => FED[type]?.[0];

/** Adds a value of a kind of effect; a kind of defence as a whole also feeds both defences. An unknown kind adds nothing. */
export function setTypeAttr(attr: attrdata, value: number | undefined, type: number): attrdata {
  for (const field of FED[type] ?? NONE) attr[field] += value ?? 0;
  return attr;
}

/** Adds all fields of one record to another. */
export function addAttr(target: attrdata, source: Readonly<attrdata>): attrdata {
  for (const field of Object.keys(target) as (keyof attrdata)[]) {
    const value = source[field] ?? 0;
    if (value !== 0) target[field] += value; // a source feeds few of them, and a team's power is added up all the time
  }
  return target;
}
