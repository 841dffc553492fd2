// The game server as one bundle, for tools that go on while somebody's module is half written.
import type { Module } from '../../content/schema';
import { type ServerOptions, startServer as start } from '../../server';
import { gamesOf } from '../../server/core/open';
import { testClock, visit } from '../../tests/support/testclient';

// the same files as prepareGame() finds
import.meta.glob(['/server/modules/*.ts', '/server/events/*.ts', '!**/*.test.ts'], { eager: true });
const files = import.meta.glob<Module | undefined>(['/content/protocol/*.ts', '!**/*.test.ts'], { eager: true, import: 'default' });
const open = gamesOf(Object.fromEntries(Object.entries(files).flatMap(([file, module]) => (module ? [[file.replace(/^.*\/|\.ts$/g, ''), module]] : []))));

export const startServer = (options: ServerOptions) => start(options, open);

/** Tries the bundle out by logging in a ready-made account: every module takes part in that, so one that throws would stop everybody. */
export async function trial() {
  const errors: unknown[] = [];
  // the game catches errors and only logs them
  console.error = (...words) => errors.push(words.find(word => word instanceof Error) ?? words[0]);
  const game = open({ clock: testClock() });
  for (const account of ['mid', 'full']) await visit(account, game).catch(error => errors.push(error));
  if (errors.length) throw errors[0];
}
