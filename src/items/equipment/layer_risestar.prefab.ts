/*
 * Lays out the star page from top to bottom: a row with the caption, the star marks and the
 * mastery button, a paper with the scrolling list of stars on it, and the shared foot. The marks
 * and the dash of text_none begin at the same left edge, since the page shows the dash only at
 * star level 0, when no mark is lit.
 */
import { prefab } from '../../engine/layout';
import { button, paper, text } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { layer_risestar } from './layer_risestar';
import { growthFoot, starMarks } from './pieces';

export default prefab<layer_risestar>(
  'prefab/equip/layer_risestar',
  {
    caption: text('body', { box: [44, 816, 180, 44], align: 'left', text: 'starUpActiveStars' }),
    node_stars: starMarks({ box: [226, 816, 170, 44] }, 32),
    text_none: text('soft', { box: [226, 816, 120, 44], align: 'left', text: '—', active: false }),
    btn_master: button('secondary', { box: [436, 812, 250, 52], font: 22 }),
    ground: paper({ box: [34, 872, 652, 184] }),
    lv_star: list('prefab/equip/cell_risestar', { box: [46, 880, 628, 168] }),
    ...growthFoot({ caption: 'materials', button: 'starUpGear', max: 'gearAllStarsReached' }),
  },
  { seam: 550 },
);
