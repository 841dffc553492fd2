/*
 * Lays out the large keepsake icon with its name on a plate that reaches past both sides, from -12
 * to 208 of a width of 180.
 */
import { prefab } from '../../engine/layout';
import { inkPlate, text } from '../../widgets/kit';
import type { c_specialequipicon } from './c_specialequipicon';
import { keepsakeParts } from './pieces/parts';

/**
 * The name's box, 52 high, has room for two lines of 24.
 */
export default prefab<c_specialequipicon>(
  'prefab/common/c_specialequipicon',
  {
    ...keepsakeParts(18, -2, 144, 25),
    name_ground: inkPlate({ box: [-12, 146, 220, 56] }),
    text_name: text('name', { box: [0, 148, 180, 52], font: 21, lineHeight: 24, wrap: 'fit' }),
  },
  { size: [180, 200] },
);
