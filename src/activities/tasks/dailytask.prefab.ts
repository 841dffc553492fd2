import { prefab } from '../../engine/layout';
import { bar, mark, picture, text, touchArea, well } from '../../widgets/kit';
import { list, redPoint } from '../../widgets/pieces';
import type { dailytask } from './dailytask';

/** Ends of the bar; each chest stands where its points are reached. */
const [LEFT, WIDTH] = [60, 580];
const chest = (quarter: number) => ({
  ...touchArea({ box: [LEFT + (WIDTH * quarter) / 4 - 48, 216, 96, 106] }),
  inner: {
    light: mark('glow', { at: [0, 14], size: [130, 110], active: false }),
    chest: picture('ui/sign/locked_chest_wood', { at: [0, 16], size: [66, 66] }),
    text: text('num', { at: [0, -38], size: [80, 28], font: 21 }),
    redPoint: redPoint({ at: [28, 38] }),
  },
});

export default prefab<dailytask>(
  'prefab/task/dailytask',
  {
    text_score: text('name', { box: [46, 182, 380, 36], align: 'left' }),
    text_hint: text('soft', { box: [300, 184, 374, 32], align: 'right', font: 18, text: 108025 }),
    bar_score: bar('gold', { box: [LEFT, 266, WIDTH, 24] }),
    btn_box1: chest(1),
    btn_box2: chest(2),
    btn_box3: chest(3),
    btn_box4: chest(4),
    field: well({ box: [28, 334, 664, 910] }),
    lv_task: list('prefab/task/dailycell', { box: [38, 342, 644, 894], gap: 6 }),
  },
  { seam: 640 },
);
