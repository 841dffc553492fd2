// What a game keeps, taken out of it so that others can go on from there.
import type { Game } from '../../server/core/game';
import type { Disk } from '../../server/core/store';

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
