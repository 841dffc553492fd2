/*
 * Lays out a portrait of 162 by 238 around the shared bust icon. The team mark and the lock text
 * each hang in a node of their own, so godwillcell can switch either with one flag.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import type { s_bustIcon } from '../../../widgets/icons/s_bustIcon';
import { plate, text } from '../../../widgets/kit';
import type { godwillcell } from './godwillcell';

export default prefab<godwillcell>(
  'prefab/godwill/godwillcell',
  {
    card: use<s_bustIcon>('prefab/summon/s_bustIcon', { at: [0, 0] }),
    node_team: node({ at: [36, 94], inner: { ground: plate({ size: [80, 32] }), text: text('gain', { size: [70, 28], text: 'heroInTeam', font: 20 }) } }),
    node_lock: node({ at: [0, -44], inner: { text: text('tiny', { size: [146, 28], text: 'portraitNotMetYet' }) } }),
  },
  { size: [162, 238] },
);
