/*
 * Lays out one place of the team in the opponent's profile. Its size of 200 by 320 is also the
 * grid step in opponentinfo.prefab.ts, so both must change together.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { mark, touchArea } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { opponentherocell } from './opponentherocell';

/**
 * The common height of stand, Chi and figure, which keeps them aligned. The weapon is counted from
 * it too: -40 + 150 = 110.
 */
const FEET = -40;

export default prefab<opponentherocell>(
  'prefab/tips/opponentherocell',
  {
    node_stand: node({
      at: [0, FEET],
      inner: { glow: mark('glow', { at: [0, 80], opacity: 70 }), shadow: mark('shadow', { at: [0, 0], size: [140, 34] }) },
    }),
    node_holy: node({ at: [0, FEET] }),
    node_spine: node({ at: [0, FEET] }),
    node_weapon: node({ at: [80, FEET + 150] }),
    btn_hero: touchArea({ box: [20, 10, 160, 200] }),
    icon: icon({ box: [55, 220, 90, 90] }),
  },
  { size: [200, 320] },
);
