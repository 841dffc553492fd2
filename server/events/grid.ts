// The grid draw: tiles are drawn one by one, full lines pay, and so do numbers of lines.
import { GRID_SIDE, type GridRow, pane, TILES_AT_ONCE } from '../../content/events/grid';
import { range } from '../../content/world/words';
import { shuffled } from '../../src/rules/chance';
import { EVENT } from '../../src/rules/events';
import { coveredTiles, freshGrid, fullLines, GRID_ROW, type GridRecord } from '../../src/rules/fair';
import { refuse } from '../frame';
import { eventType } from '../shared/events';
import { drawLots, mustBeDue, takeTickets, timesOf } from '../shared/fair';
import { give } from '../shared/holdings';

const isLine = (row: GridRow) => row.rewardType === GRID_ROW.LINE;
/**
 * A line row is due when its own line is full. Any other row is due when the number of full lines
 * has reached param1, whichever lines they are.
 */
const isReached = (state: GridRecord, row: GridRow) => (isLine(row) ? fullLines(state).includes(row.ID) : fullLines(state).length >= row.param1);
/**
 * Claims are kept in two lists, by kind of row. A request stores the key it was sent while owed
 * looks for row.ID, so the two must be equal in every row.
 */
const claimed = (state: GridRecord, row: GridRow) => (isLine(row) ? state.lineRewardId : state.rewardIdList);
function uncover(state: GridRecord, numbers: readonly number[]): void {
  for (const number of numbers) state.mapTimes[number] = 1;
}

eventType(EVENT.WIPE_THE_PANE, {
  rows: pane,
  fresh: p => freshGrid(GRID_SIDE, GRID_SIDE, p.random),
  record: (_p, { state }) => ({ activityDB: state }),
  ready: {
    mid: (_p, { state }) => uncover(state, range(7)),
    full(_p, { state }) {
      // The lines may share tiles with each other or with the range; uncovering a tile twice
      // changes nothing, as it is set to 1 and not counted up.
      uncover(state, [...range(8), ...[2, 9, 13].flatMap(line => state.lineList[line])]);
      state.lineRewardId.push(2);
    },
  },
  requests: {
    draw_Tp121(p, { state, rows }, several) {
      // fewer may be left than were asked for: only those are paid
      const numbers = shuffled(coveredTiles(state), p.random).slice(0, timesOf(several, TILES_AT_ONCE));
      if (!numbers.length) refuse('activity_nothing_left');
      // With 3 tiles left and more asked for, numbers holds 3, so three tickets are taken and
      // three lots are drawn.
      takeTickets(p, numbers.length);
      uncover(state, numbers);
      p.push.ActivityDaily.onDraw_Tp121({ dropData: drawLots(p, rows.lots, numbers.length).map((drop, i) => ({ ...drop, number: numbers[i] })) });
    },
    getReward_Tp121(p, { state, rows }, id) {
      const row = rows.cases[id] ?? refuse('common_game_praram');
      mustBeDue(isReached(state, row), claimed(state, row).includes(id));
      claimed(state, row).push(id);
      p.push.ActivityDaily.onGetReward_Tp121({ dropData: give(p, { [row.param3]: row.param4 }) });
    },
  },
  // Uses the same two tests as the request, so nothing is paid both by claim and at the end.
  owed: ({ state, rows }) =>
    Object.values(rows.cases)
      .filter(row => isReached(state, row) && !claimed(state, row).includes(row.ID))
      .map(row => [row.param3, row.param4] as const),
});
