/*
 * Lays out the cell for the levels past the last difficulty, with the next fight above and the
 * sweep below. What belongs to the fight hangs in node_challenge, so zhenfacopycell2 can swap it
 * as a whole for text_end, which takes the same place. btn_sweep and text_lock overlap, as just
 * one of them is shown. Boxes inside node_challenge are still measured from the cell, not from
 * that node, so moving the node's box alone isn't enough.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { button, paper, text } from '../../../widgets/kit';
import { icons } from '../../../widgets/pieces';
import type { zhenfacopycell2 } from './zhenfacopycell2';

export default prefab<zhenfacopycell2>(
  'prefab/zhenfacopy/zhenfacopycell2',
  {
    ground: paper({ box: [0, 0, 628, 290], gold: true }),
    text_title: text('paper', { box: [26, 12, 340, 42], align: 'left', font: 28, text: 'pastThePeak' }),
    text_level: text('paper', { box: [404, 12, 200, 42], align: 'right', font: 28 }),
    text_desc: text('paperSoft', { box: [26, 52, 580, 50], align: 'left', text: 'peakLordTrainsHarder', font: 20 }),
    node_challenge: node({ box: [0, 106, 628, 80] }),
    caption: text('paperSoft', { in: 'node_challenge', box: [26, 128, 140, 36], align: 'left', text: 'peakLordRewards' }),
    fight_rewards: icons({ in: 'node_challenge', box: [176, 106, 220, 80] }),
    btn_fight: button('hot', { in: 'node_challenge', box: [444, 114, 164, 64], text: 'challenge' }),
    text_end: text('paper', { box: [26, 122, 576, 48], text: 'peakLordAllCleared', font: 28 }),
    sweep_caption: text('paperSoft', { box: [26, 216, 140, 36], align: 'left', text: 'sweep' }),
    sweep_rewards: icons({ box: [176, 194, 220, 80] }),
    btn_sweep: button('secondary', { box: [444, 202, 164, 64], text: 'sweep' }),
    text_lock: text('paperSoft', { box: [404, 202, 208, 64], wrap: 'fit', text: 'winPeakLordLevelFirst' }),
  },
  { size: [628, 290] },
);
