// Maxims: what one gives its hero, and how far its five Points can rise.
import type { ByType } from './effects';

export const POINTS = [1, 2, 3, 4, 5] as const;
/** The last Point, whose level can't pass the lowest of the others. */
export const LAST_POINT = 5;

const PAIRS = [1, 2, 3, 4] as const;
type MaximRow = Readonly<Record<'quality' | `${'effectType' | 'effectValue'}${(typeof PAIRS)[number]}`, number>>;
type PointRow = { readonly effectType: number } & { readonly [value: `effectValue${number}`]: number | undefined };
/** Levels by Point. */
type Levels = Readonly<Record<number, number>>;
/** Looks up a row of xinfalevel. */
export type PointRows = (point: number, level: number) => PointRow | undefined;

/** What a Maxim gives before it is pondered. */
export function baseValues(row: MaximRow): ByType {
  const values: ByType = {};
  for (const k of PAIRS) {
    if (!row[`effectType${k}`] || !row[`effectValue${k}`]) break;
    values[row[`effectType${k}`]] = row[`effectValue${k}`];
  }
  return values;
}

/** What Points at these levels give a Maxim of a quality. */
export function pointValues(rows: PointRows, quality: number, levels: Levels, values: ByType = {}): ByType {
  for (const [point, level] of Object.entries(levels)) {
    const row = rows(Number(point), level);
    if (row) values[row.effectType] = (values[row.effectType] ?? 0) + (row[`effectValue${quality}`] ?? 0);
  }
  return values;
}

export const maximValues = (rows: PointRows, row: MaximRow, levels: Levels): ByType => pointValues(rows, row.quality, levels, baseValues(row));

/** The highest level that the other Points allow this one. */
export const allowedBy = (levels: Levels, point: number): number =>
  point === LAST_POINT ? Math.min(levels[1] ?? 0, ...POINTS.flatMap(other => (other === point ? [] : (levels[other] ?? [])))) : Number.POSITIVE_INFINITY;
