/*
 * Lays out one 560 by 48 row that reads left to right: picture, name, value, arrow, next value.
 * These hang on node_pre, so the component slides them together by changing one x, while img_bg
 * stays where it is and starts switched off.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { picture, text, well } from '../kit';
import type { c_eftchangecell } from './c_eftchangecell';

/**
 * With this anchor a text's position is its left end, so columns stay aligned however long the
 * words are.
 */
const left = [0, 0.5] as const;

/**
 * The -258 of node_pre is also the x that setMax(false) goes back to, so change both together.
 */
export default prefab<c_eftchangecell>(
  'prefab/common/c_eftchangecell',
  {
    img_bg: well({ box: [0, 0, 560, 48], active: false }),
    node_pre: node({ at: [-258, 0] }),
    img_type: picture('ui/team/team_008', { in: 'node_pre', at: [16, 0], size: [32, 32] }),
    text_type: text('body', { in: 'node_pre', at: [42, 0], size: [216, 36], align: 'left', anchor: left }),
    text_cur: text('body', { in: 'node_pre', at: [264, 0], size: [110, 36], align: 'left', anchor: left }),
    img_arrow: picture('ui/common/common_1012', { in: 'node_pre', at: [392, 0], size: [30, 30], angle: 90 }),
    text_next: text('gain', { in: 'node_pre', at: [422, 0], size: [110, 36], align: 'left', anchor: left, font: 24 }),
  },
  { size: [560, 48] },
);
