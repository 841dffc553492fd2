// Catching what goes wrong while the game is played at random: errors that are only logged, endless loops, and where in the sources they lie.
import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import vm from 'node:vm';

/** Milliseconds of real time after which one action counts as endless. On a busy machine the longest ones, as a week away, take a minute. */
const HANG = 300_000;
const [CALL, CALLER] = [new vm.Script('run()'), vm.createContext({})];

/** Runs `run`, and returns false when it had to be stopped. It runs as a vm script, because only that can be stopped in the middle of a loop. */
export function endsInTime(run: () => void): boolean {
  CALLER.run = run;
  try {
    CALL.runInContext(CALLER, { timeout: HANG });
    return true;
  } catch (error) {
    if ((error as { code?: string }).code === 'ERR_SCRIPT_EXECUTION_TIMEOUT') return false;
    throw error;
  }
}

/** When the processor time was last read. Reading it takes longer than most requests do. */
let read = { at: Number.NEGATIVE_INFINITY, used: process.cpuUsage() };

/** Returns a function that tells whether this process has worked for more than `most` milliseconds since. What other processes do doesn't count. */
export function watchWork(most: number): () => boolean {
  const begun = performance.now();
  if (begun - read.at > most / 10) read = { at: begun, used: process.cpuUsage() };
  const { used } = read;
  return () => performance.now() - begun > most && process.cpuUsage(used).user > 1000 * most;
}

/** While this runs, what is written to console.error goes to `hear`. */
export async function hearingErrors(hear: (error: unknown) => void, run: () => Promise<void>): Promise<void> {
  const { error } = console;
  console.error = (...words) => hear(words.find(word => word?.stack) ?? words.join(' '));
  try {
    await run();
  } finally {
    console.error = error;
  }
}

/** An error in one line, with the first places of the game's own code in its stack. */
export function describe(error: unknown): string {
  const { message = String(error), stack = '' } = (error ?? {}) as Error;
  const places = [...stack.matchAll(/((?:\/|\w:\\)[^\s()]+):(\d+):(\d+)/g)]
    .map(([, file, line, column]) => sourceOf(file, Number(line), Number(column)).replaceAll('\\', '/'))
    .flatMap(place => (place.includes('node_modules') ? [] : (place.match(/(?<=^|\/)(?:src|server|content)\/[\w/.]+:\d+$/) ?? [])));
  return `${message.slice(0, 200)}${places.length ? ` (${places.slice(0, 3).join(' < ')})` : ''}`;
}

const maps = new Map<string, SourceMap>();
/** The client runs as one bundled script, whose map names the true file. */
function sourceOf(file: string, line: number, column: number): string {
  if (!file.endsWith('.cjs')) return `${file}:${line}`;
  if (!maps.has(file)) maps.set(file, new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8'))));
  const entry = maps.get(file)!.findEntry(line - 1, column - 1);
  return 'originalSource' in entry ? `${entry.originalSource}:${entry.originalLine + 1}` : '';
}
