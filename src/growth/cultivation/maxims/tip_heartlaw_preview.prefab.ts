/*
 * Lays out the pop-up in which Maxims are chosen as materials: a grid in a well, the count and the
 * button that confirms. node_none lies over the grid's area and is shown when there is nothing to
 * choose.
 */
import { prefab } from '../../../engine/layout';
import { button, popup, text, well } from '../../../widgets/kit';
import { nothing } from '../../../widgets/pieces';
import { thingGrid } from '../../pieces/parts';
import type { tip_heartlaw_preview } from './tip_heartlaw_preview';

export default prefab<tip_heartlaw_preview>('prefab/heartlaw/tip_heartlaw_preview', {
  ...popup({ box: [20, 280, 680, 720], title: 'chooseMaxims' }),
  well: well({ box: [34, 336, 652, 530] }),
  grid: thingGrid({ box: [40, 346, 640, 510] }),
  node_none: nothing('noSpareMaxim', { box: [60, 490, 600, 220] }),
  text_count: text('body', { box: [70, 904, 260, 44], align: 'left' }),
  btn_ok: button('primary', { box: [390, 886, 270, 82], text: 'ok' }),
});
