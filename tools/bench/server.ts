// What the server takes for every request, for entering and for midnight, with a town full of players and its save on the disk.
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createAccount } from '../../server/core/accounts';
import type { Game } from '../../server/core/game';
import { openGame } from '../../server/core/open';
import { ENTER, learn } from '../../tests/fuzz/knowledge';
import { Saves } from '../../tests/fuzz/saves';
import { Values } from '../../tests/fuzz/values';
import { Dice } from '../../tests/support/dice';
import { errorOf, testClock, type Visitor, visit } from '../../tests/support/testclient';
import { tell, tellWorst, timed } from './report';

const PLAYERS = 50;
const IN_GUILDS = 16;
/** The limits, in milliseconds. */
const MOST = { request: 20, entering: 1000, midnight: 1000 };
/** How many guessed values are tried for each request that takes some. */
const TRIES = 40;

interface Town {
  game: Game;
  clock: { time: number };
  players: Visitor[];
}

const NAMES = Array.from({ length: PLAYERS }, (_, at) => `player${at}`);

/** Makes a save in which half of the players are as far as `full` and the others as `mid`, but all in each other's lists. */
async function found(folder: string): Promise<void> {
  const game = await openGame({ clock: testClock(), folder });
  for (const [at, name] of NAMES.entries()) {
    let id = 0;
    game.step(() => {
      id = createAccount(game, name, undefined, at % 2 ? 'mid' : 'full').player;
      // there aren't neighbours enough for everybody's guild
      if (at >= IN_GUILDS) game.player(id).base.filled = ['Alliance'];
    });
    const p = game.player(id);
    game.wake(p);
    game.step(() => {
      p.base.ready = undefined;
      p.my.Player.roleName = name;
    });
  }
  game.store.close();
}

/** Plays on a copy of that save, with everybody online. */
async function inTown<T>(save: string, play: (town: Town) => T | Promise<T>): Promise<T> {
  const folder = `${save}-copy`;
  cpSync(save, folder, { recursive: true });
  const clock = testClock();
  const game = await openGame({ clock, folder });
  try {
    const players: Visitor[] = [];
    for (const name of NAMES) players.push(await visit(name, game));
    game.tick();
    return await play({ game, clock, players });
  } finally {
    game.store.close();
    rmSync(folder, { recursive: true });
  }
}

/** Sends all requests with the fuzzer's guesses, the same ones each time. */
async function sendAll({ game, players }: Town) {
  const known = await learn(game.protocol.definitions);
  const ids = players.map(({ p }) => p.id);
  const saves = new Saves(game, ids, known.goods, { found() {}, note() {} });
  const values = new Values(new Dice(1), known, saves);
  const requests = known.requests.filter(({ isHandled, name }) => isHandled && name !== ENTER);
  const times: [label: string, ms: number][] = [];
  for (const request of requests) {
    for (let at = 0; at < (request.fields.length ? TRIES : 4); at++) {
      const { p, send } = players[at % 4];
      values.sender = p.id;
      const guess = values.for(request);
      const text = JSON.stringify({ MSG_TYPE: 3, MSG_DATA: [...request.head, ...guess] });
      let answers: ReturnType<Visitor['send']> = [];
      times.push([request.label, timed(() => (answers = send(text))).processor]);
      if (errorOf(answers)) continue;
      request.promising.push(guess);
      values.hear(answers);
    }
  }
  return { times, accepted: requests.filter(({ promising }) => promising.length).length };
}

async function requests(save: string) {
  // run twice and take the quicker: a pause for garbage or compiling is not the request's cost
  const [first, second] = [await inTown(save, sendAll), await inTown(save, sendAll)];
  const slowest = new Map<string, number>();
  for (const [at, [label, ms]] of first.times.entries()) slowest.set(label, Math.max(slowest.get(label) ?? 0, Math.min(ms, second.times[at][1])));
  tellWorst(`requests, ${PLAYERS} players`, slowest, MOST.request, 'ms of processor time', 1);
  tell('', `${second.accepted} of them were accepted at least once, the others only refused`);
}

function tellLongest(what: string, times: ReturnType<typeof timed>[], most: number) {
  const { clock, processor } = times.reduce((longest, time) => (time.clock > longest.clock ? time : longest));
  tell(what, `${clock.toFixed(0)} ms by the clock, ${processor.toFixed(0)} of the processor (limit ${most})`, clock <= most);
}

/** Times the midnights of a week, so that every season ends once. Each day one player is away, and is timed entering after midnight. */
async function days({ game, clock, players }: Town) {
  const [midnights, enterings] = [[], []] as ReturnType<typeof timed>[][];
  for (let day = 0; day < 7; day++) {
    players[day].leave();
    // the server has been running all day
    clock.time = new Date(clock.time).setHours(23, 59, 55);
    game.tick();
    clock.time += 5000;
    midnights.push(timed(() => game.tick()));
    // given a game, visit() does all its work before its first await
    enterings.push(timed(() => void visit(NAMES[day], game)));
    for (const { news } of players) news();
  }
  tellLongest('entering the game', enterings, MOST.entering);
  tellLongest('the turn of the day', midnights, MOST.midnight);
}

/** Times requests that each change the save, and so wait for the disk. */
function savedSteps({ players }: Town) {
  const { p, ask } = players.at(-2)!;
  const [chest, steps] = [46001, 1000];
  const chests = p.my.Item[chest];
  const { clock } = timed(() => {
    for (let step = 0; step < steps; step++) ask('Item', 'openBox', chest, 1);
  });
  if (p.my.Item[chest] !== chests - steps) throw new Error('The server has refused steps of the benchmark');
  tell('saved steps', `${Math.round((1000 * steps) / clock)} a second by the clock, each synced to the disk`);
}

export async function benchServer(): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const save = join(folder, 'town');
  try {
    await found(save);
    await requests(save);
    await inTown(save, async town => {
      savedSteps(town);
      await days(town);
    });
  } finally {
    rmSync(folder, { recursive: true });
  }
}
