/*
 * Lays out the registration form as a scroll area, an error line and a button, with one hidden
 * cell as the template of a row. The cell holds both a text line and four ticks in the same place,
 * and registertip shows one or the other in each clone. The ticks run from left to right, so
 * option2 begins the second row.
 */
import { prefab } from '../../engine/layout';
import { node, scroll } from '../../engine/specs';
import { C } from '../../rules/colours';
import { button, edit, field, popup, text, tick } from '../../widgets/kit';
import type { registertip } from './registertip';

/** Four ticks in two rows; short lists use the first ones. */
const options = Object.fromEntries(
  [0, 1, 2, 3].map(i => [`option${i}`, tick({ in: 'cell', box: [250 + (i % 2) * 190, 232 + Math.floor(i / 2) * 40, 180, 40] })]),
);

export default prefab<registertip>('prefab/tips/registertip', {
  ...popup({ box: [40, 160, 640, 960], title: 'registerAccount' }),
  fields: scroll({ box: [60, 216, 600, 760] }),
  cell: node({ box: [60, 222, 600, 88], active: false }),
  title: text('body', { in: 'cell', box: [70, 242, 160, 44], align: 'left' }),
  line: field({ in: 'cell', box: [240, 232, 410, 64] }),
  input: edit({ in: 'line', box: [258, 242, 374, 44], font: 25, color: C.light, hintColor: C.lightSoft }),
  ...options,
  text_err: text('body', { box: [60, 984, 600, 34], color: C.red }),
  btn_ok: button('primary', { box: [210, 1024, 300, 76], text: 'okChoice' }),
});
