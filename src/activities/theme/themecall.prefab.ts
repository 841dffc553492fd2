/*
 * Lays out the summon page: a picture and a frame over the whole page, the event's name with a
 * help button, a centred row of prize icons, and the draw buttons taken from the fair's parts.
 */
import { prefab } from '../../engine/layout';
import { frame, helpButton, picture, text } from '../../widgets/kit';
import { icons } from '../../widgets/pieces';
import { stallDraws } from '../fair/parts';
import { PAGE } from '../pieces/parts';
import type { themecall } from './themecall';

export default prefab<themecall>('prefab/activity/themecall', {
  ground: picture('ui/fair/ground_boat', { box: PAGE.whole }),
  rim: frame({ box: PAGE.whole }),
  text_name: text('title', { box: [58, 292, 480, 70], align: 'left', font: 54 }),
  btn_help: helpButton({ box: [620, 250, 48, 48] }),
  lv_prize: icons({ box: [44, 950, 632, 96], gap: 8, isCentred: true }),
  draws: stallDraws,
});
