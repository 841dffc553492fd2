// The table rows that a battle reads, and their parsed forms, which are cached.
import { port } from '../../foundation/port';
import { BATTLE_EFFECTS, type BuffList, type EffectKinds, type EffectName, type Flag, type NumberList, type ParamName } from '../../rules/battleeffects';

/** What a battle reads of a hero's row (table pet). */
export interface PetRow {
  readonly ID: number;
  readonly energyMax: number;
  /** The hero's style: 1 and 3 deal physical damage, the others magic. */
  readonly deviation: number;
  readonly camp: number;
  readonly skill: number;
  readonly skill1: number;
}

/** A row of table skillnew. Up to two groups of targets a side: enemy1…, enemy2…, ally1…, ally2…; see skilldata. */
export interface SkillRow {
  readonly id: number;
  readonly type: number;
  readonly efttype: number;
  readonly allyLogicCount: number;
  readonly enemyLogicCount: number;
}

/** A row of table effect, with the kind of its group. */
export interface EffectRow {
  readonly effectID: number;
  readonly groupID: number;
}

/** One level of a buff (table buff), with what its head row says and its effects by id. */
export interface BuffRow {
  readonly buffID: number;
  readonly buffType: number;
  readonly ReplaceRule: number;
  readonly MaxAddTimes: number;
  readonly level: number;
  readonly round: number;
  readonly DispelBufByFlag: readonly number[];
  readonly dispelPct: number;
  readonly effect: Readonly<Record<number, EffectRow>>;
  readonly icon: string;
  readonly bResID: number;
  readonly eResID: number;
  readonly endBuff: readonly string[];
  readonly endPct: number;
}

/** Where the rows come from: in the game, its tables. */
export const tables = port({
  pet: (_id: number): PetRow | undefined => undefined,
  skill: (_id: number): SkillRow | undefined => undefined,
  buff: (_id: number, _level: number): BuffRow | undefined => undefined,
});

/** A buff by id and level; buffs of a Secret Arts suit also name the suit. */
export type BuffRef = readonly [id: number, level: number, suit?: number];

const lists = new Map<string, readonly BuffRef[]>(); // lasts: worked out from the tables
/** Parses "12+1;13+2" into references to buffs. */
export function buffRefs(text: unknown): readonly BuffRef[] {
  const key = String(text ?? '');
  let list = lists.get(key);
  if (!list) lists.set(key, (list = key === '' ? [] : key.split(';').map(part => part.split('+').map(Number) as unknown as BuffRef)));
  return list;
}

const rates = new Map<string, readonly number[]>(); // lasts: worked out from the tables
/** Parses "5000;10000" into numbers. */
export function numbers(text: unknown): readonly number[] {
  const key = String(text ?? '');
  let list = rates.get(key);
  if (!list) rates.set(key, (list = key.split(';').map(part => Number(part) || 0)));
  return list;
}

type Read<Name> = Name extends Flag ? boolean : Name extends NumberList ? readonly number[] : Name extends BuffList ? readonly BuffRef[] : number;
/** The parameters of each kind of effect by their names. */
export type EffectParams<Kinds extends EffectKinds> = { readonly [K in keyof Kinds]: { readonly [Name in ParamName<Kinds[K]>]: Read<Name> } };

/** An effect row that has been read. */
interface ReadRow<Kinds extends EffectKinds, K extends keyof Kinds = keyof Kinds> {
  readonly row: EffectRow;
  readonly kind: K;
  readonly p: EffectParams<Kinds>[K];
}
export type Effect<K extends EffectName = EffectName> = ReadRow<typeof BATTLE_EFFECTS, K>;

const LISTS: Readonly<Record<NumberList | BuffList, (cell: unknown) => unknown>> = { buffs: buffRefs, chances: numbers, ids: numbers };

function readParam(name: string, cell: unknown) {
  if (name in LISTS) return LISTS[name as keyof typeof LISTS](cell);
  const value = Number(cell) || 0;
  return name.startsWith('is') ? value === 1 : value;
}

/** Makes the function that reads rows of these kinds, each row once. Nothing comes of a kind that doesn't exist. */
export function effectReader<Kinds extends EffectKinds>(kinds: Kinds) {
  const byNumber = new Map(Object.entries(kinds).map(([kind, { groupID }]) => [groupID, kind]));
  const known = new WeakMap<EffectRow, ReadRow<Kinds>>();
  return (row: EffectRow): ReadRow<Kinds> | undefined => {
    const kind = byNumber.get(row.groupID);
    if (!kind || known.has(row)) return known.get(row);
    const p: Record<string, unknown> = {};
    kinds[kind].params.forEach((names, i) => {
      for (const name of [names].flat()) p[name] = readParam(name, (row as unknown as Record<string, unknown>)[`param${i + 1}`]);
    });
    const read = { row, kind, p: p as EffectParams<Kinds>[keyof Kinds] };
    known.set(row, read);
    return read;
  };
}
const readEffect = effectReader(BATTLE_EFFECTS);

const effects = new WeakMap<BuffRow, readonly Effect[]>(); // lasts: worked out from the tables
/** The effects of a buff level, in the order of their ids. */
export function effectsOf(buff: BuffRow): readonly Effect[] {
  let list = effects.get(buff);
  if (!list) {
    const rows = Object.values(buff.effect).sort((a, b) => a.effectID - b.effectID);
    effects.set(buff, (list = rows.flatMap(row => readEffect(row) ?? [])));
  }
  return list;
}
