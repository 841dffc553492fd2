// Opens a game: loads the server modules and the protocol from their folders and runs them on a store.
import { readdir } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import type { Module } from '../../content/schema';
import { type Hasher, hashAtOnce } from './doorman';
import { type Clock, Game } from './game';
import { ProtocolBook } from './protocol';
import { SaveFile } from './savefile';
import { type Disk, Store } from './store';

export interface GameOptions {
  clock: Clock;
  /** The folder of the save; without one, the game is lost when the process ends. */
  folder?: string;
  /** Another storage in place of a folder. */
  disk?: Disk;
  hasher?: Hasher;
}

/** Opens a game synchronously. */
export type Opener = (options: GameOptions) => Game;

/** Finds the modules and the protocol. */
export async function prepareGame(): Promise<Opener> {
  await importAll('../modules');
  await importAll('../events');
  const files = (await importAll('../../content/protocol')).filter(([, file]) => file.default);
  return gamesOf(Object.fromEntries(files.map(([name, file]) => [name, file.default as Module])));
}

/** An Opener for this protocol and the modules that are loaded. */
export function gamesOf(protocol: Record<string, Module>): Opener {
  return ({ clock, folder, disk, hasher = hashAtOnce }) =>
    new Game(new Store(folder ? new SaveFile(folder, console.warn, clock) : disk), new ProtocolBook(protocol), clock, hasher);
}

export const openGame = async (options: GameOptions): Promise<Game> => (await prepareGame())(options);

async function importAll(folder: string): Promise<[name: string, exports: Record<string, unknown>][]> {
  const path = fileURLToPath(new URL(folder, import.meta.url));
  const found: [string, Record<string, unknown>][] = [];
  // one after the other: modules register as they are loaded, and what follows from their order has to be the same at each start
  for (const file of (await readdir(path)).filter(file => /^\w+\.ts$/.test(file)).sort())
    found.push([basename(file, '.ts'), await import(/* @vite-ignore */ pathToFileURL(join(path, file)).href)]);
  return found;
}
