// The part of npm run bench that has limits: what a crowd and a night run cost, beside bare PixiJS sprites on the same machine in the same minute.
import type { Browser } from 'playwright-core';
import type { Lap } from '../tests/stopwatch';
import { GamePage } from './gamepage';

const MOST = { crowdTimes: 3, runTimes: 5, kilobytes: 200, drawCalls: 10 };
const FOES = 200;
const RUNS = 20;

let holds = true;
function tell(what: string, found: string, isWithin: boolean) {
  console.log(`${what.padEnd(24)} ${found}${isWithin ? '' : '   TOO MUCH'}`);
  holds &&= isWithin;
}
const beside = (ms: number, bare: number) => `${ms.toFixed(2)} ms of processor time a frame, ${(ms / bare).toFixed(1)} times its pieces as bare sprites`;

const lap = ({ page }: GamePage, frames: number): Promise<Lap> => page.evaluate(frames => window.play.crowd.lapOfCrowd(window.play.steps, frames), frames);

/** Milliseconds that the page's thread works for a frame, collecting garbage included. Unlike the clock, that doesn't count other programs. */
async function work(game: GamePage, frames: number): Promise<number> {
  const tools = await game.page.context().newCDPSession(game.page);
  await tools.send('Performance.enable');
  const worked = async () => (await tools.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'ThreadTime')!.value * 1000;
  const before = await worked();
  await lap(game, frames);
  return ((await worked()) - before) / frames;
}

/** The same for a crowd that has warmed up. */
async function cost(game: GamePage, kind: 'figures' | 'sprites', count: number, pieces?: number): Promise<number> {
  await game.page.evaluate(([kind, count, pieces]) => window.play.crowd[kind](count, pieces), [kind, count, pieces] as const);
  await lap(game, 30);
  return work(game, 60);
}

/** Kilobytes that the script allocates in a frame, whether they are collected meanwhile or not. */
async function garbage(game: GamePage, frames = 200): Promise<number> {
  const tools = await game.page.context().newCDPSession(game.page);
  await tools.send('HeapProfiler.startSampling', { samplingInterval: 2048, includeObjectsCollectedByMajorGC: true, includeObjectsCollectedByMinorGC: true });
  await lap(game, frames);
  const { head } = (await tools.send('HeapProfiler.stopSampling')).profile;
  const bytes = (node: typeof head): number => node.children.reduce((sum, child) => sum + bytes(child), node.selfSize);
  return bytes(head) / frames / 1000;
}

async function startRun(game: GamePage) {
  await game.open('MINIGAME_GATHER_VIEW');
  await game.page.evaluate(foes => window.play.crowd.run(foes), FOES);
}

async function crowds(yard: GamePage) {
  for (const count of [FOES, 1000]) {
    const [bare, single, figures] = [await cost(yard, 'sprites', count), await cost(yard, 'sprites', count, 1), await cost(yard, 'figures', count)];
    tell(`crowd of ${count}`, `${beside(figures, bare)}, ${(figures / single).toFixed(1)} times one sprite each`, figures <= MOST.crowdTimes * bare);
  }
}

async function fullRun(game: GamePage, yard: GamePage) {
  await startRun(game);
  await lap(game, 600);
  const bare = await cost(yard, 'sprites', FOES);
  const ms = await work(game, 240);
  const { drawCalls } = await lap(game, 1);
  const kilobytes = await garbage(game);
  const { foes, kills, isOver } = await game.page.evaluate(() => window.play.crowd.tally());
  if (isOver || !kills || foes < FOES * 0.9) throw new Error(`The run was no fight: ${foes} foes, ${kills} kills`);
  const isWithin = ms <= MOST.runTimes * bare && kilobytes <= MOST.kilobytes && drawCalls <= MOST.drawCalls;
  tell(`night run, ${FOES} foes`, `${beside(ms, bare)}; ${kilobytes.toFixed(0)} KB of garbage, ${drawCalls} draw calls`, isWithin);
}

/** Each is left in the thick of the fight. */
async function manyRuns(game: GamePage) {
  const leave = async () => {
    await game.page.evaluate(() => window.play.crowd.rest());
    await game.open('ONHOOK', { isClearTips: true });
  };
  /** Things fly about on the main scene, so the least of some seconds counts. */
  const alive = async () => {
    await game.seconds(30);
    const least: Record<string, number> = {};
    for (let glance = 0; glance < 20; glance++) {
      await game.seconds(0.5);
      const { usual: _usual, slow: _slow, ...counts } = await lap(game, 1);
      for (const [kind, count] of Object.entries(counts)) least[kind] = Math.min(count, least[kind] ?? count);
    }
    return least;
  };
  await leave();
  const before = await alive();
  for (let run = 0; run < RUNS; run++) {
    await startRun(game);
    await lap(game, 30);
    await leave();
  }
  const after = await alive();
  const more = Object.keys(before)
    .map(kind => [kind, after[kind] - before[kind]] as const)
    .filter(([, count]) => count > 0);
  // a leak would be there once for each run
  const isWithin = more.every(([, count]) => count < RUNS);
  tell(`${RUNS} night runs`, `leave behind: ${more.map(([kind, count]) => `${count} ${kind}`).join(', ') || 'nothing'}`, isWithin);
}

/** Answers whether all limits hold. */
export async function benchCrowd(browser: Browser, port: number): Promise<boolean> {
  const open = async (account: string) => {
    const game = await GamePage.open(browser, port, { account });
    await game.enter();
    // script is measured, and a machine without a graphics card would spend minutes on pixels
    await game.page.setViewportSize({ width: 90, height: 160 });
    return game;
  };
  const [game, yard] = [await open('mid'), await open('full')];
  await crowds(yard);
  await fullRun(game, yard);
  await manyRuns(game);
  for (const error of new Set(game.errors)) console.error(error);
  return holds && !game.errors.length;
}
