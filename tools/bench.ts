// npm run bench: how fast the game is. Look at it after every larger change.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startServer } from '../server';
import { openGame } from '../server/core/open';
import { Player } from '../tests/player';
import type { Lap } from '../tests/stopwatch';
import { fights } from '../tests/support/battles';
import { testClock, visit } from '../tests/support/testclient';
import { World } from '../tests/world';
import { openBrowser } from './browser';
import { buildAll } from './build/all';
import { DIST } from './build/places';
import { benchCrowd } from './crowdbench';
import { GamePage } from './gamepage';

const tell = (what: string, { usual, slow, drawCalls, textures, nodes, listeners, timers }: Lap) =>
  console.log(
    `${what.padEnd(24)} ${usual.toFixed(1)} ms of script a frame, ${slow.toFixed(1)} at times; ${drawCalls} draw calls, ${textures} textures, ${nodes} nodes, ${listeners} listeners, ${timers} timers`,
  );

/** The whole client and its server in this process, while the team wanders on the main scene. */
async function framesWithoutScreen(): Promise<number> {
  const world = await World.open();
  const player = await Player.arrive(world, 'zh-CN', 'mid');
  player.enter();
  player.seconds(10);
  const seconds = 3;
  let frames = 0;
  const begin = performance.now();
  for (; performance.now() - begin < seconds * 1000; frames++) world.step();
  return Math.round(frames / seconds);
}

/** Requests that each change the save, and are on the disk before they are answered. */
async function savedSteps(): Promise<number> {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const game = await openGame({ clock: testClock(), folder });
  const { p, ask } = await visit('full', game);
  const [chest, steps] = [46001, 3000];
  const chests = p.my.Item[chest];
  const begin = performance.now();
  for (let step = 0; step < steps; step++) ask('Item', 'openBox', chest, 1);
  const seconds = (performance.now() - begin) / 1000;
  if (p.my.Item[chest] !== chests - steps) throw new Error('The server has refused steps of the benchmark');
  game.store.close();
  rmSync(folder, { recursive: true });
  return Math.round(steps / seconds);
}

console.log(`${'saved steps'.padEnd(24)} ${await savedSteps()} a second, each synced to the disk`);
console.log(`${'battles of six against six'.padEnd(24)} ${fights()} a second, computed without a screen`);
await buildAll();
console.log(`${'main scene'.padEnd(24)} ${await framesWithoutScreen()} frames a second, without a screen`);
const server = await startServer({ port: 0, files: DIST });
const browser = await openBrowser();
const game = await GamePage.open(browser, server.port, { account: 'mid' });
await game.see('startbtn');
const bytes = await game.page.evaluate(() =>
  performance.getEntriesByType('resource').reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).transferSize, 0),
);
console.log(`${'before the login screen'.padEnd(24)} ${(bytes / 1e6).toFixed(1)} MB to download`);
const begin = performance.now();
await game.enter();
console.log(`${'start to main scene'.padEnd(24)} ${((performance.now() - begin) / 1000).toFixed(1)} s on this machine`);
await game.seconds(3);
tell('main scene', await game.page.evaluate(() => window.play.lap(window.play.steps)));
tell('list of 10,000 rows', await game.page.evaluate(() => window.play.lapOfList(window.play.steps)));
await game.tap('btn_battle');
await game.tap('btn_travel');
await game.see('btn_skip');
await game.tap('btn_speed');
tell('fight at double speed', await game.page.evaluate(() => window.play.lap(window.play.steps, 900)));
await game.page.context().close();
const holds = await benchCrowd(browser, server.port);
await browser.close();
await server.close();
process.exit(holds ? 0 : 1);
