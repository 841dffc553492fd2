// Foes whose strength is one row for the whole team: each is scaled by his job, and weakened by the player's boons.
import { attrdata, setTypeAttr } from './attributes';

type Cells = Readonly<Record<string, unknown>>;
export interface Boon {
  effectObj: number;
  campNum: number;
  effectType: number;
  effectValue: number;
}
/** effectObj of a boon: whom it acts on. */
export const ON_TEAM = 1;
export const ON_FOES = 2;
/** campNum of a boon that means every camp. */
export const EVERY_CAMP = 5;

/** Adds what the boons do to a fighter of this side and camp. */
export function addBoons(attr: attrdata, boons: readonly Boon[], side: number, camp: number): attrdata {
  for (const { effectObj, campNum, effectType, effectValue } of boons)
    if (effectObj === side && (campNum === EVERY_CAMP || campNum === camp)) setTypeAttr(attr, effectValue, effectType);
  return attr;
}

/** The columns of attributes. In tables of foes, 107 is the final reduction and 108 the final bonus. */
const SCALED = { _speed: 'speed', _atk: 'attr1', _hp: 'attr2', _def1: 'attr3', _def2: 'attr4', _def: 'attr5' } as const;
const SHARES = { _atkper: 'attr51', _hpper: 'attr52', _def1per: 'attr53', _def2per: 'attr54', _defper: 'attr55' } as const;
const KEPT = {
  _ang: 'attr6',
  _angAdd: 'attr7',
  _exact: 'attr101',
  _dodge: 'attr102',
  _crit: 'attr103',
  _uncrit: 'attr104',
  _subhurt: 'attr105',
  _addhurt: 'attr106',
  _subFinalHurt: 'attr107',
  _addFinalHurt: 'attr108',
  _critHurt: 'attr109',
} as const;

/** A foe's attributes from the team's row; job is his row of expeditionpettype. Boons may leave a value below 0. */
export function scaledFoe(row: Cells, job: Cells | null | undefined, camp: number, boons: readonly Boon[] = []): attrdata {
  const cells = Object.entries({ ...SCALED, ...SHARES, ...KEPT }).map(([field, column]) => [field, Number(row[column]) || 0]);
  const raw: attrdata = Object.assign(new attrdata(), Object.fromEntries(cells));
  for (const [i, field] of (['_atk', '_hp', '_def1', '_def2'] as const).entries()) raw[field] *= Number(job?.[`attrNum${i + 1}`] ?? 1);
  addBoons(raw, boons, ON_FOES, camp);

  const raised = (value: number, share: number) => value * (1 + share / 10_000);
  const both = raised(raw._def, raw._defper);
  return Object.assign(new attrdata(), Object.fromEntries(Object.keys(KEPT).map(field => [field, raw[field as keyof typeof KEPT]])), {
    _speed: Math.floor(raised(raw._speed, raw._speedper)),
    _atk: Math.floor(raised(raw._atk, raw._atkper)),
    _hp: Math.floor(raised(raw._hp, raw._hpper)),
    _def1: Math.floor(raised(raw._def1, raw._def1per) + both),
    _def2: Math.floor(raised(raw._def2, raw._def2per) + both),
  });
}

/** The places and ids of a team's members, from numbered columns: placesOf(army, 'monster') reads monster1 to monster6. */
export const placesOf = (team: object, column: string): [place: number, id: number][] =>
  [1, 2, 3, 4, 5, 6].map((place): [number, number] => [place, Number((team as Cells)[column + place]) || 0]).filter(([, id]) => id > 0);
