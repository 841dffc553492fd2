/*
 * Lays out the row of a past fight: the opponent on the left, then the verdict and the points. The
 * picture and the texts are only a start, as onlinebattlerecordcell sets them for each report.
 */
import { prefab } from '../../../engine/layout';
import { picture, text } from '../../../widgets/kit';
import { RIVAL_ROW, rivalParts } from '../../../widgets/ranks/parts';
import { POINTS_ICON } from '../parts';
import type { onlinebattlerecordcell } from './onlinebattlerecordcell';

export default prefab<onlinebattlerecordcell>(
  'prefab/onlinebattle/onlinebattlerecordcell',
  {
    ...rivalParts(290, false),
    text_line: text('paper', { box: [118, 43, 290, 30], align: 'left' }),
    img_verdict: picture('ui/arena/arena_017', { box: [412, 26, 64, 64] }),
    img_score: picture(POINTS_ICON, { box: [496, 36, 44, 44] }),
    text_score: text('paper', { box: [544, 38, 72, 40], align: 'left', font: 28 }),
  },
  { size: RIVAL_ROW },
);
