/*
 * Lays out the gold bar of damage with its numbers, and the chest just past its right end.
 */
import { prefab } from '../../engine/layout';
import { bar, picture, text } from '../../widgets/kit';
import type { guildbossbar } from './guildbossbar';

export default prefab<guildbossbar>(
  'prefab/battle/guildbossbar',
  { bar_hp: bar('gold', { size: [520, 32] }), text_hp: text('num', { size: [480, 32] }), img_guildBox: picture('', { at: [292, 4], size: [64, 64] }) },
  { at: [-30, 496], size: [520, 32], hold: 'top' },
);
