// Whom a guild lets in: the rows of table guildjoinset, as the screens need them.
import { clientdb, text } from '../../foundation/clientdb';
import { format } from '../../foundation/formats';
import { ENTRY } from '../../rules/guilds';

const rowOf = (condition?: number) => clientdb.instance.getGuildJoinSet()?.[condition || 1];

export function conditionText(condition?: number): string {
  const row = rowOf(condition);
  return row ? format(row.desc, row.param ?? []) : text('noEntryRule');
}

export function levelToJoin(condition?: number): number {
  const row = rowOf(condition);
  return row?.type === ENTRY.FROM_LEVEL ? row.param[0] : 0;
}
