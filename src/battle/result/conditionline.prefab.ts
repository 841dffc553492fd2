/*
 * Lays out one line, 500 by 40: the mark at the left, the text starting just beside it.
 */
import { prefab } from '../../engine/layout';
import { picture, text } from '../../widgets/kit';
import type { conditionline } from './conditionline';

export default prefab<conditionline>(
  'prefab/battle/conditionline',
  { img_mark: picture('', { at: [-230, 0], size: [34, 34] }), text_line: text('body', { at: [20, 0], size: [440, 34], align: 'left' }) },
  { size: [500, 40] },
);
