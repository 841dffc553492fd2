// What a game keeps, taken out of it so that others can go on from there.
import type { Hasher } from '../../server/core/doorman';
import type { Clock, Game } from '../../server/core/game';
import { openGame, prepareGame } from '../../server/core/open';
import type { Disk } from '../../server/core/store';
import { eventTypes } from '../../server/shared/events';
import { seeded } from '../../src/rules/chance';

export type Documents = [key: string, document: object][];

/** A copy of everything in a game's store. */
export const documentsOf = ({ store }: Game): Documents =>
  [...store.keys()].filter(key => store.has(key)).map(key => [key, structuredClone(store.get(key, Object))]);

/** A disk from which a game begins with these documents. It keeps nothing. */
export const diskWith = (documents: Documents): Disk => ({ read: () => documents, write() {}, close() {} });

/** A disk in memory that begins with these documents. The next game on it finds what the last one has written. */
export function lastingDisk(documents: Documents): Disk {
  const texts = new Map(documents.map(([key, document]) => [key, JSON.stringify(document)]));
  return {
    read: () => [...texts].map(([key, text]) => [key, JSON.parse(text)]),
    write(changed) {
      for (const [key, document] of Object.entries(changed)) texts.set(key, JSON.stringify(document));
    },
    close() {},
  };
}

/** What a new server knows once it has filled the ready-made accounts, and how often it has thrown the dice for them. */
export interface Filled {
  documents: Documents;
  rolls: number;
}
const filled = new Map<string, Promise<Filled>>();

/** Fills the ready-made accounts. Nothing takes a new server longer, so a process does it once for each `kind` of clock and choice of events. */
export async function fillAccounts(kind: string, newClock: () => Clock): Promise<Filled> {
  const fill = async () => {
    const clock = newClock();
    const { random } = clock;
    let rolls = 0;
    clock.random = () => {
      rolls++;
      return random();
    };
    return { documents: documentsOf(await openGame({ clock })), rolls };
  };
  // brings all types of events, of which a test may then have left only some
  await prepareGame();
  const key = [kind, ...eventTypes.keys()].join(' ');
  if (!filled.has(key)) filled.set(key, fill());
  return filled.get(key)!;
}

/** Opens a new game on `clock` as if it had filled the ready-made accounts itself. */
export async function openFilled(clock: Clock, { documents, rolls }: Filled, hasher?: Hasher): Promise<Game> {
  const { random } = clock;
  for (let roll = 0; roll < rolls; roll++) random();
  // what is thrown while it opens leaves the dice where they lay
  clock.random = seeded(1);
  const game = await openGame({ clock, hasher, disk: diskWith(documents) });
  clock.random = random;
  return game;
}
