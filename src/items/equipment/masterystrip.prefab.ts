/*
 * Lays out the mastery strip: a crown, the name above its effects, and a button at the right end.
 * Boxes are measured within the strip's own 652 by 92, so a page can set it at whatever height it
 * needs.
 */
import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { button, sign, text, well } from '../../widgets/kit';
import type { masterystrip } from './masterystrip';

export default prefab<masterystrip>(
  'prefab/equip/masterystrip',
  {
    ground: well({ box: [0, 0, 652, 92] }),
    laurel: sign('laurel_crown', { box: [14, 20, 52, 52] }),
    text_name: text('body', { box: [80, 8, 420, 32], align: 'left', color: C.goldHi }),
    text_effects: text('soft', { box: [80, 38, 436, 50], align: 'left', wrap: 'fit', font: 20, lineHeight: 24 }),
    btn_more: button('secondary', { box: [528, 16, 110, 60], text: 'viewMore' }),
  },
  { size: [652, 92] },
);
