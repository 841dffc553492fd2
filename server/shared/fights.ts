// Before each fight the client asks for the team's attributes. There the server says whether the fight counts, and what has begun may be finished later:
// it may run past its place's closing, and its report may come late over a bad line.
import { constants } from '../../src/rules/constants';
import { type Goods, modules, type Player, refuse } from '../frame';
import { has, take } from './holdings';
import type { Powers } from './people';
import { dayAt } from './spans';
import { asRecord } from './values';

/** A fight that has begun, with what its module has remembered. */
interface Begun<T> {
  at: number;
  memo?: T;
}

/** What `fights` remembers of the try that it has found: its price, the place if each has tries of its own, and how strong the others were. No price: the try outlives midnight. */
export interface Try {
  price?: Goods;
  place?: number;
  powers?: Powers;
}

/** Begins a fight, unless its module refuses it. place: what the client says of it. */
export function beginFight(p: Player, type: number, place: unknown): void {
  let memo: unknown;
  for (const { fights } of modules.values()) memo ??= fights?.[type]?.(p, asRecord(place));
  p.fight.begun = { type, at: p.now, memo };
}

/** Ends the fight of this type that is reported, and tells when it began and what its module has remembered. Tasks count the fights of every mode by this. */
export function endFight<T>(p: Player, type: number): Begun<T> | undefined {
  p.did(constants.T_BATTLE_CNT);
  return dropFight(p, type);
}

/** Forgets the fight of this type that has begun. Each counts for one report. */
export function dropFight<T>(p: Player, type: number): Begun<T> | undefined {
  const { begun } = p.fight;
  if (begun?.type !== type) return undefined;
  delete p.fight.begun;
  return begun as Begun<T>;
}

/** The price of one more fight: nothing while a free one is left, then a pass. Refuses when he has neither. */
export function freeOrPass(p: Player, isFree: boolean, pass: Goods, refusal = 'item_not_enough'): Goods {
  if (isFree) return {};
  return has(p, pass) ? pass : refuse(refusal);
}

/** Uses up the try of a fight that ends now. After midnight that is the one with which it began, and today's stay: `useToday` is for all others. */
export function useTry(p: Player, begun: Begun<Try> | undefined, useToday: () => void, place?: number): void {
  const had = begun && begun.at < dayAt(p.now).start ? begun.memo : undefined;
  if (had?.price && had.place === place) take(p, had.price);
  else useToday();
}
