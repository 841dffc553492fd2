/*
 * Lays out a panel with a single wrapping text and no button.
 */
import { prefab } from '../../engine/layout';
import { panel, text } from '../../widgets/kit';
import type { sharetip } from './sharetip';

export default prefab<sharetip>('prefab/tips/sharetip', {
  panel: panel({ box: [80, 540, 560, 160], curls: true }),
  text_show: text('body', { box: [112, 570, 496, 100], text: 'tapDotsToShare', wrap: true, font: 27 }),
});
