// What the three stand-in hosts have in common. They are our own, written from what the adapters expect, and speak to the local publisher only.
import type { Service } from '../../server/channels/publisher';
import type { Get, Globals, Storage } from '../../src/engine/platform';
import type { Phone } from './phone';

/** What a host needs of its surroundings: a browser's page, or a test's device. */
export interface Ground {
  readonly channel: number;
  /** The user's only key to the local publisher. */
  readonly phrase: string;
  /** The query that the game was opened with, as from an invitation. */
  readonly launch?: string;
  readonly globals: Globals;
  readonly storage: Storage;
  readonly get: Get;
  /** The device's disk and network; only an app uses it. */
  readonly phone: Phone;
  later(run: () => void, ms?: number): void;
  /** Asks the user; yes is called if and when he agrees. */
  ask(question: string, yes: () => void): void;
  /** Hears the name of each call that the host gets; never its values, which may hold tickets. */
  note(line: string): void;
}

export interface Ticket {
  user: string;
  ticket: string;
  time: number;
}

/** The stand-ins' content check: it rejects any text with the word "forbidden". */
export const isAllowed = (text: string): boolean => !/forbidden/i.test(text);

/** The base of the stand-in hosts: login, payment and reports through the local publisher. */
export abstract class Host {
  /** What the user can do outside the game, by name. */
  readonly actions: Record<string, () => void> = {};

  constructor(protected readonly ground: Ground) {}

  /** What the publisher has been told of this user's role, the oldest first. */
  reported(done: (records: Record<string, unknown>[]) => void): void {
    this.askPublisher<string[]>('reported', {}, records => done(records.map(record => JSON.parse(record))));
  }

  protected logIn(done: (ticket: Ticket) => void): void {
    this.askPublisher('ticket', {}, done);
  }

  /** Asks the user and pays an order. Without a price, the publisher takes the order's. */
  protected pay(orderID: unknown, fen?: unknown, sign?: unknown, done = () => {}): void {
    const question = `Pay order ${orderID}${fen === undefined ? '' : ` of ¥${Number(fen) / 100}`}? No money is taken.`;
    this.ground.ask(question, () => this.askPublisher('pay', { orderID, fen, sign }, done));
  }

  protected report(record: unknown): void {
    this.askPublisher('report', { record: JSON.stringify(record) }, () => {});
  }

  /** Calls a method of the adapter that has this global name: never inside the game's own call. A game that is still loading hears nothing. */
  protected callGame(global: string, method: string, ...values: unknown[]): void {
    this.ground.later(() => (this.ground.globals[global] as Record<string, (...values: unknown[]) => void> | undefined)?.[method](...values));
  }

  /** The same functions, each noted when it is called. */
  protected noted<T extends object>(functions: T): T {
    const noting = ([name, run]: [string, unknown]) => {
      if (typeof run !== 'function') return [name, run];
      return [
        name,
        (...values: unknown[]) => {
          this.ground.note(name);
          return run(...values);
        },
      ];
    };
    return Object.fromEntries(Object.entries(functions).map(noting));
  }

  private askPublisher<T>(service: Service, values: Record<string, unknown>, done: (data: T) => void): void {
    const { channel, phrase } = this.ground;
    const given = Object.entries({ channel, phrase, ...values }).filter(([, value]) => value !== undefined);
    this.ground.get(`/publisher/${service}?${new URLSearchParams(given.map(([name, value]) => [name, String(value)]))}`, (status, text) => {
      const { code, data } = status === 200 ? JSON.parse(text ?? '') : { code: 'no answer', data: undefined };
      if (code === 'success') done(data);
      else this.ground.note(`the publisher's ${service}: ${code}`);
    });
  }
}

export const fenOf = (yuan: unknown): number => Math.round(100 * Number(yuan));

/** A login as Dravin gives it, on its page and in its script. */
export const dravinLogin = ({ user, ticket, time }: Ticket) => ({
  dravinGame: 'lamp',
  dravinChannel: 'ostrel',
  dravinSubChannel: 'ostrel',
  dravinUserId: user,
  dravinChannelUserId: user,
  dravinLoginTime: String(time),
  dravinSign: ticket,
});
