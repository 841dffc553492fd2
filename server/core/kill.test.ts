/*
 * Kills a real server process amid traffic and checks that its save holds whole actions only. Each
 * round reads the coins of two players, starts a server on the same folder, lets one player send
 * coins to the other until the kill, and reads the coins again. This process and the server take
 * turns with the folder: each opens it only after the other has closed it or ended.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { expect, test } from 'vitest';
import { WebSocket } from 'ws';
import { testClock } from '../../tests/support/testclient';
import type { Game } from './game';
import { openGame } from './open';

const fixture = fileURLToPath(new URL('../../tests/support/killedserver.ts', import.meta.url));

async function start(folder: string): Promise<{ process: ChildProcess; port: number }> {
  const child = spawn(process.execPath, ['--import', 'tsx', fixture, folder], { stdio: ['ignore', 'pipe', 'inherit'] });
  // The first output is the port. Racing it against the exit makes a server that dies early fail
  // the test at once instead of leaving it waiting.
  const [port] = await Promise.race([once(child.stdout, 'data'), once(child, 'exit').then(() => Promise.reject(new Error('The server did not start')))]);
  return { process: child, port: Number(port) };
}

/** Logs in over the login road and sends coins until the line breaks; answers how many were confirmed. */
async function sendCoins(port: number, game: Game, killAfter: number, kill: () => void): Promise<number> {
  const { number, requests } = game.protocol.definitions.Friend;
  const params = encodeURIComponent(JSON.stringify({ aname: 'full', mod: 'Login', act: 'login' }));
  const { data } = await (await fetch(`http://127.0.0.1:${port}/Account/Login?params=${params}&uuid=&token=`)).json();
  const socket = new WebSocket(`ws://127.0.0.1:${port}?ServerHost=127.0.0.1`);
  await once(socket, 'open');
  socket.send(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [3, data.aUUID, data.time, data.loginToken, 1, ''] }));
  let confirmed = 0;
  socket.on('message', text => {
    if (JSON.parse(String(text)).MSG_DATA[0] !== number) return;
    // The next request goes out only after an answer, so at most one is unconfirmed when the
    // server dies.
    socket.send(request);
    if (++confirmed === killAfter) kill();
  });
  const request = JSON.stringify({ MSG_TYPE: 3, MSG_DATA: [number, Object.keys(requests).indexOf('sendMP'), Number(data.aUUID) - 1] });
  socket.send(request);
  // A killed server may reset the line.
  await new Promise(resolve => socket.on('error', () => {}).on('close', resolve));
  return confirmed;
}

test('a killed server loses at most the last action, and never half of one', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'game-'));
  const coins = async () => {
    const game = await openGame({ clock: testClock(Date.now()), folder });
    const [mid, full] = game
      .everyone()
      .filter(p => p.base.ready)
      .map(p => p.my.Player.gold);
    game.store.close();
    return { game, mid, full };
  };
  try {
    let { game, mid, full } = await coins();
    for (const killAfter of [1, 50, 200]) {
      const server = await start(folder);
      // Listens before the kill, since an exit that came earlier would be missed.
      const ended = once(server.process, 'exit');
      const confirmed = await sendCoins(server.port, game, killAfter, () => server.process.kill('SIGKILL'));
      await ended;
      const after = await coins();
      expect(after.mid + after.full).toBe(mid + full);
      // `step` sends answers after the commit, so whatever was confirmed must be in the save. One
      // more may have been saved without its answer arriving: after 50 confirmed coins, 50 or 51
      // have moved.
      expect(after.mid - mid).toBeGreaterThanOrEqual(confirmed);
      expect(after.mid - mid).toBeLessThanOrEqual(confirmed + 1);
      ({ game, mid, full } = after);
    }
  } finally {
    rmSync(folder, { recursive: true });
  }
});
