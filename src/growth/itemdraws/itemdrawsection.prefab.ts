/*
 * Lays out one draw in 720 by 562; the panel, 292 high from 270 on, ends exactly at the lower
 * edge.
 */
import { prefab } from '../../engine/layout';
import type { itemdrawsection } from './itemdrawsection';
import { drawParts, drawTitle } from './parts';

export default prefab<itemdrawsection>(
  'prefab/summon/itemdrawsection',
  { ...drawParts({ y: 122, width: 124, top: 270 }), ...drawTitle(16) },
  { size: [720, 562] },
);
