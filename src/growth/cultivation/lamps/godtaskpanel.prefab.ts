/*
 * Lays out the panel of the lamps' next task: reward picture and number on the left, description
 * above the progress bar, arrow on the right.
 */
import { prefab } from '../../../engine/layout';
import { spine } from '../../../engine/specs';
import { bar, panel, picture, sign, text } from '../../../widgets/kit';
import { redPoint } from '../../../widgets/pieces';
import type { godtaskpanel } from './godtaskpanel';

/**
 * The picture has no image until godtaskpanel sets one, and the finger stays off until its point
 * method is called. The Button sits on the root, so the whole panel takes the touch.
 */
export default prefab<godtaskpanel>(
  'prefab/onhook/godtaskpanel',
  {
    img_ground: panel({ box: [0, 0, 692, 90] }),
    img_2: picture('', { box: [18, 12, 62, 62] }),
    text_num: text('num', { box: [34, 56, 76, 28], font: 22 }),
    text_godtaskdesc: text('body', { box: [112, 12, 520, 34], align: 'left', font: 25 }),
    bar_godtask: bar('gold', { box: [112, 54, 380, 20] }),
    text_godreward: text('num', { box: [502, 48, 138, 30], align: 'left', color: '#ffe3a0' }),
    img_more: sign('plain_arrow', { box: [642, 28, 34, 34], angle: 90 }),
    redPoint: redPoint({ at: [334, 36] }),
    ui_finger_godTask: spine('spine/ui_finger/ui_finger', { at: [292, 6], scale: 0.7, animation: 'wait', active: false }),
  },
  { size: [692, 90], components: { Button: {} } },
);
