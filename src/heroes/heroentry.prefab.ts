/*
 * Lays out a hero's entry tile: an icon, and a glow whose parent node stays off until heroentry
 * finds the entry splendid.
 */
import { prefab } from '../engine/layout';
import { node } from '../engine/specs';
import { mark } from '../widgets/kit';
import { icon } from '../widgets/pieces';
import type { heroentry } from './heroentry';

export default prefab<heroentry>(
  'prefab/team/heroentry',
  {
    node_splendid: node({ active: false }),
    glow: mark('glow', { in: 'node_splendid', size: [190, 190] }),
    icon: icon(),
  },
  { size: [112, 112] },
);
