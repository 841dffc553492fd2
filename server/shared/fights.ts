// Before each fight the client asks for the team's attributes. There the server says whether the fight counts, and what has begun may be finished later:
// it may run past its place's closing, and its report may come late over a bad line.
import { modules, type Player } from '../frame';
import { asRecord } from './values';

/** Begins a fight, unless its module refuses it. place: what the client says of it. */
export function beginFight(p: Player, type: number, place: unknown): void {
  let memo: unknown;
  for (const { fights } of modules.values()) memo ??= fights?.[type]?.(p, asRecord(place));
  p.fight.begun = { type, at: p.now, memo };
}

/** Ends the fight of this type that has begun, and tells when that was and what its module has remembered. Each counts for one report. */
export function endFight<T>(p: Player, type: number): { at: number; memo?: T } | undefined {
  const { begun } = p.fight;
  if (begun?.type !== type) return undefined;
  delete p.fight.begun;
  return begun as { at: number; memo?: T };
}

/** Ends a fight, and tells when its place must have been open. */
export const beganAt = (p: Player, type: number): number => endFight(p, type)?.at ?? p.now;
