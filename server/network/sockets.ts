// Connects a socket to the game, within a budget: however much a client sends, the others get their turn.
import type { WebSocket } from 'ws';
import { clamp } from '../../src/rules/maths';
import { Budget } from '../core/budget';
import type { Game } from '../core/game';
import { later, stopwatch } from '../core/platform';

/** Seconds of the server's work that one socket gets at once. */
const BURST = 0.5;
/** The share of each further second that one socket gets. */
const SHARE = 0.2;
/** The least and the most seconds that one message is charged: a slow moment of the machine must not lock a player out. */
const CHEAPEST = 0.002;
const DEAREST = 0.25;
/** Bytes that may wait for a client who doesn't read: the initial data of dozens of logins. */
const MOST_UNREAD = 8 << 20;

/** Feeds a socket's messages to the game. Those over the budget wait in order; none is dropped. */
export function plugIn(game: Game, socket: WebSocket, url: string): void {
  const budget = new Budget(BURST, SHARE);
  const waiting: string[] = [];
  const line = game.connect(url, {
    send: text => (socket.bufferedAmount > MOST_UNREAD ? socket.terminate() : socket.send(text)),
    close: () => socket.close(),
  });

  function work(): void {
    while (waiting.length && socket.readyState === socket.OPEN) {
      const begin = stopwatch();
      const wait = budget.waitFor(CHEAPEST, begin);
      if (wait) {
        socket.pause();
        later(wait, work);
        return;
      }
      guarded(() => line.receive(waiting.shift()!));
      budget.spend(clamp(stopwatch() - begin, CHEAPEST, DEAREST));
    }
    waiting.length = 0;
    socket.resume();
  }

  /** Whatever a client sends may end his own connection, never the server. */
  function guarded(run: () => void): void {
    try {
      run();
    } catch (error) {
      console.error('A connection:', error);
      socket.terminate();
    }
  }

  socket.on('message', data => {
    if (waiting.push(String(data)) === 1) work();
  });
  socket.on('close', () => guarded(() => line.closed()));
  // An error also closes the socket, which is handled there.
  socket.on('error', () => {});
}
