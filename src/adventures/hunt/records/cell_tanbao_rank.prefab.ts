/*
 * Lays out one row of the rankings on top of the shared rival row.
 */
import { prefab } from '../../../engine/layout';
import { cost, picture, text } from '../../../widgets/kit';
import { RIVAL_ROW, rivalParts } from '../../../widgets/ranks/parts';
import type { cell_tanbao_rank } from './cell_tanbao_rank';

/**
 * The large guild picture and the small symbol both have places here, but setData shows at most
 * one of them.
 */
export default prefab<cell_tanbao_rank>(
  'prefab/tanbao/cell_tanbao_rank',
  {
    ...rivalParts(270),
    img_guild: picture('', { box: [106, 16, 84, 84] }),
    img_symbol: picture('', { box: [160, 70, 38, 38] }),
    text_score: cost({ box: [480, 24, 140, 36], onPaper: true }),
    text_server: text('paperSoft', { box: [436, 74, 180, 30], font: 20, align: 'right' }),
  },
  { size: RIVAL_ROW },
);
