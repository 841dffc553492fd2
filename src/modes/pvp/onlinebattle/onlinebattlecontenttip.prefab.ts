/*
 * Sets the two sides of a bout next to each other, with a legend of sample bars below. The legend
 * takes colours and words from `FIGURES`, as the bars do, so both agree; its count of 3 must match
 * the length of that table.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { bar, numbered, popup, text } from '../../../widgets/kit';
import { FIGURES } from './figures';
import type { onlinebattlecontent } from './onlinebattlecontent';
import type { onlinebattlecontenttip } from './onlinebattlecontenttip';

export default prefab<onlinebattlecontenttip>('prefab/onlinebattle/onlinebattlecontenttip', {
  ...popup({ box: [20, 150, 680, 970], title: 'matchUp' }),
  side: numbered(2, i => use<onlinebattlecontent>('prefab/onlinebattle/onlinebattlecontent', { box: [36 + 328 * i, 206, 320, 840] })),
  sample: numbered(3, i => bar(FIGURES[i].bar, { box: [62 + 206 * i, 1069, 40, 20], value: 1 })),
  legend: numbered(3, i => text('soft', { box: [110 + 206 * i, 1062, 150, 34], align: 'left', text: FIGURES[i].words })),
});
