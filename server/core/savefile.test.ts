/*
 * Runs the save against real files in a new temporary folder for each test, damaging, ageing or
 * blocking them between starts. One call of `run` stands for a server's whole life: it reads,
 * writes and closes. As each start makes its copy before anything is written, `copy-1.sqlite`
 * holds what the run before left behind. Messages for the operator gather in `told`.
 */
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, statSync, truncateSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { SaveError, SaveFile } from './savefile';

let folder: string;
let file: string;
let told: string[];

beforeEach(() => {
  // The apostrophe ends up in the SQL text of `VACUUM INTO`, which fails unless the path is quoted
  // properly.
  folder = mkdtempSync(join(tmpdir(), "it's a game-"));
  file = join(folder, 'game.sqlite');
  told = [];
});
afterEach(() => rmSync(folder, { recursive: true }));

const open = () => new SaveFile(folder, words => told.push(words));
/** Opens the save as a server would, writes these documents, and returns what it found at the start. */
function run(documents: Record<string, object> = {}) {
  const save = open();
  const found = Object.fromEntries(save.read());
  save.write(documents);
  save.close();
  return found;
}
/**
 * About 80 kB in UTF-8, so the document spans many pages of the database.
 */
const day = (number: number) => ({ diary: { day: number, pages: "灯'".repeat(20_000) } });
const cutInHalf = (path: string) => truncateSync(path, statSync(path).size / 2);

// The garbled case keeps the file's length and SQLite's structure, so only the `json_valid` check
// can notice it. Reading and writing as latin1 leaves all other bytes as they were.
test.each([
  ['cut in half', cutInHalf],
  ['emptied', (path: string) => truncateSync(path)],
  ['overwritten', (path: string) => writeFileSync(path, 'not a save at all')],
  ['garbled in one document', (path: string) => writeFileSync(path, readFileSync(path, 'latin1').replaceAll('{"day"', '#"day"'), 'latin1')],
])('a save that is %s is set aside, each time, and the game of the latest copy goes on', (_, damage) => {
  run(day(1));
  run(day(2));
  for (const number of [1, 2]) {
    damage(file);
    const damaged = readFileSync(file);
    // The second run copied day 1 before it wrote day 2. Day 3 is never found, since the next
    // round damages the file that holds it.
    expect(run(day(3)).diary).toMatchObject({ day: 1 });
    expect(told.splice(0)).toEqual([expect.stringMatching(`is damaged.*copy-1.*kept as game.sqlite.damaged-${number}`)]);
    expect(readFileSync(`${file}.damaged-${number}`).equals(damaged)).toBe(true);
  }
});

test('each night keeps a copy, five of them, and the latest sound one goes on', () => {
  const save = open();
  for (let night = 1; night <= 7; night++) {
    save.write(day(night));
    save.backUp();
    save.backUp(); // as a start on the same day does
    // days go by
    for (const name of readdirSync(folder).filter(name => name.startsWith('copy'))) {
      // A copy's day is read from its modification time. Without this shift each backup would
      // replace `copy-1.sqlite` instead of moving the older ones on.
      const then = new Date(statSync(join(folder, name)).mtimeMs - 2 * 86_400_000);
      utimesSync(join(folder, name), then, then);
    }
  }
  save.close();
  expect(readdirSync(folder).filter(name => name.startsWith('copy'))).toHaveLength(5);
  // Copies 1 to 5 now hold days 7 to 3. The first round restores day 7 and, as the copies have
  // aged, moves them on: they hold 7, 7, 6, 5 and 4. With the first four cut, day 4 is left in the
  // fifth.
  for (const [damaged, left] of [
    [[], 7],
    // the start has made another copy
    [[1, 2, 3, 4], 4],
  ] as const) {
    for (const name of ['game.sqlite', ...damaged.map(number => `copy-${number}.sqlite`)]) cutInHalf(join(folder, name));
    const again = open();
    expect(Object.fromEntries(again.read()).diary).toMatchObject({ day: left });
    again.close();
  }
});

test('the copy of an earlier version serves, too', () => {
  run(day(1));
  run(day(2));
  renameSync(join(folder, 'copy-1.sqlite'), join(folder, 'last-start.sqlite'));
  cutInHalf(file);
  expect(run().diary).toMatchObject({ day: 1 });
  expect(readdirSync(folder)).not.toContain('last-start.sqlite');
});

test('without a sound copy no new world begins, and nothing is changed', () => {
  run(day(1));
  run(day(2));
  for (const name of readdirSync(folder)) cutInHalf(join(folder, name));
  const files = () => readdirSync(folder).map(name => [name, readFileSync(join(folder, name), 'base64')]);
  const before = files();
  // The search for a sound copy comes before the damaged file is renamed, so a failed start leaves
  // names and contents alone.
  expect(open).toThrow(/is damaged, and there is no sound copy/);
  expect(files()).toEqual(before);
});

test('a folder that takes nothing is told in words, at the start and for a later copy', () => {
  const save = open();
  // stands for a disk that refuses, also where the tests run as root
  mkdirSync(join(folder, 'copy.sqlite'));
  save.backUp();
  expect(told).toEqual([expect.stringContaining('could not be copied')]);
  save.close();
  // The same failed rename that `backUp` only reports ends a start, because the constructor turns
  // it into a `SaveError`.
  expect(open).toThrow(SaveError);
});

test('a second server is refused, and the first goes on saving', () => {
  const first = open();
  expect(open).toThrow(/Another server/);
  first.write(day(1));
  first.close();
  expect(run().diary).toMatchObject({ day: 1 });
  // A locked file must not count as a damaged one, or the second start would have set the save
  // aside and reported it.
  expect(told).toEqual([]);
});

test.each([
  ['ends in half a line', '{"a":{"y"', { x: 1 }, 'old form'],
  ['has a damaged line', '###\n{"a":{"x":3}}\n', { x: 1 }, 'damaged in line 3'],
])('a journal that %s is taken over once', (_, end, a, words) => {
  // `$&` has a meaning in the replacement text of `String.replace`, and the apostrophe has one in
  // SQL; the name has to survive both.
  writeFileSync(join(folder, 'journal'), `{"a":{"x":0,"y":2},"b":{"name":"it's $&"}}\n{"a":{"x":1,"y":null}}\n${end}`);
  // The whole result can be compared here, as an import writes no `lastWrite` document. The next
  // run finds one.
  expect(run({ a: { x: 5 } })).toEqual({ a, b: { name: "it's $&" } });
  expect(run().a).toEqual({ x: 5 });
  expect(told).toEqual([expect.stringContaining(words)]);
});

test.skipIf(process.platform === 'win32')('only the owner may read the files, and they do not grow with the steps', () => {
  writeFileSync(join(folder, 'journal'), '{"secret":{}}\n', { mode: 0o644 });
  const save = open();
  for (let step = 0; step < 300; step++) save.write(day(step));
  // Measured before closing, while the log still exists: the save, its log, one copy and the
  // journal set aside make four files.
  const files = readdirSync(folder).map(name => statSync(join(folder, name)));
  save.close();
  expect(files.map(({ mode }) => mode & 0o777)).toEqual(Array(4).fill(0o600));
  // The 300 steps write some 24 MB in all, so the log has to be reused to stay below this.
  expect(files.reduce((bytes, { size }) => bytes + size, 0)).toBeLessThan(6e6);
});
