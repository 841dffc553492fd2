// A player in a real browser, with the built game and a fresh server to himself until the test ends.
import { pathToFileURL } from 'node:url';
import type { Browser } from 'playwright-core';
import { afterAll, onTestFinished } from 'vitest';
import { openBrowser } from '../../tools/browser';
import type * as Server from '../../tools/build/entry.server';
import { DIST } from '../../tools/build/places';
import { GamePage, type Visit } from '../../tools/gamepage';

/** The browser of a test file. Its tests share no window, and one that has crashed is replaced. */
let browser: Browser | undefined;
afterAll(() => browser?.close());

/** Starts a fresh server, and returns its port. */
export async function serve(files = DIST): Promise<number> {
  const { startServer } = (await import(pathToFileURL(process.env.BUILT_SERVER!).href)) as typeof Server;
  const server = await startServer({ port: 0, files, hasPublisher: true });
  onTestFinished(() => server.close());
  return server.port;
}

/** He has opened his browser, which has loaded nothing yet. */
export async function arrive(who: Visit = {}, files?: string, port?: number): Promise<GamePage> {
  // the card is simulated, so it only does what the game itself asks of it
  if (!browser?.isConnected()) browser = await openBrowser('--disable-gpu-compositing');
  const game = await GamePage.blank(browser, port ?? (await serve(files)), who);
  onTestFinished(() => game.page.context().close());
  return game;
}

export async function visit(who?: Visit, files?: string): Promise<GamePage> {
  const game = await arrive(who, files);
  await game.load();
  return game;
}
