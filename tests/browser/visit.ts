// A player in a real browser, with the built game and a fresh server to himself until the test ends.
import { onTestFinished } from 'vitest';
import { startServer } from '../../server';
import { openBrowser } from '../../tools/browser';
import { DIST } from '../../tools/build/places';
import { GamePage, type Visit } from '../../tools/gamepage';

export async function visit(who: Visit = {}, files = DIST): Promise<GamePage> {
  const [server, browser] = await Promise.all([startServer({ port: 0, files, hasPublisher: true }), openBrowser()]);
  onTestFinished(async () => {
    await browser.close();
    await server.close();
  });
  return GamePage.open(browser, server.port, who);
}
