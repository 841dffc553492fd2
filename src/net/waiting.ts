// Waiting for the server. It works through a connection in order, so the answer to a heartbeat sent behind a request says that the request is over,
// whatever came of it. Nobody has to name a reply, and no wait outlives a refusal or a lost connection.
import { Button, Component, guarded } from '../engine';

interface wait {
  holder?: object;
  done?: (isAnswered: boolean) => void;
  isAnswered: boolean;
}

/** One for each heartbeat that the server owes, the oldest first. */
const waits: wait[] = [];

/** Sends a request, unless this holder still waits for his last one; a button takes no taps meanwhile.
 * done comes once, after the replies, unless the holder is destroyed: with false after a refusal, or when the player is back after a lost connection. */
export function askServer(holder: object, request: () => void, done?: (isAnswered: boolean) => void): void {
  if (waitsForServer(holder)) return;
  request();
  waits.push({ holder, done, isAnswered: true });
  if (holder instanceof Button) holder.enabled = false;
  line.sendBeat();
}

export const waitsForServer = (holder: object): boolean => waits.some(wait => wait.holder === holder);

/** The connection's side of it. */
export const line = {
  /** The socket puts its own here. */
  sendBeat(): void {},

  /** A heartbeat that nobody waits behind. */
  beat(): void {
    waits.push({ isAnswered: true });
    line.sendBeat();
  },
  onBeat(): void {
    const { holder, done, isAnswered = false } = waits.shift() ?? {};
    if (holder instanceof Component && !holder.isValid) return;
    if (holder instanceof Button) holder.enabled = true;
    guarded(() => done?.(isAnswered));
  },
  onRefusal(): void {
    if (waits[0]) waits[0].isAnswered = false;
  },
  /** What was owed is lost. The waits end behind the initial data, so that whoever redraws finds it there. */
  onReturn(): void {
    for (const wait of waits) {
      wait.isAnswered = false;
      line.sendBeat();
    }
  },
  /** The player has left the game, and the screens that waited go with him. */
  forget(): void {
    waits.length = 0;
  },
};
