/*
 * Lays out one side of a bout: the keeper at the top, then six heroes, each with three bars and
 * their values. Bars and values run hero by hero, the order in which onlinebattlecontent looks
 * them up.
 */
import { prefab } from '../../../engine/layout';
import { bar, numbered, picture, text, well } from '../../../widgets/kit';
import { face, icon } from '../../../widgets/pieces';
import { FIGURES } from './figures';
import type { onlinebattlecontent } from './onlinebattlecontent';

const rowY = (row: number) => 168 + 112 * row;
/**
 * The height of a bar's line: i = 7 is row 2, figure 1, so 168 + 224 + 30 = 422.
 */
const lineY = (i: number) => rowY(Math.floor(i / 3)) + 30 * (i % 3);

export default prefab<onlinebattlecontent>(
  'prefab/onlinebattle/onlinebattlecontent',
  {
    head: face({ box: [110, 4, 100, 100] }),
    img_verdict: picture('ui/arena/arena_017', { box: [196, 48, 56, 56] }),
    text_name: text('name', { box: [10, 108, 300, 34], font: 23 }),
    field: well({ box: [0, 150, 320, 690] }),
    hero: numbered(6, row => icon({ box: [12, rowY(row) + 2, 84, 84] })),
    bar: numbered(18, i => bar(FIGURES[i % 3].bar, { box: [104, lineY(i) + 5, 110, 18] })),
    text_value: numbered(18, i => text('num', { box: [216, lineY(i), 94, 28], align: 'right', font: 20 })),
  },
  { size: [320, 840] },
);
