import { data, int, module } from '../schema';

const ActivityTurn = module(
  14,
  {
    turn: [int('actID')],
    reward: [int('actID')],
    query: [],
  },
  {
    onSetTurnDB: data<any>(),
    onUpdateTurnDB: data<any>(),
    onTurn: data<any>(),
    onReward: data<any>(),
    onQuery: data<any>(),
  },
);
export default ActivityTurn;
declare module '../schema' {
  interface Protocol {
    ActivityTurn: typeof ActivityTurn;
  }
}
