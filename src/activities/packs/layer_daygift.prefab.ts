/*
 * Lays out the daily packs page: a banner with two texts above a list of pack rows, and a notice
 * for when no event runs. The class shows either the banner or the notice; the rim and the texts
 * are children of img_top and vanish with it.
 */
import { prefab } from '../../engine/layout';
import { frame, picture, text } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import { nothing } from '../pieces/parts';
import type { layer_daygift } from './shelves';

const BANNER = [34, 196, 652, 196] as const;

export default prefab<layer_daygift>(
  'prefab/recharge/layer_daygift',
  {
    img_top: picture('', { box: BANNER }),
    rim: frame({ in: 'img_top', box: BANNER }),
    text_name: text('title', { in: 'img_top', box: [58, 266, 330, 64], align: 'left' }),
    text_about: text('name', { in: 'img_top', box: [58, 332, 330, 40], align: 'left', text: 'everyDayCountsAnew' }),
    lv_cell: list('prefab/activity/packrow', { box: [42, 410, 636, 820], gap: 8 }),
    node_none: nothing('eventNotRunning', { box: [110, 500, 500, 240] }),
  },
  { seam: 700 },
);
