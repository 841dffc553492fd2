/*
 * Lays out the merit book: the current tier on the left of a bar, the next on its right, and the
 * shared track parts from 526 down, clear of this head.
 */
import { prefab } from '../../engine/layout';
import { bar, helpButton, picture, text } from '../../widgets/kit';
import { trackParts } from './parts';
import type { moneysign } from './trackpages';

export default prefab<moneysign>('prefab/activity/moneysign', {
  img_item: picture('', { box: [54, 456, 64, 64] }),
  text_left: text('power', { box: [120, 466, 56, 44] }),
  bar: bar('gold', { box: [178, 470, 376, 36] }),
  text_feat: text('num', { box: [186, 472, 360, 32], font: 22 }),
  text_right: text('power', { box: [556, 466, 56, 44] }),
  btn_help: helpButton({ box: [620, 464, 48, 48] }),
  ...trackParts(526),
});
