// For tests that want to know exactly which events run.
import { onTestFinished } from 'vitest';
import { prepareGame } from '../../server/core/open';
import { eventTypes } from '../../server/shared/events';
import type { EventType } from '../../src/rules/events';

/** Until the test ends the server knows only these types of events, and those that the test declares itself. */
export async function onlyEvents(...tps: EventType[]): Promise<void> {
  await prepareGame();
  const all = new Map(eventTypes);
  for (const tp of all.keys()) if (!tps.includes(tp)) eventTypes.delete(tp);
  onTestFinished(() => {
    eventTypes.clear();
    for (const [tp, type] of all) eventTypes.set(tp, type);
  });
}
