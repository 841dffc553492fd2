/*
 * Lays out the advert button on 190 by 170, with the description and the time saved below the
 * icon.
 */
import { prefab } from '../engine/layout';
import { node } from '../engine/specs';
import { clock, picture, text } from '../widgets/kit';
import type { upgradeadvert } from './upgradeadvert';

/**
 * node_wait has no size and stands at 95, half the width, so the clock's offset counts from the
 * middle.
 */
export default prefab<upgradeadvert>(
  'prefab/petbox/upgradeadvert',
  {
    icon: picture('ui/kit/extra', { box: [61, 22, 68, 68] }),
    text_left: text('num', { box: [104, 10, 70, 30], font: 20 }),
    text_desc: text('tiny', { box: [0, 94, 190, 28], font: 20 }),
    text_saves: text('gain', { box: [0, 120, 190, 30], font: 20 }),
    node_wait: node({ box: [95, 14, 0, 0] }),
    text_wait: clock({ in: 'node_wait', at: [14, 0], size: [110, 28], font: 20 }),
  },
  { size: [190, 170], components: { Button: {}, upgradeadvert: {} } },
);
