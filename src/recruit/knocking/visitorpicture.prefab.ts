/*
 * Lays out a visitor's picture: road, ring and drawing lie in a masked window, while the moving
 * figure, the touch area and the name plate stand outside it. So the drawing is cut off at the rim
 * and the figure isn't. The invitation stamp starts inactive until visitorpicture.show decides
 * about it.
 */
import { prefab } from '../../engine/layout';
import { mask, node } from '../../engine/specs';
import { frame, inkPlate, mark, picture, stamp, text, touchArea } from '../../widgets/kit';
import type { visitorpicture } from './visitorpicture';

/**
 * The pop-up for a new kind gives this picture a box of the same size. Drawing and figure stand at
 * 322, half the width.
 */
const [WIDTH, HEIGHT] = [644, 286];

export default prefab<visitorpicture>(
  'prefab/petbox/visitorpicture',
  {
    window: mask({ box: [0, 0, WIDTH, HEIGHT] }),
    ground: picture('ui/scene/dusk', { in: 'window', box: [-38, -720, 720, 1600] }),
    img_ring: picture('', { in: 'window', box: [172, -10, 300, 300] }),
    rim: frame({ box: [0, 0, WIDTH, HEIGHT] }),
    shadow: mark('shadow', { box: [258, 234, 128, 30] }),
    node_draw: node({ in: 'window', box: [322, 142, 0, 0] }),
    node_pet: node({ box: [322, 250, 0, 0] }),
    btn_pet: touchArea({ box: [222, 0, 200, HEIGHT] }),
    ink: inkPlate({ box: [132, 244, 380, 48] }),
    img_camp: picture('', { box: [148, 248, 40, 40] }),
    label_name: text('proper', { box: [192, 246, 190, 44], font: 30 }),
    label_job: text('tiny', { box: [386, 252, 100, 32], font: 21 }),
    img_up: node({ box: [72, 246, 0, 0], active: false, inner: { seal: stamp({ size: [96, 46], text: 'invited' }) } }),
  },
  { size: [WIDTH, HEIGHT] },
);
