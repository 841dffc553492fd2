// Plays the game in tests: the real client without a screen against the real server.
//   const ann = await play('mid');  ann.open('TEAM');  ann.tap('btn_battle');  ann.seconds(30);  expect(ann.text('label_level')).toBe('5');
// Players of one test meet on the same server. Names are those of the nodes; 'list/btn_ok' means the one inside the list.
import { onTestFinished, type RunnerTestCase, TestRunner, vi } from 'vitest';
import type { Game } from '../server/core/game';
import type { SDK_ENUM } from '../src/foundation/urlconfig';
import { HOSTS } from '../tools/hosts';
import { type Build, Player } from './player';
import { World } from './world';

export type { Build, Player } from './player';
export type { Trouble } from './world';

let current: Promise<World> | undefined;

/** Logs in to a ready-made account: new, mid or full; any other name makes a new player. */
export async function play(account = 'new', language = 'zh-CN'): Promise<Player> {
  const player = await arrive(language, account);
  player.enter();
  return player;
}

/** Opens the game and touches nothing yet. Without an account, on a device that has never seen it. */
export async function arrive(language = 'zh-CN', account = ''): Promise<Player> {
  current ??= openWorld();
  return Player.arrive(await current, language, account);
}

/** Opens a channel's build under its stand-in host, and touches nothing yet. */
export async function arriveOn(channel: SDK_ENUM, more: Partial<Build> = {}): Promise<Player> {
  current ??= openWorld();
  return Player.arrive(await current, 'zh-CN', '', { channel, host: HOSTS[channel], ...more });
}

/** The server of this test, also before anybody has come. */
export async function server(): Promise<Game> {
  current ??= openWorld();
  return (await current).game;
}

/** The server's clock jumps, also before anybody has come. */
export async function jumpTo(time: Date): Promise<void> {
  current ??= openWorld();
  const world = await current;
  world.sleep((time.getTime() - world.now) / 1000);
}

/**
 * One player for many tests of a file, where it doesn't matter what he did before: logins take long. `comes` brings him, again after a test that has failed
 * and when he has stayed for `stay` seconds of his time.
 */
export function shared(comes: () => Promise<Player>, stay = Number.POSITIVE_INFINITY): () => Promise<Player> {
  let guest: { player: Player; leaves: number; test: RunnerTestCase } | undefined;
  return async () => {
    const test = TestRunner.getCurrentTest()!;
    if (guest && guest.test !== test) {
      const { player, leaves, test: last } = guest;
      if (last.result?.state === 'fail' || player.world.now >= leaves) guest = undefined;
      else {
        current = Promise.resolve(watched(player.world));
        guest.test = test;
      }
    }
    if (!guest) {
      const player = await comes();
      guest = { player, leaves: player.world.now + 1000 * stay, test };
    }
    return guest.player;
  };
}

const openWorld = async () => watched(await World.open());

/** Makes a world that of the running test, which fails by any error that it reports. */
function watched(world: World): World {
  // the runner can't end a loop that never pauses
  world.deadline = Date.now() + TestRunner.getCurrentTest()!.timeout;
  // The runner keeps both callbacks until the file ends. They must capture only the faults, or every test's client would stay in memory.
  const { faults } = world;
  const console = vi
    .spyOn(globalThis.console, 'error')
    .mockImplementation((...words) => void faults.push(words.find(word => word instanceof Error) ?? new Error(words.join(' '))));
  onTestFinished(() => {
    current = undefined;
    console.mockRestore();
    if (faults.length) throw faults.splice(0)[0];
  });
  return world;
}
