/*
 * Lays out one stage's tile: the keeper's icon, three stars below it, the stage number, and a
 * badge over the top right corner.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { numbered, picture, plate, text } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import type { trialroadicon } from './trialroadicon';

/**
 * The stars start at 17, 46 and 75 and end at 103, which leaves 17 free on both sides of the 120.
 */
export default prefab<trialroadicon>(
  'prefab/trialroad/trialroadicon',
  {
    node_icon: icon({ box: [14, 12, 92, 92] }),
    img_star: numbered(3, i => picture('', { box: [17 + 29 * i, 104, 28, 28] })),
    text_title: text('tiny', { box: [10, 132, 100, 26] }),
    node_new: node({ box: [56, 2, 62, 28], inner: { ground: plate({ size: [62, 28] }), words: text('gain', { size: [54, 26], text: 'newBadge', font: 20 }) } }),
  },
  { size: [120, 160] },
);
