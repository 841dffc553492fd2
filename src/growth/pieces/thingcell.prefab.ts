/*
 * Lays out a tile of 128 by 156, with the icon down to 110 and the name directly below. The worn
 * band covers the icon's lowest 30 units. Lock, band and point are switched by every
 * thingcell.show, so reused tiles keep no old marks.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { plate, sign, text } from '../../widgets/kit';
import { icon, redPoint } from '../../widgets/pieces';
import type { thingcell } from './thingcell';

export default prefab<thingcell>(
  'prefab/common/thingcell',
  {
    icon: icon({ box: [14, 10, 100, 100] }),
    text_name: text('body', { box: [3, 110, 122, 44], font: 20, lineHeight: 21, wrap: 'fit' }),
    node_lock: node({ box: [6, 46, 34, 34], inner: { lock: sign('padlock', { size: [34, 34] }) } }),
    node_worn: node({ box: [11, 80, 106, 30], inner: { ground: plate({ size: [106, 30] }), text: text('tiny', { size: [96, 26], text: 'equipped' }) } }),
    point: redPoint({ box: [110, 14, 0, 0] }),
  },
  { size: [128, 156] },
);
