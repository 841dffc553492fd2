import { data, int, module } from '../schema';

const ActivityPuzzle = module(
  9,
  {
    query: [int('actId')],
    changeLock: [int('actId'), int('position')],
    spinning: [int('actId')],
    exchange: [int('actId')],
  },
  {
    onQuery: data<any>(),
    onUpdate: data<any>(),
    onExchange: data<any>(),
    onChangeLock: data<any>(),
  },
);
export default ActivityPuzzle;
declare module '../schema' {
  interface Protocol {
    ActivityPuzzle: typeof ActivityPuzzle;
  }
}
