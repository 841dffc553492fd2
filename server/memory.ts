// The game server without a network: clients in the same process reach it through what a device offers them.
import type { Get, Socket } from '../src/engine/platform';
import type { Game } from './game';
import { loginRoad } from './loginroad';

const HOST = 'http://game.test';

/** One game for any number of clients. Whatever is sent arrives at the next deliver(), so that the owner of the clock decides when. */
export class MemoryNetwork {
  private waiting: (() => void)[] = [];

  constructor(readonly game: Game) {}

  /** Brings everything to its receiver that was sent until now, and lets the game look at the clock. Call it once a frame. */
  deliver(): void {
    const now = this.waiting;
    this.waiting = [];
    for (const arrive of now) arrive();
    this.game.tick();
  }

  readonly get: Get = (url, done) => {
    this.later(() => {
      const answer = loginRoad(this.game, new URL(url, HOST).href);
      this.later(() => done(answer?.status ?? 404, answer?.text ?? null));
    });
  };

  readonly socket = (url: string): Socket => {
    let readyState = 0;
    const end = () => {
      if (readyState === 3) return;
      readyState = 3;
      line.closed();
      socket.onclose?.({ code: 1000, reason: '' });
    };
    // What the server said before it hung up still arrives.
    const peer = { send: (data: string) => this.later(() => readyState === 1 && socket.onmessage?.({ data })), close: () => this.later(end) };
    const line = this.game.connect(url, peer);
    const socket: Socket = {
      onopen: null,
      onmessage: null,
      onclose: null,
      onerror: null,
      get readyState() {
        return readyState;
      },
      send: text => this.later(() => readyState === 1 && line.receive(text)),
      close: () => {
        if (readyState >= 2) return;
        readyState = 2;
        this.later(end);
      },
    };
    this.later(() => {
      if (readyState) return;
      readyState = 1;
      socket.onopen?.();
    });
    return socket;
  };

  private later(arrive: () => void): void {
    this.waiting.push(arrive);
  }
}
