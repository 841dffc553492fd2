/*
 * Lays out the news pop-up with tabs on the left and a scrolled text on the right. noticetxt
 * starts at height 0, since noticetips measures it for each notice.
 */
import { prefab } from '../engine/layout';
import { scroll } from '../engine/specs';
import { paper, popup, rich } from '../widgets/kit';
import { list } from '../widgets/pieces';
import type { noticetips } from './noticetips';

export default prefab<noticetips>('prefab/login/noticetips', {
  ...popup({ box: [20, 170, 680, 940], title: 'loginNews' }),
  tabs: list('prefab/login/sidetab', { box: [40, 222, 176, 864], gap: 8 }),
  ground: paper({ box: [226, 222, 452, 866], hill: true }),
  lv_notice: scroll({ box: [246, 240, 412, 830] }),
  noticetxt: rich('paper', { in: 'lv_notice', box: [246, 248, 412, 0], font: 24 }),
});
