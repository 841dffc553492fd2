/*
 * Lays out the breakthrough page: the keepsake now and next, with a headed text where the other
 * steps have attribute rows.
 */
import { prefab } from '../../../engine/layout';
import { C } from '../../../rules/colours';
import { text, well } from '../../../widgets/kit';
import { priceBar } from '../../pieces/steps';
import { NEXT, NOW, seam } from '../parts';
import type { layer_specialequipsurmount } from './layer_specialequipsurmount';

/**
 * text_attr is 124 high, so at a line height of 50 it holds both lines that breakthroughText can
 * return.
 */
export default prefab<layer_specialequipsurmount>(
  'prefab/specialequip/layer_specialequipsurmount',
  {
    specialequip_icon_1: NOW,
    specialequip_icon_2: NEXT,
    well: well({ box: [34, 866, 652, 176], hold: 'top' }),
    head: text('soft', { box: [58, 874, 400, 30], align: 'left', text: 'keepsakeBreakthroughEffects', color: C.gold }),
    text_attr: text('gain', { box: [80, 906, 560, 124], wrap: 'fit', font: 28, lineHeight: 50, hold: 'top' }),
    price: priceBar(),
  },
  { seam },
);
