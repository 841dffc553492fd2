// What the layouts of funds share.
import { button, text } from '../../widgets/kit';
import { list } from '../../widgets/pieces';

/** The parts of a fund with two tracks: the column heads at `y`, the steps below them, and two buttons at the foot. */
export const trackParts = (y: number) => ({
  text_free: text('name', { box: [62, y, 162, 36], align: 'left', text: 'freeTrack' }),
  text_paid: text('name', { box: [248, y, 240, 36], align: 'left', text: 'whenUnlocked' }),
  lv_cell: list('prefab/activity/trackrow', { box: [42, y + 40, 636, 1100 - y], gap: 4 }),
  btn_go: button('secondary', { box: [62, 1152, 240, 76], text: 'getMoreForFund' }),
  btn_buy: button('primary', { box: [358, 1152, 300, 76] }),
});
