// A client without screens, for tests of the server: const { ask } = await visit('mid'); ask('Guide', 'save', 3).
import type { Module, Protocol, Requests } from '../../content/schema';
import { login } from '../../server/core/accounts';
import type { Hasher } from '../../server/core/doorman';
import type { Clock, Game } from '../../server/core/game';
import { openGame } from '../../server/core/open';
import type { Role } from '../../server/core/player';
import { fillAccounts, openFilled } from './snapshots';

/** What came back, in order: ['Guide.onSave', { id: 3 }]. An empty frame is ['']. */
export type Answer = [reply: string, ...values: unknown[]];

/** The name of the refusal among these answers, if there is one. */
export const errorOf = (answers: Answer[]) => answers.find(([name]) => name === 'ErrorCode.onErrorCode')?.[1];
/** All that comes back for a request that is refused. */
export const refusedAs = (code: string): Answer[] => [['ErrorCode.onErrorCode', code]];
/** The value of the last reply of this name, whichever module sent it. */
export const reply = <T>(answers: Answer[], name: string) => answers.findLast(([said]) => said.endsWith(`.${name}`))?.[1] as T;

/** A day in milliseconds, the unit of the test's clock. */
export const DAY_MS = 86_400_000;

export interface Visitor {
  p: Role;
  ask<M extends keyof Protocol, R extends keyof Requests<M> & string>(module: M, request: R, ...values: Partial<Parameters<Requests<M>[R]>>): Answer[];
  /** Sends a text as it is. */
  send(text: string): Answer[];
  /** The answers that have come since the last request. */
  news(): Answer[];
  /** Goes offline. */
  leave(): void;
  /** The `sign` that proves this login to the chat. */
  sign: string;
}

const START = Date.UTC(2026, 0, 5, 12);

/** A clock that stands until it is moved, and dice that fall the same way each time. */
export function testClock(time = START): Clock & { time: number } {
  let seed = 1;
  return {
    time,
    now() {
      return this.time;
    },
    random() {
      seed = (seed * 48271) % 2147483647;
      return seed / 2147483647;
    },
  };
}

export const filledAccounts = () => fillAccounts('test', testClock);

export async function testGame(clock: Clock = testClock(), hasher?: Hasher): Promise<Game> {
  // on another day the accounts are filled with other things
  return clock.now() === START ? openFilled(clock, await filledAccounts(), hasher) : openGame({ clock, hasher });
}

/** Logs in and enters the game. */
export async function visit(account: string, game?: Game, language = 'zhcn'): Promise<Visitor> {
  const place = game ?? (await testGame());
  const { definitions } = place.protocol;
  const names = new Map(Object.entries(definitions).map(([name, module]) => [module.number, name]));
  const received: Answer[] = [];
  const line = place.connect(`/?lan=${language}`, {
    close() {},
    send(text) {
      const { MSG_TYPE, MSG_DATA } = JSON.parse(text);
      if (MSG_TYPE !== 3) return;
      const [number, index, ...values] = MSG_DATA ?? [];
      const name = names.get(number);
      received.push(name ? [`${name}.${Object.keys((definitions[name] as Module).replies)[index]}`, ...values] : ['']);
    },
  });
  const news = () => received.splice(0);
  const send = (text: string) => {
    received.length = 0;
    line.receive(text);
    return news();
  };
  const ask = (module: string, request: string, ...values: unknown[]) => {
    const { number, requests } = definitions[module];
    return send(JSON.stringify({ MSG_TYPE: 3, MSG_DATA: [number, Object.keys(requests).indexOf(request), ...values] }));
  };
  let proof = { aUUID: '', time: 0, loginToken: '' };
  place.step(() => {
    proof = login(place, account);
  });
  line.receive(JSON.stringify({ MSG_TYPE: 2, MSG_DATA: [3, proof.aUUID, proof.time, proof.loginToken, 1, ''] }));
  const p = place.player(Number(proof.aUUID));
  const first = ask('Player', 'enterGame', proof.aUUID, 1);
  received.push(...first);
  return { p, ask: ask as Visitor['ask'], send, news, leave: () => line.closed(), sign: `${proof.time} ${proof.loginToken}` };
}
