/*
 * Lays out the convert page: the picture and amount of the currency at the top right, above a list
 * of packrow cells.
 */
import { prefab } from '../../engine/layout';
import { picture, plate, text } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { convert } from './exchangepages';

export default prefab<convert>('prefab/activity/convert', {
  purse: plate({ box: [490, 456, 176, 44] }),
  img_cost: picture('', { box: [472, 450, 56, 56] }),
  text_cost: text('num', { box: [530, 460, 120, 36], align: 'right' }),
  lv_cell: list('prefab/activity/packrow', { box: [42, 512, 636, 722], gap: 4 }),
});
