// Wipe the Pane: tiles hold half of the pay, lines and boxes the other half.
import { GRID_ROW, gridLines } from '../../src/rules/fair';
import { GOODS, type Good, lots, ODDS, prize, TICKET_PAYS } from './fair';
import { eventRows, FAIR_TICKET, settings } from './rows';

export const GRID_SIDE = 6;
/**
 * Cost and reward both repeat by this number, so a repeat spends five tickets, one for each of
 * five tiles.
 */
export const TILES_AT_ONCE = 5;
const LINE_PAYS = 1.5;
/**
 * The thresholds end at 14 lines, which is six rows, six columns and both diagonals. A smaller
 * GRID_SIDE would put the last chest out of reach.
 */
const BOXES: readonly (readonly [lines: number, Good, shares: number])[] = [
  [3, 'whetstones', 2.6],
  [7, 'whetstones', 4],
  [11, 'coins', 5],
  [14, 'cards', 5],
];

export const pane = eventRows(level => {
  // param1 is the number of lines that a box needs, and 0 for a line's own row.
  const row = (ID: number, rewardType: number, param1: number, good: Good, count: number) => {
    const [param3, param4] = prize(level, good, count);
    return { ID, rewardType, param1, param3, param4 };
  };
  // Box IDs start at 101 to stay clear of the lines. Both kinds share one object below, where a
  // repeated ID would overwrite the earlier row.
  const rows = [
    // the ID of a line's row is the line's key
    ...gridLines(GRID_SIDE, GRID_SIDE).map((_, i) => row(i + 1, GRID_ROW.LINE, 0, GOODS[i % GOODS.length], LINE_PAYS)),
    ...BOXES.map(([lines, good, count], i) => row(101 + i, GRID_ROW.BOX, lines, good, count)),
  ];
  return {
    cases: Object.fromEntries(rows.map(row => [row.ID, row])),
    extra: settings({
      huijuan_width: GRID_SIDE,
      huijuan_length: GRID_SIDE,
      cost_item_id: FAIR_TICKET,
      cost_item_num_once: 1,
      cost_item_repeat: TILES_AT_ONCE,
      reward_num_repeat: TILES_AT_ONCE,
      help_desc: [
        `一张灯会券擦亮一格，格格有奖，不会重复。横、竖、斜连成一线，可领线旁的奖励；线多了，还能开宝箱。${ODDS[0]}`,
        `A Fair Ticket wipes one tile, never the same twice, and every tile hides a prize. A clear row, column or diagonal pays what stands beside it, and lines open chests. ${ODDS[1]}`,
      ],
    }),
    lots: lots(level, TICKET_PAYS / 2),
  };
});
export type GridRow = ReturnType<typeof pane>['cases'][string];
