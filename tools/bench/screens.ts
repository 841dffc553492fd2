// What every screen, tab and event costs to open and at rest, and what visiting them all leaves in memory.
import type { Browser } from 'playwright-core';
import { calendar } from '../../content/events/calendar';
import type { Lap } from '../../tests/stopwatch';
import { allScreens } from '../../tests/support/screenlist';
import type { GamePage } from '../gamepage';
import { Gauges } from './page';
import { tell, tellWorst } from './report';

/** The limits. rest, opening, collecting: milliseconds. growth: of memory, from the first round to the third. */
const MOST = { rest: 1.5, drawCalls: 12, opening: 100, collecting: 5, growth: 0.2 };
const ROUNDS = 3;
const FRAMES = 24;

/** A screen or an event. */
type Place = { name: string; screen?: string; event?: number };
const places: Place[] = [
  ...allScreens.map(({ name }) => ({ name, screen: name })),
  ...calendar.filter(({ when }) => when !== 'never').map(({ id, name }) => ({ name: `event ${id}, ${name[1]}`, event: id })),
];

/** Runs one frame each time that the files that a screen has asked for have arrived. Nothing is drawn yet: without a graphics card, uploading the pictures would outweigh all script. */
async function fill(game: GamePage) {
  for (let quiet = 0; quiet < 3; quiet++) {
    if (await game.arrivals()) quiet = 0;
    await game.page.evaluate(() => window.play.steps.step(0.25));
  }
}
async function open(game: GamePage, { screen, event }: Omit<Place, 'name'>, params?: object) {
  await game.page.evaluate(([screen, event, params]) => (screen ? window.play.hands.open(screen, params) : window.play.hands.openEvent(event!)), [
    screen,
    event,
    params,
  ] as const);
  await fill(game);
}
async function tap(game: GamePage, tab: string) {
  await game.page.evaluate(tab => window.play.tourist.tap(tab), tab);
  await fill(game);
}
const goHome = (game: GamePage) => open(game, { screen: 'ONHOOK' }, { isClearTips: true });
const lap = ({ page }: GamePage, frames: number) => page.evaluate(frames => window.play.lap(window.play.steps, frames), frames);

async function memory(gauges: Gauges) {
  // unused assets are released after a while, and their textures when nothing has shown them for a minute by the clock
  await gauges.game.seconds(30);
  await gauges.game.page.evaluate(() => {
    const now = performance.now.bind(performance);
    performance.now = () => now() + 120_000;
  });
  await lap(gauges.game, FRAMES);
  const pictures = await gauges.game.page.evaluate(() => window.play.pictureBytes());
  return { script: (await gauges.heap()) / 1e6, pictures: pictures / 1e6 };
}

export async function benchScreens(browser: Browser, port: number): Promise<void> {
  const gauges = await Gauges.enter(browser, port, 'full');
  const { game } = gauges;
  const [opening, rest, drawCalls] = [new Map<string, number>(), new Map<string, number>(), new Map<string, number>()];
  const memories = [];
  let collecting = 0;
  // the shaders are compiled, which is no screen's doing
  await lap(game, FRAMES);
  const visit = async (name: string, enter: () => Promise<void>) => {
    // the first opening costs most: files are read, and code is compiled
    if (opening.has(name)) await enter();
    else {
      const script = await gauges.script(enter);
      opening.set(name, script.own);
      collecting += script.collecting;
    }
    await game.page.evaluate(() => window.play.steps.run(2, 0.25));
    const atRest = await lap(game, FRAMES);
    // other programs can only add to a frame's time
    rest.set(name, Math.min(rest.get(name) ?? Infinity, atRest.usual));
    drawCalls.set(name, Math.max(drawCalls.get(name) ?? 0, atRest.drawCalls));
  };
  for (let round = 0; round < ROUNDS; round++) {
    for (const place of places) {
      await visit(place.name, () => open(game, place));
      const tabs = await game.page.evaluate(() => window.play.tourist.tabs());
      for (const tab of tabs) await visit(`${place.name}, ${tab}`, () => tap(game, tab));
      await goHome(game);
    }
    memories.push(await memory(gauges));
  }
  tellWorst('a frame at rest', rest, MOST.rest, 'ms of script by the clock', 2);
  tellWorst('draw calls', drawCalls, MOST.drawCalls, 'in a frame');
  tellWorst('opening a screen', opening, MOST.opening, 'ms of script in processor time');
  // it falls on whichever screen comes when the garbage of many has piled up
  const share = collecting / opening.size;
  tell('and collecting its garbage', `${share.toFixed(1)} ms on average (limit ${MOST.collecting})`, share <= MOST.collecting);
  for (const kind of ['script', 'pictures'] as const) {
    const [first, last] = [memories[0][kind], memories[ROUNDS - 1][kind]];
    const found = `${first.toFixed(0)} MB after one round of all screens, ${last.toFixed(0)} after ${ROUNDS} (limit: ${100 * MOST.growth} % more)`;
    tell(`memory of ${kind}`, found, last <= first * (1 + MOST.growth));
  }
  await gauges.close();
}

const told = ({ usual, slow, drawCalls, textures, nodes }: Lap) =>
  `${usual.toFixed(1)} ms of script a frame by the clock, ${slow.toFixed(1)} at times; ${drawCalls} draw calls, ${textures} textures, ${nodes} nodes`;

/** Measures screens that are in motion. */
export async function benchMotion(browser: Browser, port: number): Promise<void> {
  const gauges = await Gauges.enter(browser, port, 'mid');
  const { game } = gauges;
  tell('list of 10,000 rows', told(await game.page.evaluate(() => window.play.lapOfList(window.play.steps))));
  await game.tap('btn_battle');
  await game.tap('btn_travel');
  await game.see('btn_skip');
  await game.tap('btn_speed');
  const fight = await lap(game, 900);
  tell('fight at double speed', told(fight), fight.drawCalls <= MOST.drawCalls);
  await gauges.close();
}
