import type { AnySpec } from '../../engine/layout';
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { mark, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { duelpanel } from './duelpanel';

/** Tiles of 78 beside the round counter, the first ones nearest to it. */
const side = (s: number): AnySpec =>
  node({
    inner: Object.fromEntries([
      ...[1, 2, 3].map(i => [
        `pet_${i}`,
        node({
          at: [s * (62 + i * 84), 574],
          inner: { icon: icon({ size: [78, 78] }), text_petName: text('tiny', { at: [0, -66], size: [84, 48], wrap: 'fit', lineHeight: 22 }) },
        }),
      ]),
      ['ui_select_2', mark('chosen', { at: [s * 146, 574], size: [90, 90] })],
    ]),
  });

export default prefab<duelpanel>(
  'prefab/battle/duelpanel',
  {
    node_mine: side(-1),
    node_enemy: side(1),
    text_mine_name: text('name', { at: [-230, 464], size: [240, 32] }),
    text_enemy_name: text('name', { at: [230, 464], size: [240, 32] }),
  },
  { hold: 'top' },
);
