// What worn gear gives: its own value, refining, stars, souls, and the masteries of a full set. Client and server reckon alike.
import { attrdata, setTypeAttr } from './attributes';

/** Values by kind of effect (AttrIDEnum). */
export type Effects = Record<number, number>;
type Cells = Readonly<Record<string, number | undefined>>;
type Rows = readonly object[];

/** The columns of table equip that tell what a piece gives. */
export interface GearRow {
  readonly type: number;
  readonly quality: number;
  readonly effectType1: number;
  readonly effectValue1: number;
  readonly effectGrow1: number;
  readonly qualityNum: number;
}
/** A piece as it is worn. */
export interface Worn {
  readonly row: GearRow;
  readonly enhance: number;
  readonly advance: number;
  readonly star: number;
  readonly soulLevel: number;
}
/** Rows of the tables of gear, as either side has them. */
export interface GearTables {
  readonly equip: readonly GearRow[];
  readonly stars: Rows;
  readonly souls: Rows;
  /** The tables of the Enhance, Refine and Star Masteries. */
  readonly masters: readonly [Rows, Rows, Rows];
}

export const GEAR_KINDS = 4;
/** The id of the same piece in the next quality. */
export const nextQualityOf = (id: number): number => id + 10;
/** Gear can be enhanced to twice the player's level. */
export const enhanceCap = (playerLevel: number): number => 2 * playerLevel;

/** Adds the effects in a row's pairs of columns, `times` times; pairs without a kind are skipped. */
function add(effects: Effects, row: object | undefined, type: string, value: string, pairs: readonly (number | string)[], times = 1): Effects {
  const cells = (row ?? {}) as Cells;
  for (const pair of pairs) {
    const kind = cells[type + pair] ?? 0;
    if (kind > 0) effects[kind] = (effects[kind] ?? 0) + times * (cells[value + pair] ?? 0);
  }
  return effects;
}

export const enhancedValue = (row: GearRow, level: number): number => row.effectValue1 + level * row.effectGrow1;

/** What refining gives a piece: all steps of the lower qualities, and those taken in its own. */
export function refinedEffects(equip: readonly GearRow[], row: GearRow, steps: number): Effects {
  const effects: Effects = {};
  for (const lower of equip)
    if (lower.type === row.type && lower.quality <= row.quality)
      add(effects, lower, 'qualityEffectType', 'qualityEffectNum', [1, 2], lower.quality === row.quality ? steps : lower.qualityNum);
  return effects;
}

/** What a piece's stars give: each adds its own effects. */
export function starEffects(stars: Rows, type: number, count: number): Effects {
  const effects: Effects = {};
  for (const star of stars) if (((star as Cells).ID ?? 0) <= count) add(effects, star, 'starEffectType', 'starEffectNum', [`${type}1`, `${type}2`]);
  return effects;
}

/** What a soul gives; a level's row holds the total, not the gain over the level before. */
export const soulEffects = (souls: Rows, type: number, level: number): Effects =>
  add(
    {},
    souls.findLast(row => level > 0 && (row as Cells).equipType === type && (row as Cells).lv === level),
    'effectType',
    'effectVaule',
    [1, 2],
  );

export function pieceEffects(tables: GearTables, { row, enhance, advance, star, soulLevel }: Worn): Effects {
  const effects: Effects = { [row.effectType1]: enhancedValue(row, enhance) };
  const more = [refinedEffects(tables.equip, row, advance), starEffects(tables.stars, row.type, star), soulEffects(tables.souls, row.type, soulLevel)];
  for (const part of more) for (const [kind, value] of Object.entries(part)) effects[Number(kind)] = (effects[Number(kind)] ?? 0) + value;
  return effects;
}

/** What each mastery looks at in a piece. */
const MEASURES = [({ enhance }: Worn) => enhance, ({ row }: Worn) => row.quality, ({ star }: Worn) => star];
/** The level of a mastery, which the weakest piece of a full set decides; kind 1 Enhance, 2 Refine, 3 Star Mastery. */
export function masteryLevel(tables: Pick<GearTables, 'masters'>, pieces: readonly Worn[], kind: number): number {
  const measure = MEASURES[kind - 1];
  if (!measure || pieces.length < GEAR_KINDS) return 0;
  const lowest = Math.min(...pieces.map(measure));
  return tables.masters[kind - 1]!.reduce<number>((level, row) => ((row as Cells).equipLevel! <= lowest ? (row as Cells).level! : level), 0);
}

/** All that the gear of one place gives to whoever stands there. */
export function gearAttributes(tables: GearTables, pieces: readonly Worn[]): attrdata {
  const attr = new attrdata();
  const take = (effects: Effects) => {
    for (const [kind, value] of Object.entries(effects)) setTypeAttr(attr, value, Number(kind));
  };
  for (const piece of pieces) take(pieceEffects(tables, piece));
  tables.masters.forEach((rows, i) => {
    const level = masteryLevel(tables, pieces, i + 1);
    const row = rows.find(master => (master as Cells).level === level);
    take(add({}, row, 'effectType', 'effectValue', [1, 2, 3, 4, 5]));
  });
  return attr;
}
