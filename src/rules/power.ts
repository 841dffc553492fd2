// What a hero's attributes come to and what they are worth. Client and server reckon alike.
import { addAttr, attrdata } from './attributes';

/** The names that the server gives to attributes. */
const SERVER_FIELDS = {
  angAddValue: '_angAdd',
  antiCritProb: '_uncrit',
  atkProb: '_atkper',
  atkValue: '_atk',
  critHurt: '_critHurt',
  critHurtSub: '_critHurtSub',
  critProb: '_crit',
  damageAddFinalProb: '_addFinalHurt',
  damageAddProb: '_addhurt',
  damageDelFinalProb: '_subFinalHurt',
  damageDelProb: '_subhurt',
  defProb: '_defper',
  defValue: '_def',
  dodgeProb: '_dodge',
  energyValue: '_ang',
  hitProb: '_exact',
  hpProb: '_hpper',
  hpValue: '_hp',
  phyDefProb: '_def1per',
  phyDefValue: '_def1',
  pvpDamageAddProb: '_pvpAddHurt',
  pvpDamageDelProb: '_pvpSubHurt',
  speDefProb: '_def2per',
  speDefValue: '_def2',
  speedProb: '_speedper',
  speedValue: '_speed',
  atkFinalProb: '_finalAtkPer',
  hpFinalProb: '_finalHpPer',
  defFinalProb: '_finalDefPer',
  // what works only in battle
  addAtkValue: '_addAtk',
  addHpValue: '_addHp',
  addDefValue: '_addDef',
  ignoreDefProb: '_ignoreTargetDefRate',
  skillHurtValue: '_skillHurtForce',
  skillHurtProb: '_skillHurtForcePer',
  skillCureValue: '_skillCureForce',
  skillCureProb: '_skillCureForcePer',
} as const satisfies Record<string, keyof attrdata>;
/** Attributes as the server writes them; absent ones are 0. */
export type ServerAttributes = { [K in keyof typeof SERVER_FIELDS]?: number };
const FIELDS = Object.entries(SERVER_FIELDS) as [keyof ServerAttributes, keyof attrdata][];

/** Whose things a hero uses. gear, core: the places of the team whose gear and Core he uses. chiOwner: the hero (by server id) whose Chi he uses. 0: none. */
export interface Lent {
  readonly gear: number;
  readonly chiOwner: number;
  readonly core: number;
}

/** Applies the percentages of a finished sum to its values, the final ones too unless isFinal is false; the percentages stay in the record. */
export function settle(attr: attrdata, isFinal = true): attrdata {
  const raised = (value: number, per: number, finalPer = 0) => Math.floor(value * (1 + per / 10000) * (1 + (isFinal ? finalPer : 0) / 10000));
  attr._atk = raised(attr._atk, attr._atkper, attr._finalAtkPer);
  attr._hp = raised(attr._hp, attr._hpper, attr._finalHpPer);
  attr._def1 = raised(attr._def1, attr._def1per, attr._finalDefPer);
  attr._def2 = raised(attr._def2, attr._def2per, attr._finalDefPer);
  attr._speed = raised(attr._speed, attr._speedper);
  return attr;
}

/** Converts attributes from the server's form, with their own percentages applied. */
export function readAttributes(set: ServerAttributes | null | undefined): attrdata {
  const attr = new attrdata();
  for (const [name, field] of FIELDS) attr[field] = Number(set?.[name]) | 0;
  return settle(attr);
}

/** Converts attributes to the server's form; takes a sum before it is settled. */
export const writeAttributes = (attr: Readonly<attrdata>): ServerAttributes =>
  Object.fromEntries(FIELDS.filter(([, field]) => attr[field]).map(([name, field]) => [name, attr[field]]));

/** Converts another player's hero's attributes to the server's form, with their settled totals, which his profile shows. */
export function writeWithSums(attr: Readonly<attrdata>) {
  const { _hp, _atk, _def1, _def2, _speed } = settle(sum(attr));
  return { ...writeAttributes(attr), sumHp: _hp, sumAtk: _atk, sumPhyDef: _def1, sumSpeDef: _def2, sumSpeed: _speed };
}

export const sum = (...sets: readonly (Readonly<attrdata> | undefined)[]): attrdata =>
  sets.reduce<attrdata>((all, set) => (set ? addAttr(all, set) : all), new attrdata());

/** Speed that neither adds nor takes power. */
const USUAL_SPEED = 100;
export function fightPoint(a: Readonly<attrdata>): number {
  const base = 5 * a._atk + 0.525 * a._hp + 2.5 * a._def1 + 2.5 * a._def2;
  const rates = a._crit + a._uncrit + a._exact + a._dodge + a._addhurt + a._subhurt + a._critHurt + a._critHurtSub;
  return Math.floor(base * (1 + (a._speed - USUAL_SPEED) / 1000 + rates / 10000));
}
