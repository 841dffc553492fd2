/*
 * Lays out a bond's cell in two halves of 306 by 160, one pressed as a whole and one for the drawn
 * partners. Boxes count from the cell's corner even inside a holder, so what stands in node_right
 * starts from 338, not 0. The arrow lies in the 32 wide gap but belongs to node_right, and so
 * hides with it.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { band, numbered, paper, picture, text, touchArea } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import type { cell_jiban2 } from './cell_jiban2';

const LEFT = [0, 0, 306, 160] as const;
/**
 * 338 + 306 gives the cell's width of 644.
 */
const RIGHT = [338, 0, 306, 160] as const;
/**
 * Faces are 71 apart: at the left they start at 13, 84, 155 and 226, and the last ends at 292 of
 * 306.
 */
const face = (holder: string, x: number) => (i: number) => icon({ in: holder, box: [x + 13 + 71 * i, 76, 66, 66] });

export default prefab<cell_jiban2>(
  'prefab/team/cell_jiban2',
  {
    btn_left: touchArea({ box: LEFT }),
    ground: paper({ in: 'btn_left', box: LEFT }),
    img_band: band({ in: 'btn_left', box: [4, 2, 298, 12] }),
    tick_box: picture('ui/kit/tick_box', { in: 'btn_left', box: [14, 26, 36, 36] }),
    img_tick: picture('ui/kit/tick', { in: 'btn_left', box: [14, 26, 36, 36] }),
    text_name: text('paper', { in: 'btn_left', box: [60, 24, 232, 40], align: 'left' }),
    icon: numbered(4, face('btn_left', 0)),
    node_right: node({ box: RIGHT }),
    arrow: picture('ui/common/common_1012', { in: 'node_right', box: [308, 66, 28, 28], angle: 90 }),
    drawnGround: paper({ in: 'node_right', box: RIGHT }),
    img_drawnBand: band({ in: 'node_right', box: [342, 2, 298, 12] }),
    text_state: text('paper', { in: 'node_right', box: [354, 24, 276, 40], align: 'left' }),
    drawn: numbered(4, face('node_right', RIGHT[0])),
  },
  { size: [644, 160] },
);
