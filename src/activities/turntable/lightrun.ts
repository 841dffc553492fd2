import { TURN_SLOTS } from '../../rules/fair';

export interface LightStep {
  slot: number;
  seconds: number;
}

/** The fewer slots are left, the more often the light goes round. */
const lapsAfter = (won: number): number => (won <= 8 ? 1 : won <= 11 ? 2 : won <= 13 ? 3 : 4);
const slotAt = (counter: number): number => counter % TURN_SLOTS || TURN_SLOTS;

/** Where the light stands, and for how long, before it stops on a slot. It begins on the first and then leaves out those that were won. */
export function lightRun(stop: number, won: readonly number[]): LightStep[] {
  if (won.length >= TURN_SLOTS - 1) return [];
  const round = TURN_SLOTS * lapsAfter(won.length);
  const slowsTo = round + stop;
  const end = round + (stop % TURN_SLOTS);
  const steps: LightStep[] = [];
  for (let counter = 1; counter < end; counter++) {
    const slot = slotAt(counter);
    if (counter > 1 && won.includes(slot)) continue;
    steps.push({ slot, seconds: counter >= slowsTo - 3 ? 1 : counter >= slowsTo - 7 ? 0.3 : 0.1 });
  }
  return steps;
}
