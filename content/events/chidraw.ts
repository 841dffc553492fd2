// The Chi draw, an event that never ends.
import { eventRows } from './rows';

export const CHI_DRAW = { draw_item_id: 45006, draw_one_cost: 1, draw_ten_cost: 10, draw_box_times: 20 };
export const chiDrawRows = eventRows(() => ({ cases: { 1: CHI_DRAW } }));
