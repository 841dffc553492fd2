/*
 * Declares protocol module 7, a draw with a ranking and its award. All eight messages have the
 * same payload type, Done, so a handler can tell them apart by name but not by type.
 */
import type { Done } from '../records';
import { data, int, module } from '../schema';

const ActivityLuckCircleTurn = module(
  7,
  {
    queryLuck: [],
    draw: [int('type'), int('ten')],
    getRank: [int('rankType')],
    getRankAward: [],
  },
  {
    onSetTurntableConfig: data<Done>(),
    onUpdateTurntableConfig: data<Done>(),
    onSetTurntablePositionConfig: data<Done>(),
    onUpdateTurntablePositionConfig: data<Done>(),
    onQueryLuck: data<Done>(),
    onDraw: data<Done>(),
    onGetRank: data<Done>(),
    onGetRankAward: data<Done>(),
  },
);
export default ActivityLuckCircleTurn;
declare module '../schema' {
  interface Protocol {
    ActivityLuckCircleTurn: typeof ActivityLuckCircleTurn;
  }
}
