/*
 * Lays out the holiday's shop; the title and banner are empty here because the pop-up fills them
 * from the event.
 */
import { prefab } from '../../engine/layout';
import { button, frame, picture, popup, purse } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { guoqingchangetips } from './guoqingchangetips';

/**
 * Shared by picture and frame, so that the frame fits exactly.
 */
const BANNER = [34, 250, 652, 196] as const;

/**
 * Three cards of 206 and two gaps of 8 take 634 of the list's 636.
 */
export default prefab<guoqingchangetips>('prefab/activity/guoqingchangetips', {
  ...popup({ box: [14, 196, 692, 886], title: '' }),
  img_banner: picture('', { box: BANNER }),
  rim: frame({ box: BANNER }),
  btn_buy: button('primary', { box: [60, 366, 220, 64], text: 'buy', icon: 'ui/sign/ticket' }),
  text_points: purse({ box: [150, 464, 190, 44], plus: false }),
  text_diamond: purse({ box: [390, 464, 190, 44], plus: false }),
  lv_goods: list('prefab/activity/guoqingchangecell', { box: [42, 524, 636, 540], columns: 3, gap: 8 }),
});
