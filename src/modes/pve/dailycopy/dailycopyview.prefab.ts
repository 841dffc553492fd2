/*
 * Stacks the drill cells in one centred list below the title bar. The list is 692 wide, exactly
 * the width of a cell.
 */
import { prefab } from '../../../engine/layout';
import { cardGround, scene } from '../../../widgets/kit';
import { list, titleBar } from '../../../widgets/pieces';
import type { dailycopyview } from './dailycopyview';

export default prefab<dailycopyview>('prefab/dailycopy/dailycopyview', {
  img_bg: scene('dawn'),
  ground: cardGround(),
  lv_content: list('prefab/dailycopy/dailycopycell', { box: [14, 100, 692, 1172], gap: 10, isCentred: true }),
  node_top: titleBar(),
});
