/*
 * Lays out the advert button on 170 by 136, with the count of uses and the countdown sharing the
 * top.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { clock, picture, text } from '../../widgets/kit';
import type { upgradeadvert } from './upgradeadvert';

/**
 * Button sits on the root, where upgradeadvert looks for it; hiding node_wait takes text_wait with
 * it.
 */
export default prefab<upgradeadvert>(
  'prefab/petbox/upgradeadvert',
  {
    icon: picture('ui/kit/extra', { box: [51, 12, 68, 68] }),
    text_left: text('num', { box: [98, 2, 70, 30], font: 20 }),
    text_desc: text('tiny', { box: [0, 80, 170, 28], font: 20 }),
    text_saves: text('gain', { box: [0, 104, 170, 30], font: 20 }),
    node_wait: node({ box: [85, 10, 0, 0] }),
    text_wait: clock({ in: 'node_wait', at: [14, 0], size: [110, 28], font: 20 }),
  },
  { size: [170, 136], components: { Button: {}, upgradeadvert: {} } },
);
