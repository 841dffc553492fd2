/*
 * Lays out a tall hero card of 150 by 216, whose whole face is the button. Portrait, camp, level
 * and name lie over it, and a padlock in the middle starts hidden.
 */
import { prefab } from '../../engine/layout';
import { picture, pictureButton, sign, text } from '../../widgets/kit';
import type { bustcard } from './bustcard';

export default prefab<bustcard>(
  'prefab/genius/bustcard',
  {
    card: pictureButton('', { size: [150, 216] }),
    img_bust: picture('', { at: [0, 3], size: [137, 197] }),
    img_camp: picture('', { at: [-54, 88], size: [34, 34] }),
    label_lv: text('tiny', { at: [24, 90], size: [86, 28], align: 'right', font: 20 }),
    label_name: text('name', { at: [0, -82], size: [136, 32], font: 24 }),
    img_lock: sign('padlock', { at: [0, 0], size: [56, 56], active: false }),
  },
  { size: [150, 216] },
);
