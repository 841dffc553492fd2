/*
 * Lays out the pop-up that obtainwaytip fills: an object's icon and name above a divider, and the
 * ways to obtain it below.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { divider, mark, popup, text } from '../kit';
import { icon, list } from '../pieces';
import type { obtainwaytip } from './obtainwaytip';

/**
 * node_none and lv_way overlap below the divider; updateView turns node_none on exactly when the
 * list has no entries.
 */
export default prefab<obtainwaytip>('prefab/obtain/obtainwaytip', {
  ...popup({ box: [40, 300, 640, 680], title: 'whereToGetIt' }),
  icon: icon({ box: [72, 352, 104, 104] }),
  text_name: text('proper', { box: [196, 378, 440, 52], align: 'left' }),
  line: divider({ box: [70, 468, 580, 16] }),
  node_none: node({ box: [80, 600, 560, 200] }),
  img_none: mark('nothing', { in: 'node_none', box: [285, 600, 150, 150], opacity: 90 }),
  text_none: text('soft', { in: 'node_none', box: [80, 760, 560, 40], text: 'noWayToGetYet' }),
  lv_way: list('prefab/obtain/obtaincell', { box: [60, 494, 600, 462], gap: 8 }),
});
