/*
 * Declares the messages for reading and changing line-ups. The formation sent may be a LineUp or
 * an array of FormationEntry, but both replies hold a map of LineUp.
 */
import type { ById, FormationEntry, LineUp } from '../records';
import { data, int, json, module } from '../schema';

const Formation = module(
  38,
  {
    query: [],
    justFormation: [int('type'), json<LineUp | FormationEntry[]>('formation')],
  },
  {
    onQuery: data<ById<LineUp>>(),
    onJustFormation: data<ById<LineUp>>(),
  },
);
export default Formation;
declare module '../schema' {
  interface Protocol {
    Formation: typeof Formation;
  }
}
