/*
 * Lays out one slot of the wheel, with keys that match the fields of turnrewardcell. Both signs of
 * the light start out unseen, spineSel as inactive and imgSelect with opacity 0, until setStop or
 * setSelect brings them up.
 */
import { prefab } from '../../engine/layout';
import { node, spine } from '../../engine/specs';
import { picture, pictureButton, text } from '../../widgets/kit';
import type { turnrewardcell } from './turnrewardcell';

/**
 * The size is that of img_bg, so the whole slot can be clicked.
 */
export default prefab<turnrewardcell>(
  'prefab/activity/turnrewardcell',
  {
    spineSel: node({ active: false, inner: { rays: spine('spine/ui_backlight/ui_backlight', { animation: 'wait' }) } }),
    eftFrame1: node({ inner: { frame: spine('spine/ui_frame4/ui_frame4', { animation: 'wait', scale: 0.66, angle: 45 }) } }),
    img_bg: pictureButton('ui/fair/slot', { size: [98, 98] }),
    img_item: picture('', { at: [0, 8], size: [74, 74] }),
    text_num: text('num', { at: [0, -28], size: [92, 28], font: 21 }),
    img_mask: picture('ui/fair/slot_won', { size: [98, 98] }),
    img_gou: picture('ui/kit/tick', { size: [56, 56] }),
    imgSelect: picture('ui/fair/slot_light', { size: [160, 160], opacity: 0 }),
  },
  { size: [98, 98] },
);
