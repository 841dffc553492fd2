// What players do in many flows, in a few touches each, and what happens to them.
import { onTestFinished, vi } from 'vitest';
import { modules } from '../../server/frame';
import type { Player } from '../driver';

/** Waits for a pop-up, a reward's unless another is named, and closes it with a touch beside it. */
export function closeTip(game: Player, tip = 'getrewardtip'): void {
  game.see(tip);
  game.seconds(1);
  game.touch(0, -600);
  game.seconds(1);
}

/** Taps one after the other, each when it has appeared. */
export function tapAll(game: Player, ...names: string[]): void {
  for (const name of names) {
    game.see(name);
    game.seconds(0.5);
    game.tap(name);
    game.seconds(1);
  }
}

/** Makes the server carry out the next such request, and breaks the connection before it can answer. For every way to lose it: brokenline.ts. */
export function loseAnswer(game: Player, module: string, request: string): void {
  const requests = modules.get(module)!.requests as Record<string, (...values: unknown[]) => void>;
  const real = requests[request];
  const spy = vi.spyOn(requests, request).mockImplementationOnce((...values) => {
    try {
      real(...values);
    } finally {
      game.break('closed');
    }
  });
  onTestFinished(() => spy.mockRestore());
}

/** The server's clock jumps; what the idle team has earned meanwhile is put aside. */
export function waitUntil(game: Player, time: Date): void {
  game.jumpTo(time);
  for (let wait = 0; wait < 8; wait++) {
    if (game.sees('onhookrewardtip')) game.touch(0, -620);
    game.seconds(1);
  }
}

/** Do these words stand anywhere on the screen? */
export const reads = (game: Player, words: string): boolean => game.client.hands.read().some(line => line.includes(words));

/** Logs in with a name and a password, from the login screen or its start page. */
export function logInAs(game: Player, name: string, password: string) {
  if (!game.sees('edit_password')) {
    game.tap('returnbtn');
    game.tap('btn_register');
  }
  game.type('edit_name', name);
  game.type('edit_password', password);
  game.tap('btn_login');
}
