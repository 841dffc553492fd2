/*
 * Lays out the tile for one guest room: a hero card, a seal that starts hidden, and a padlock.
 * label_lock hangs in node_lock, so hiding that node hides the words too. The Button on the root
 * must stay, because petpackcell fetches it when it loads.
 */
import { prefab } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import type { s_bustIcon } from '../../widgets/icons/s_bustIcon';
import { sign, stamp, text, well } from '../../widgets/kit';
import type { petpackcell } from './petpackcell';

export default prefab<petpackcell>(
  'prefab/petbox/petpackcell',
  {
    ground: well({ size: [150, 216] }),
    card: use<s_bustIcon>('prefab/summon/s_bustIcon', { scale: 0.93 }),
    img_up: node({ at: [30, 86], active: false, inner: { seal: stamp({ size: [78, 36], text: 'invited' }) } }),
    node_lock: node({ inner: { lock: sign('padlock', { at: [0, 26], size: [54, 54] }) } }),
    label_lock: text('body', { in: 'node_lock', at: [0, -46], size: [132, 76], wrap: 'fit', font: 20 }),
  },
  { size: [150, 216], components: { Button: { zoom: 1.03 }, petpackcell: {} } },
);
