/*
 * Lays out a duel as two mirrored columns. One function builds both sides: its sign, -1 or 1,
 * picks the left or right edge and turns the names towards the middle. The panel's code finds the
 * children by the names pet_1 to pet_3, text_petName and ui_select_2, so a name changed here must
 * change there too. The frame starts on the first fighter, at 620 - 62 = 558.
 */
import type { AnySpec } from '../../engine/layout';
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { mark, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { duelpanel } from './duelpanel';

/** A side's fighters below each other at the edge of the screen, with their names towards the middle. */
const side = (s: 1 | -1): AnySpec =>
  node({
    inner: {
      ...Object.fromEntries(
        [1, 2, 3].map(i => [
          `pet_${i}`,
          node({
            at: [s * 316, 620 - i * 62],
            inner: {
              icon: icon({ size: [60, 60] }),
              text_petName: text('tiny', { at: [s * -132, 0], size: [188, 30], align: s < 0 ? 'left' : 'right' }),
            },
          }),
        ]),
      ),
      ui_select_2: mark('chosen', { at: [s * 316, 558], size: [70, 70] }),
    },
  });

export default prefab<duelpanel>(
  'prefab/battle/duelpanel',
  {
    node_mine: side(-1),
    node_enemy: side(1),
    text_mine_name: text('name', { at: [-226, 610], size: [240, 32], align: 'left' }),
    text_enemy_name: text('name', { at: [226, 610], size: [240, 32], align: 'right' }),
  },
  { hold: 'top' },
);
