import { prefab } from '../engine/layout';
import { mask } from '../engine/specs';
import { plate, rich } from '../widgets/kit';
import type { broadcastmanager } from './broadcastmanager';

/** The strip of running messages in the main scene, below the icons of the events. */
export default prefab<broadcastmanager>(
  'prefab/main/broadcast',
  {
    node_broadcast: mask({ box: [100, 250, 600, 40] }),
    strip: plate({ in: 'node_broadcast', box: [100, 250, 600, 40] }),
    text_broadcast: rich('name', { in: 'node_broadcast', box: [740, 252, 0, 36], font: 24 }),
  },
  { seam: 300, name: 'broadcastmanager' },
);
