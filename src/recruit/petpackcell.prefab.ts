/*
 * Lays out one 150 by 216 room cell, with the hero's details gathered under node_pet and the
 * lock's parts under node_lock, so that petpackcell can show or hide each group with one switch.
 * img_bg and img_pet stand outside both groups and have to be switched separately.
 */
import { prefab } from '../engine/layout';
import { node } from '../engine/specs';
import { picture, sign, stamp, text, well } from '../widgets/kit';
import type { petpackcell } from './petpackcell';

export default prefab<petpackcell>(
  'prefab/petbox/petpackcell',
  {
    ground: well({ size: [150, 216] }),
    img_bg: picture('', { size: [150, 216] }),
    img_pet: picture('', { at: [0, 3], size: [137, 197] }),
    node_pet: node(),
    img_camp: picture('', { in: 'node_pet', at: [-54, 88], size: [34, 34] }),
    label_name: text('name', { in: 'node_pet', at: [0, -82], size: [136, 32], font: 24 }),
    img_up: node({ in: 'node_pet', at: [30, 86], active: false, inner: { seal: stamp({ size: [78, 36], text: 402062 }) } }),
    node_lock: node({ inner: { lock: sign('padlock', { at: [0, 26], size: [54, 54] }) } }),
    label_lock: text('body', { in: 'node_lock', at: [0, -46], size: [132, 76], wrap: 'fit', font: 20 }),
  },
  { size: [150, 216], components: { Button: { zoom: 1.03 }, petpackcell: {} } },
);
