// What can be turned into Pages.
import type { iconrecord } from '../../foundation/basedata';
import { clientdb, countOf, rowsOf } from '../../foundation/clientdb';
import { BOOKS, salvagePages } from '../../rules/arts';
import type { artifactdata } from './artifactdata';
import { artifactmanager } from './artifactmanager';

/** Books are filtered like a third type of scroll. */
const BOOK_TYPE = 3;

export interface Salvageable {
  /** What the server is told: an Art's server id, a book's item id. */
  key: number;
  record: iconrecord;
  type: number;
  quality: number;
  pages: number;
  /** Either `art` is set, or the count of a book's copies. */
  art?: artifactdata;
  count?: number;
}

/** The books, then the Arts that nobody wears, the least first. */
export function salvageables(): Salvageable[] {
  const arts = artifactmanager.instance;
  const levels = rowsOf('artifactlevel');
  const books = BOOKS.filter(countOf).map(key => {
    const record = clientdb.instance.getDataByID(key)!;
    const { quality, effect } = record.getBase();
    return { key, record, type: BOOK_TYPE, quality, pages: effect * countOf(key), count: countOf(key) };
  });
  const spare = arts.sortArtifact(arts.getNorArtifactList(), true).map(art => {
    const row = art.getBase();
    return { key: art.getID(), record: art, type: row.type, quality: row.quality, pages: salvagePages(row, art.getEnhance(), levels), art };
  });
  return [...books, ...spare];
}
