// The save on disk: documents in an SQLite file, and beside it copies of the last few days.
import {
  chmodSync,
  closeSync,
  existsSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import Database from 'libsql';
import type { Clock } from './game';
import { readJournal } from './journal';
import { patiently } from './patience.mjs';
import { machine } from './platform';
import type { Disk } from './store';

const FILE = 'game.sqlite';
/** The copies, the latest first. They are numbered, for dates go wrong with the clock. */
const COPIES = [1, 2, 3, 4, 5].map(number => `copy-${number}.sqlite`);
/** The one copy of an earlier version. */
const OLD_COPY = 'last-start.sqlite';
const JOURNAL = 'journal';
/** SQLite keeps the latest steps in a second file with this ending. */
const LOG = '-wal';
/** The file mode of the save, which holds the key that signs all logins. */
const OWNER_ONLY = 0o600;

/** The document that tells when something was last written, in milliseconds. */
const LAST = 'lastWrite';
/** One statement, so one transaction, however many documents. */
const WRITE = 'INSERT OR REPLACE INTO documents SELECT key, value FROM json_each(?)';

/** Why the save can't be opened or written, in words for whoever has started the server. */
export class SaveError extends Error {}

const REASONS: readonly [codes: RegExp, words: string][] = [
  [/^(ENOSPC|EDQUOT|SQLITE_FULL)/, 'the disk is full'],
  [/^(EACCES|EPERM|EROFS|SQLITE_READONLY|SQLITE_CANTOPEN)/, 'this user may not write there'],
];
/** Why the disk has refused something, in words; undefined for any other error. */
export function diskTrouble(error: unknown): string | undefined {
  const { code = '', message } = error as NodeJS.ErrnoException;
  // Node's own errors, as that a module is missing, begin with ERR_
  return /^(SQLITE|E(?!RR_))/.test(code) ? (REASONS.find(([codes]) => codes.test(code))?.[1] ?? message) : undefined;
}
/** Runs what needs the disk. Its faults come in words. */
function onDisk<T>(folder: string, run: () => T): T {
  try {
    return run();
  } catch (error) {
    const trouble = diskTrouble(error);
    throw trouble ? new SaveError(`The save in ${folder} can't be written: ${trouble}.`) : error;
  }
}

/** Opens, checks, locks and writes the save, and falls back on the copy when it is damaged. */
export class SaveFile implements Disk {
  private readonly database: Database.Database;
  private readonly writing: Database.Statement<[string]>;

  /** `tell` gets a message for the operator when the save had to be repaired or imported. */
  constructor(
    private readonly folder: string,
    private readonly tell: (words: string) => void,
    private readonly clock: Clock = machine,
  ) {
    this.database = onDisk(folder, () => this.start());
    this.writing = this.database.prepare(WRITE);
  }

  private start(): Database.Database {
    mkdirSync(this.folder, { recursive: true, mode: 0o700 });
    if (![FILE, ...COPIES, OLD_COPY].some(name => existsSync(this.path(name)))) this.begin();
    const database = this.open(FILE) ?? this.restore();
    database.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL');
    const last = database.prepare('SELECT value FROM documents WHERE key = ?').get(LAST) as { value: string } | undefined;
    if (last) this.clock.goOnFrom?.(JSON.parse(last.value).time);
    this.copy(database);
    return database;
  }

  read(): [key: string, document: object][] {
    const rows = this.database.prepare('SELECT key, value FROM documents').all() as { key: string; value: string }[];
    return rows.map(({ key, value }) => [key, JSON.parse(value)]);
  }

  write(documents: Readonly<Record<string, unknown>>): void {
    onDisk(this.folder, () => this.writing.run(JSON.stringify({ ...documents, [LAST]: { time: this.clock.now() } })));
  }

  /** Call it now and then. A copy that can't be made is told, and the game goes on. */
  backUp(): void {
    try {
      this.copy(this.database);
    } catch (error) {
      this.tell(`The save could not be copied: ${diskTrouble(error) ?? (error as Error).message}. Earlier copies are kept.`);
    }
  }

  close(): void {
    try {
      // The connection lives on until its statements are garbage-collected, so release its lock explicitly.
      this.database.exec('PRAGMA journal_mode = DELETE; PRAGMA locking_mode = NORMAL; SELECT 1 FROM documents LIMIT 1');
    } catch {
      // On a full disk the latest steps stay in the log, where the next start finds them.
    }
    this.database.close();
  }

  private path(name: string): string {
    return join(this.folder, name);
  }

  /** Makes the copy of today; those of earlier days move on by one, and the oldest goes. */
  private copy(database: Database.Database): void {
    const fresh = 'copy.sqlite';
    createWhole(this.path(fresh), draft => database.exec(`VACUUM INTO ${quoted(draft)}`));
    if (!this.isSound(fresh)) throw new Error(`${this.path(FILE)} is damaged`);
    // by the game's clock: starts with a wrong date use up no copies
    const today = new Date(this.clock.now());
    utimesSync(this.path(fresh), today, today);
    const isOfToday = (name: string) => statSync(this.path(name), { throwIfNoEntry: false })?.mtime.toDateString() === today.toDateString();
    const moving = isOfToday(COPIES[0]) ? [] : COPIES.slice(1).map((to, i) => [COPIES[i], to]);
    for (const [from, to] of moving.reverse()) if (existsSync(this.path(from))) patiently(() => renameSync(this.path(from), this.path(to)));
    patiently(() => renameSync(this.path(fresh), this.path(COPIES[0])));
    rmSync(this.path(OLD_COPY), { force: true });
  }

  /** The first start: an empty save, or all that stands in the journal of an earlier version. */
  private begin(): void {
    const journal = this.path(JOURNAL);
    const old = existsSync(journal) ? readJournal(journal) : undefined;
    createWhole(this.path(FILE), draft => {
      const database = new Database(draft);
      database.exec('CREATE TABLE documents (key TEXT PRIMARY KEY, value TEXT NOT NULL)');
      database.exec(WRITE.replace('?', () => quoted(JSON.stringify(old?.documents ?? {}))));
      database.close();
    });
    if (!old) return;
    const kept = this.setAside(JOURNAL, 'old');
    const taken = old.damagedLine ? `is damaged in line ${old.damagedLine}. What stands before that line` : 'is in the old form. It';
    this.tell(`The save ${journal} ${taken} was taken over into ${FILE}; the file itself is kept as ${kept}.`);
  }

  /** Opens a file and locks it against other servers; undefined when it is missing or damaged. */
  private open(name: string): Database.Database | undefined {
    const path = this.path(name);
    // SQLite would take an emptied file for a new one.
    if (!statSync(path, { throwIfNoEntry: false })?.size) return undefined;
    chmodSync(path, OWNER_ONLY);
    const database = new Database(path);
    try {
      // No prepared statement here: it would keep a damaged file open.
      database.exec(`PRAGMA locking_mode = EXCLUSIVE; BEGIN EXCLUSIVE;
        CREATE TEMP TABLE verdicts (verdict CHECK (verdict = 'ok'));
        INSERT INTO verdicts SELECT * FROM pragma_integrity_check;
        INSERT INTO verdicts SELECT 'unreadable' FROM documents WHERE NOT json_valid(value);
        ROLLBACK`);
      return database;
    } catch (error) {
      database.close();
      const { code = '', message } = error as NodeJS.ErrnoException;
      if (/^SQLITE_(CORRUPT|NOTADB|CONSTRAINT|ERROR)/.test(code)) return undefined;
      throw new SaveError(
        code === 'SQLITE_BUSY' ? `Another server is playing the game in ${this.folder}. End that one first.` : `The save ${path} can't be opened: ${message}.`,
      );
    }
  }

  private isSound(name: string): boolean {
    try {
      const database = this.open(name);
      database?.close();
      return !!database;
    } catch {
      return false; // on a failing disk one copy may be unreadable, and the next one whole
    }
  }

  /** Replaces a damaged or missing save with the latest sound copy. */
  private restore(): Database.Database {
    const isThere = existsSync(this.path(FILE));
    const trouble = `The save ${this.path(FILE)} is ${isThere ? 'damaged' : 'missing'}`;
    const copy = [...COPIES, OLD_COPY].find(name => this.isSound(name));
    if (!copy) throw new SaveError(`${trouble}, and there is no sound copy of it. Nothing was changed. For a new game, move the folder ${this.folder} away.`);
    const kept = this.setAside(FILE, 'damaged');
    createWhole(this.path(FILE), draft => writeFileSync(draft, readFileSync(this.path(copy))));
    const { mtime } = statSync(this.path(copy));
    this.tell(`${trouble}. The game goes on as it was on ${mtime.toLocaleString('en-GB')} (${copy}).${isThere ? ` The damaged file is kept as ${kept}.` : ''}`);
    return this.open(FILE)!;
  }

  /** Renames a file and its log to an unused name, and returns that name. */
  private setAside(name: string, why: string): string {
    let number = 1;
    const aside = () => `${name}.${why}-${number}`;
    while (['', LOG].some(ending => existsSync(this.path(aside() + ending)))) number++;
    for (const ending of [LOG, ''].filter(ending => existsSync(this.path(name + ending)))) {
      patiently(() => renameSync(this.path(name + ending), this.path(aside() + ending)));
      chmodSync(this.path(aside() + ending), OWNER_ONLY);
    }
    return aside();
  }
}

/** Creates a file atomically, so that a crash leaves it whole or absent. */
function createWhole(path: string, fill: (draft: string) => void): void {
  const draft = `${path}.new`;
  rmSync(draft, { force: true });
  writeFileSync(draft, '', { mode: OWNER_ONLY });
  try {
    fill(draft);
  } catch (error) {
    // the disk may be full
    rmSync(draft, { force: true });
    throw error;
  }
  const file = openSync(draft, 'r+');
  fsyncSync(file);
  closeSync(file);
  patiently(() => renameSync(draft, path));
}

/** Quotes a text for SQL. Binding it would need a prepared statement, which keeps the file open. */
const quoted = (text: string): string => `'${text.replaceAll("'", "''")}'`;
