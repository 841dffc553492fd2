/*
 * Lays out the pop-up about a worn Chi: icon and texts on top, three attribute lines on a paper
 * sheet, and the two buttons at the bottom.
 */
import { prefab } from '../../engine/layout';
import { button, paper, popup, text } from '../../widgets/kit';
import { icon, redPoint } from '../../widgets/pieces';
import { attrLines } from '../pieces/parts';
import type { holyinfotip } from './holyinfotip';

/**
 * The point has no size of its own: 616, 814 lies at the upper right corner of btn_replace, which
 * ends at x 624 and starts at y 808.
 */
export default prefab<holyinfotip>('prefab/holy/holyinfotip', {
  ...popup({ box: [60, 360, 600, 560], title: 'chiTitle' }),
  icon: icon({ box: [94, 424, 120, 120] }),
  text_name: text('proper', { box: [236, 420, 396, 48], align: 'left' }),
  text_about: text('soft', { box: [236, 472, 396, 72], align: 'left', wrap: 'fit' }),
  sheet: paper({ box: [88, 568, 544, 212] }),
  head: text('paperSoft', { box: [114, 580, 400, 36], align: 'left', text: 'chiAttributes' }),
  attrs: attrLines({ box: [114, 622, 492, 141], count: 3 }),
  btn_takeoff: button('secondary', { box: [96, 808, 230, 80], text: 'removeChi' }),
  btn_replace: button('primary', { box: [346, 808, 278, 80], text: 'swap' }),
  point: redPoint({ box: [616, 814, 0, 0] }),
});
