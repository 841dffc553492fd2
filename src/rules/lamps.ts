// The Twelve Lamps: their tasks, and what the lit ones give every hero. Client and server reckon alike.
import { attrdata, setTypeAttr } from './attributes';

/** The tasks that light a lamp's next level. */
export const LAMP_TASKS = [1, 2, 3, 4] as const;

export interface LampRow {
  readonly godID: number;
  readonly godLv: number;
  readonly effectType: number;
  readonly effectValue: number;
}
export interface LampPlace {
  readonly godID: number;
  readonly godLv: number;
}

/** What the lit lamps give. Every level that was passed counts; the very last one as soon as it is reached, since nothing comes after it. */
export function lampAttributes(rows: readonly LampRow[], { godID, godLv }: LampPlace): attrdata {
  const attr = new attrdata();
  const end = rows.at(-1);
  const isAtEnd = godID === end?.godID && godLv === end.godLv;
  for (const row of rows) if (isAtEnd || row.godID < godID || (row.godID === godID && row.godLv < godLv)) setTypeAttr(attr, row.effectValue, row.effectType);
  return attr;
}
