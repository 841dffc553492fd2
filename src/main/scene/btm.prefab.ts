/*
 * Lays out the bottom bar: five equal touch areas side by side on one ground. Each hub holds both
 * its plain and its chosen picture, and btm switches between them by child name.
 */
import { BEYOND } from '../../engine/design';
import { prefab } from '../../engine/layout';
import { sprite } from '../../engine/specs';
import { picture, sign, text, touchArea, type Words } from '../../widgets/kit';
import { redPoint } from '../../widgets/pieces';
import type { btm } from './btm';

/**
 * Five hubs share the design width of 720, which gives 144 each.
 */
const WIDTH = 720 / 5;
const HEIGHT = 112;

/**
 * The number, from 1 on, sets both the place and the pictures: hub 3 starts at x 288 and uses
 * common2_003 and common2_103. The two pictures lie on nearly the same spot, so one of them has to
 * be hidden at a time.
 */
const hub = (number: number, name: Words) => ({
  ...touchArea({ box: [(number - 1) * WIDTH, 0, WIDTH, HEIGHT] }),
  inner: {
    Img_bg: picture('ui/home/hubchosen', { at: [0, 6], active: false }),
    img_nor: picture(`ui/common2/common2_00${number}`, { at: [0, 14], size: [64, 64] }),
    img_sel: picture(`ui/common2/common2_10${number}`, { at: [0, 14], size: [72, 72] }),
    Label: text('name', { at: [0, -36], size: [WIDTH - 12, 30], text: name, font: 23 }),
    node_lock: sign('padlock', { at: [36, 2], size: [30, 30] }),
    redPoint: redPoint({ at: [34, 36] }),
  },
});

export default prefab<btm>(
  'prefab/main/btm',
  {
    /** The bar's ground, which reaches the lower edge of any screen. */
    img_ground: sprite('ui/home/hubbar', { box: [0, 0, 720, HEIGHT + BEYOND], type: 'sliced' }),
    btn_1: hub(1, 'home'),
    btn_2: hub(2, 'training'),
    btn_3: hub(3, 'theRoad'),
    btn_4: hub(4, 'lineUp'),
    btn_5: hub(5, 'adventure'),
  },
  { box: [0, 0, 720, HEIGHT] },
);
