// The attributes of the gather game. attrpart2 tells what each one does.
import { GatherAttrIDEnum } from '../../../rules/gatherbuffs';

export { GatherAttrIDEnum };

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

/** A whole set from values by the attributes' numbers, as the server sends them. */
export const attrSetById = (values: Readonly<Record<number, number>> = {}): AttrSet =>
  attrSet(Object.fromEntries(Object.entries(values).map(([id, value]) => [attrKey(Number(id)), value])));
