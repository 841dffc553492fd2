/*
 * Lays out a strip of 440 by 76, horses at the left and Stamina at the right. The horse parts are
 * all inside btn_horse, so the whole left field of 250 is one button; the Stamina part starts at
 * 258, outside it. stablebar writes the two horse texts and tired_num.
 */
import { prefab } from '../../engine/layout';
import { picture, sign, text, touchArea, well } from '../../widgets/kit';
import type { stablebar } from './stablebar';

export default prefab<stablebar>(
  'prefab/bounty/stablebar',
  {
    btn_horse: touchArea({ box: [0, 0, 250, 76] }),
    stall: well({ in: 'btn_horse', box: [0, 0, 250, 76] }),
    horse: sign('horse_head', { in: 'btn_horse', box: [12, 12, 52, 52] }),
    horse_num: text('soft', { in: 'btn_horse', box: [72, 7, 126, 30], align: 'left' }),
    horse_free: text('num', { in: 'btn_horse', box: [72, 36, 126, 32], align: 'left' }),
    more: picture('ui/bounty/more', { in: 'btn_horse', box: [202, 20, 36, 36] }),
    bench: well({ box: [258, 0, 182, 76] }),
    teapot: sign('teapot', { box: [268, 14, 48, 48] }),
    stamina: text('soft', { box: [324, 7, 108, 30], align: 'left', text: 'horseStamina' }),
    tired_num: text('num', { box: [324, 36, 108, 32], align: 'left' }),
  },
  { size: [440, 76] },
);
