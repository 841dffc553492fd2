// What a crowd and a night run cost, beside bare PixiJS sprites on the same machine in the same minute.
import type { Browser } from 'playwright-core';
import type { Lap } from '../../tests/stopwatch';
import type { GamePage } from '../gamepage';
import { Gauges } from './page';
import { tell } from './report';

const MOST = { crowdTimes: 3, runTimes: 3, kilobytes: 200, drawCalls: 10 };
const FOES = 200;
const RUNS = 20;
const TURNS = 25;

const beside = (ms: number, bare: number) => `${ms.toFixed(2)} ms of processor time a frame, ${(ms / bare).toFixed(1)} times its pieces as bare sprites`;

const lap = ({ page }: GamePage, frames: number): Promise<Lap> => page.evaluate(frames => window.play.crowd.lapOfCrowd(window.play.steps, frames), frames);

/** The processor time of one frame, in milliseconds. */
const work = async (gauges: Gauges, frames: number) => (await gauges.work(() => lap(gauges.game, frames))) / frames;

/** The processor time of one frame with a crowd that has warmed up, in milliseconds. */
async function cost(yard: Gauges, kind: 'figures' | 'sprites', count: number, pieces?: number): Promise<number> {
  await yard.game.page.evaluate(([kind, count, pieces]) => window.play.crowd[kind](count, pieces), [kind, count, pieces] as const);
  await lap(yard.game, 30);
  return work(yard, 60);
}

async function startRun(game: GamePage) {
  await game.open('MINIGAME_GATHER_VIEW');
  await game.page.evaluate(foes => window.play.crowd.run(foes), FOES);
}

async function crowds(yard: Gauges) {
  for (const count of [FOES, 1000]) {
    const [bare, single, figures] = [await cost(yard, 'sprites', count), await cost(yard, 'sprites', count, 1), await cost(yard, 'figures', count)];
    tell(`crowd of ${count}`, `${beside(figures, bare)}, ${(figures / single).toFixed(1)} times one sprite each`, figures <= MOST.crowdTimes * bare);
  }
}

async function fullRun(field: Gauges, yard: Gauges) {
  const { game } = field;
  await startRun(game);
  await lap(game, 600);
  await cost(yard, 'sprites', FOES);
  // other programs can only add to a frame's time, now to the one and now to the other: so the two take turns, and the least of each counts
  let [bare, ms] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  for (let turn = 0; turn < TURNS; turn++) {
    bare = Math.min(bare, await work(yard, 30));
    ms = Math.min(ms, await work(field, 30));
  }
  const { drawCalls } = await lap(game, 1);
  const kilobytes = (await field.garbage(() => lap(game, 200))) / 200 / 1000;
  const { foes, kills, isOver } = await game.page.evaluate(() => window.play.crowd.tally());
  if (isOver || !kills || foes < FOES * 0.9) throw new Error(`The run was no fight: ${foes} foes, ${kills} kills`);
  const isWithin = ms <= MOST.runTimes * bare && kilobytes <= MOST.kilobytes && drawCalls <= MOST.drawCalls;
  tell(`night run, ${FOES} foes`, `${beside(ms, bare)}; ${kilobytes.toFixed(0)} KB of garbage, ${drawCalls} draw calls`, isWithin);
}

/** Looks for leaks over many runs, each of which is left in the middle of the fight. */
async function manyRuns(game: GamePage) {
  const leave = async () => {
    await game.page.evaluate(() => window.play.crowd.rest());
    await game.open('ONHOOK', { isClearTips: true });
  };
  /** Counts the live objects. Things fly about on the main scene, so it takes the minimum over some seconds. */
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

export async function benchCrowd(browser: Browser, port: number): Promise<void> {
  const [field, yard] = [await Gauges.enter(browser, port, 'mid'), await Gauges.enter(browser, port, 'full')];
  await crowds(yard);
  await fullRun(field, yard);
  await manyRuns(field.game);
  for (const gauges of [field, yard]) await gauges.close();
}
