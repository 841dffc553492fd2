import { prefab } from '../../engine/layout';
import { paper, picture, text } from '../../widgets/kit';
import { face, icons } from '../../widgets/pieces';
import type { rankrow } from './rankrow';

export default prefab<rankrow>(
  'prefab/activity/rankrow',
  {
    ground: paper({ box: [0, 0, 628, 116] }),
    ground_own: paper({ box: [0, 0, 628, 116], gold: true }),
    img_medal: picture('ui/ranking/ranking_001', { box: [22, 27, 64, 80] }),
    text_rank: text('paper', { box: [8, 36, 92, 44], font: 30 }),
    head: face({ box: [104, 16, 84, 84] }),
    text_name: text('paper', { box: [200, 20, 230, 38], align: 'left' }),
    text_score: text('paperSoft', { box: [200, 62, 230, 34], align: 'left' }),
    lv: icons({ box: [440, 19, 176, 78], isCentred: true }),
  },
  { size: [628, 116] },
);
