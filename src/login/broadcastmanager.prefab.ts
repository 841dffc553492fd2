import { prefab } from '../engine/layout';
import { mask } from '../engine/specs';
import { plate, rich } from '../widgets/kit';
import type { broadcastmanager } from './broadcastmanager';

/** The strip of running messages in the main scene, below the icons of the events and their clocks. */
export default prefab<broadcastmanager>(
  'prefab/main/broadcast',
  {
    node_broadcast: mask({ box: [100, 264, 600, 40] }),
    strip: plate({ in: 'node_broadcast', box: [100, 264, 600, 40] }),
    text_broadcast: rich('name', { in: 'node_broadcast', box: [740, 266, 0, 36], font: 24 }),
  },
  { seam: 320, name: 'broadcastmanager' },
);
