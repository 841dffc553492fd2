/*
 * Lays out the card that gifttile fills, with the plus, the tick and the good's icon overlapping
 * in the middle; show() decides which are seen.
 */
import { prefab } from '../../engine/layout';
import { paper, picture, text, touchArea } from '../../widgets/kit';
import { icon, redPoint } from '../../widgets/pieces';
import type { gifttile } from './gifttile';

/**
 * Ground, gold ground and touch area all cover the whole tile, so a tap counts anywhere on it.
 */
const WHOLE = [0, 0, 153, 164] as const;

export default prefab<gifttile>(
  'prefab/activity/gifttile',
  {
    ground: paper({ box: WHOLE }),
    img_gold: paper({ box: WHOLE, gold: true }),
    btn_tile: touchArea({ box: WHOLE }),
    text_words: text('paper', { box: [8, 6, 137, 44], font: 23 }),
    item: icon({ box: [26, 50, 100, 100] }),
    img_add: picture('ui/sign/health_normal_wood', { box: [50, 72, 52, 52] }),
    img_tick: picture('ui/kit/tick', { box: [44, 62, 64, 64] }),
    redPoint: redPoint({ in: 'btn_tile', box: [140, 14, 0, 0] }),
  },
  { size: [153, 164] },
);
