/*
 * Lays out an invitation seat as groups that selectedupcell switches by state: node_add for a free
 * seat, node_pet, label_cost and btn_off for a taken one, node_lock for a locked one, and
 * node_name unless it is locked. The name with its plate and the lock's words hang in their
 * groups, so one switch hides each group whole.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, mark, plate, sign, text, well } from '../../widgets/kit';
import type { selectedupcell } from './selectedupcell';

/**
 * The cell has two buttons: the one on the root, which selectedupcell fetches for taps on the
 * seat, and btn_off, which has its own action.
 */
export default prefab<selectedupcell>(
  'prefab/petbox/selectedupcell',
  {
    ground: well({ box: [0, 0, 204, 316] }),
    ring: mark('glow', { box: [12, 60, 180, 180] }),
    shadow: mark('shadow', { box: [42, 196, 120, 28] }),
    node_add: node({ box: [102, 134, 0, 0], inner: { sign: sign('envelope', { size: [84, 84] }), word: text('name', { at: [0, -62], text: 'invite' }) } }),
    node_pet: node({ box: [102, 214, 0, 0], scale: 0.68 }),
    node_name: node({ box: [0, 0, 204, 316] }),
    plate: plate({ in: 'node_name', box: [14, 226, 176, 40] }),
    label_name: text('name', { in: 'node_name', box: [20, 229, 164, 34], font: 22 }),
    label_cost: text('soft', { box: [16, 268, 172, 44] }),
    node_lock: node({ box: [102, 134, 0, 0], inner: { sign: sign('padlock', { at: [0, 10], size: [60, 60] }) } }),
    label_lock: text('soft', { in: 'node_lock', at: [0, -58], size: [190, 60], wrap: 'fit', font: 20 }),
    btn_off: button('secondary', { box: [98, 4, 102, 46], text: 'removeInvited', font: 20 }),
    img_select: node({ box: [0, 0, 204, 316], active: false, inner: { corners: mark('chosen', { size: [204, 316] }) } }),
  },
  { size: [204, 316], components: { Button: { zoom: 1.02 }, selectedupcell: {} } },
);
