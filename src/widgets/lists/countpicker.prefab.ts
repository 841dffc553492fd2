/*
 * Sets out four step buttons around a number. The label reads 1 because that is the component's
 * initial count, and nothing writes the label until value is first set.
 */
import { prefab } from '../../engine/layout';
import { field, step, text } from '../kit';
import type { countpicker } from './countpicker';

export default prefab<countpicker>(
  'prefab/common/countpicker',
  {
    btn_less10: step({ box: [0, 0, 68, 68], text: '-10' }),
    btn_less: step({ box: [80, 0, 68, 68], text: '-1' }),
    ground: field({ box: [158, 4, 124, 60] }),
    text_count: text('num', { box: [166, 14, 108, 40], text: '1', font: 30 }),
    btn_more: step({ box: [292, 0, 68, 68], text: '+1' }),
    btn_more10: step({ box: [372, 0, 68, 68], text: '+10' }),
  },
  { size: [440, 68] },
);
