/*
 * Lays out one row of the task lists: picture, text and progress on the left, rewards in the
 * middle, and the action on the right. The two buttons and the stamp share one place, which works
 * because dailycell shows one of them according to the state. The red point hangs in btn_take and
 * so is seen only together with it.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { bar, button, paper, picture, stamp, text } from '../../widgets/kit';
import { icons, redPoint } from '../../widgets/pieces';
import type { dailycell } from './dailycell';

export default prefab<dailycell>(
  'prefab/task/dailycell',
  {
    ground: paper({ box: [0, 0, 644, 164] }),
    img_icon: picture('', { box: [14, 30, 104, 104] }),
    text_desc: text('paper', { box: [132, 12, 350, 36], align: 'left' }),
    bar_progress: bar('exp', { box: [132, 54, 190, 20], onPaper: true }),
    text_progress: text('paperSoft', { box: [332, 48, 156, 32], align: 'left', font: 21 }),
    text_reward: text('paperSoft', { box: [132, 99, 86, 32], align: 'left', text: 'taskRewardLabel', font: 21 }),
    lv_reward: icons({ box: [222, 80, 264, 70] }),
    btn_go: button('secondary', { box: [494, 51, 134, 62], text: 'go', font: 26 }),
    btn_take: button('primary', { box: [494, 51, 134, 62], text: 'claimDailyTask', font: 26 }),
    redPoint: redPoint({ in: 'btn_take', at: [62, 26], active: true }),
    node_taken: node({ box: [492, 45, 136, 74], inner: { seal: stamp({ size: [126, 66], text: 'dailyTaskClaimed' }) } }),
  },
  { size: [644, 164] },
);
