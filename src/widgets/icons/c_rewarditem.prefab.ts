/*
 * Lays out a reward tile of 140 by 196 with icon, name and tick box, and a hidden gold version of
 * its ground that is switched on when the reward is chosen.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { paper, picture, text } from '../kit';
import { icon } from '../pieces';
import type { c_rewarditem } from './c_rewarditem';

/**
 * A box counts from the top left corner downwards, at from the centre upwards. The tick box at
 * [56, 156, 28, 28] has its centre at (70, 170), 72 below the middle, which is [0, -72] inside
 * img_sel: move both together.
 */
export default prefab<c_rewarditem>(
  'prefab/common/c_rewarditem',
  {
    ground: paper({ box: [0, 0, 140, 196] }),
    tick_box: picture('ui/kit/tick_box', { box: [56, 156, 28, 28] }),
    img_sel: node({
      box: [0, 0, 140, 196],
      active: false,
      inner: {
        light: paper({ size: [140, 196], gold: true }),
        tick_box: picture('ui/kit/tick_box', { at: [0, -72], size: [28, 28] }),
        tick: picture('ui/kit/tick', { at: [4, -68], size: [36, 33] }),
      },
    }),
    node_icon: icon({ box: [24, 14, 92, 92] }),
    text_name: text('paper', { box: [8, 108, 124, 44], font: 20, lineHeight: 21, wrap: 'fit' }),
  },
  { size: [140, 196], components: { Button: {}, c_rewarditem: {} } },
);
