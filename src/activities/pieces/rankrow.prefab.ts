/*
 * Lays out one row of a ranking: place, face, name above score, and the reward at the right.
 */
import { prefab } from '../../engine/layout';
import { paper, text } from '../../widgets/kit';
import { face, icons } from '../../widgets/pieces';
import { rankPlace } from '../../widgets/ranks/parts';
import type { rankrow } from './rankrow';

/**
 * The words for no reward overlap the goods and start hidden. OWN_ROW in rankboard.ts counts on
 * the height: 116 plus a gap of 8 is 124.
 */
export default prefab<rankrow>(
  'prefab/activity/rankrow',
  {
    ground: paper({ box: [0, 0, 628, 116] }),
    ground_own: paper({ box: [0, 0, 628, 116], gold: true }),
    place: rankPlace({ box: [6, 14, 96, 88] }),
    head: face({ box: [104, 16, 84, 84] }),
    text_name: text('paper', { box: [200, 20, 230, 38], align: 'left' }),
    text_score: text('paperSoft', { box: [200, 62, 230, 34], align: 'left' }),
    lv: icons({ box: [440, 19, 176, 78], isCentred: true }),
    text_none: text('paperSoft', { box: [440, 36, 176, 44], text: 'noRewardYet', active: false }),
  },
  { size: [628, 116] },
);
