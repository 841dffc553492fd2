/*
 * Lays out a bar of hit points, 600 by 32, with its numbers over it.
 */
import { prefab } from '../../engine/layout';
import { bar, text } from '../../widgets/kit';
import type { bossbar } from './bossbar';

export default prefab<bossbar>(
  'prefab/battle/bossbar',
  { bar_hp: bar('foe', { size: [600, 32] }), text_hp: text('num', { size: [560, 32] }) },
  { at: [0, 496], size: [600, 32], hold: 'top' },
);
