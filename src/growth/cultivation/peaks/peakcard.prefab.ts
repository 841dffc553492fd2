/*
 * Lays out the card of one peak, 692 by 224. The parts that change bear the names of peakcard's
 * fields, and peakcard fills them. node_lord is a point without size on the middle axis of the
 * ring (454 + 196 / 2 = 552), so the two should be moved together.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { clock, frame, mark, picture, sign, text } from '../../../widgets/kit';
import { icons, redPoint } from '../../../widgets/pieces';
import type { peakcard } from './peakcard';

export default prefab<peakcard>(
  'prefab/zhenfacopy/peakcard',
  {
    img_land: picture('', { box: [0, 0, 692, 224] }),
    img_1: mark('ring', { box: [454, 14, 196, 196] }),
    node_lord: node({ box: [552, 206, 0, 0] }),
    frame: frame({ box: [0, 0, 692, 224] }),
    Text_name: text('title', { box: [30, 14, 380, 62], align: 'left' }),
    text_msg: text('name', { box: [32, 78, 400, 32], align: 'left', font: 22 }),
    node_icons: icons({ box: [30, 124, 170, 78] }),
    text_over: clock({ box: [238, 168, 216, 32] }),
    img_lock: sign('padlock', { box: [628, 160, 44, 44] }),
    point: redPoint({ box: [678, 14, 0, 0] }),
  },
  { size: [692, 224], components: { Button: { zoom: 0.98 } } },
);
