/*
 * Lays out the result screen of a run as two groups, one for a win and one for a loss, over a
 * shared plate with the count of the fallen. The loss group starts inactive, and gameover.start
 * then leaves just one group active.
 */
import { prefab } from '../../../engine/layout';
import { node, spine } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { inkPlate, mark, text, type Words } from '../../../widgets/kit';
import { tapToContinue } from '../../../widgets/pieces';
import type { gameover } from './gameover';

const hero = (animation: string, loop: boolean) => spine('spine/role_001/role_001', { at: [0, -110], scale: 1.3, animation, loop });
const title = (words: Words, color: string) => text('title', { box: [145, 270, 430, 120], text: words, font: 84, color });

/**
 * In both groups the ink comes before the hero, since gameover.start takes one Skeleton from the
 * group and plays the ink's animations on it.
 */
export default prefab<gameover>('prefab/minigame/gather/tips/gameover', {
  node_win: node({
    inner: {
      rays: mark('rays', { at: [0, 120], size: [1100, 1100] }),
      ink: spine('spine/ui_victory_2/ui_victory_2', { at: [0, 310] }),
      words: title('nightRunWon', C.goldHi),
      hero: hero('wait', true),
    },
  }),
  node_fail: node({
    active: false,
    inner: { ink: spine('spine/ui_fail_2/ui_fail_2', { at: [0, 310] }), words: title('nightRunLost', C.pale), hero: hero('die', false) },
  }),
  ground: inkPlate({ box: [40, 800, 640, 90] }),
  text_count: text('power', { box: [90, 818, 540, 54], font: 34 }),
  tap: tapToContinue(973),
});
