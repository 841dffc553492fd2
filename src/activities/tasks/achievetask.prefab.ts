/*
 * Lays out the page of fame, with the rank, its conditions and its daily pay on a paper above, and
 * the list of achievements in a well below. achievetask fills the parts and switches the lights,
 * points and stamp on and off.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { mark, paper, picture, stamp, text, touchArea, well } from '../../widgets/kit';
import { icon, list, redPoint } from '../../widgets/pieces';
import type { achievetask } from './achievetask';

/**
 * The lines stand 38 apart, at 222, 260 and 298 for rows 0 to 2. Each is 34 high, which leaves a
 * gap of 4.
 */
const condition = (row: number) => text('paper', { box: [210, 222 + 38 * row, 268, 34], align: 'left', font: 22 });

/**
 * The stamp's box spans parts of both pay icons, which achievetask fades when it shows the stamp.
 * The list is 644 wide, the width of a dailycell, so the two sizes have to change together.
 */
export default prefab<achievetask>(
  'prefab/task/achievetask',
  {
    paper: paper({ box: [28, 176, 664, 196], hill: true }),
    btn_level: touchArea({ box: [40, 186, 156, 176] }),
    light_level: mark('glow', { in: 'btn_level', at: [0, 0], size: [210, 200], active: false }),
    img_level: picture('', { in: 'btn_level', at: [0, 0], size: [150, 150] }),
    point_level: redPoint({ in: 'btn_level', at: [60, 64] }),
    text_title: text('paperSoft', { box: [210, 186, 268, 32], align: 'left', text: 'upgrade' }),
    text_cond1: condition(0),
    text_cond2: condition(1),
    text_cond3: condition(2),
    text_day: text('paperSoft', { box: [480, 206, 200, 32], text: 'dailyRewards' }),
    icon1: icon({ box: [490, 246, 84, 84] }),
    icon2: icon({ box: [586, 246, 84, 84] }),
    point_day: redPoint({ box: [664, 236, 0, 0] }),
    node_taken: node({ box: [500, 254, 160, 76], active: false, inner: { seal: stamp({ size: [140, 70], text: 'achievementClaimed' }) } }),
    field: well({ box: [28, 386, 664, 858], hills: true }),
    lv_task: list('prefab/task/dailycell', { box: [38, 394, 644, 842], gap: 6 }),
  },
  { seam: 640 },
);
