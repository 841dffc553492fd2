/*
 * Lays out the coin pop-up, with two step buttons on either side of the count.
 */
import { prefab } from '../../engine/layout';
import { field, numbered, step, text } from '../../widgets/kit';
import { buyParts } from './buyparts';
import type { buyshoptip4 } from './buyshoptip4';

/**
 * Kept in the order of STEPS in buyshoptip4.ts, which pairs buttons by index.
 */
const STEPS = ['-100', '-10', '+10', '+100'] as const;
const LEFTS = [140, 220, 432, 512];

export default prefab<buyshoptip4>('prefab/shop/buyshoptip4', {
  ...buyParts,
  btn_step: numbered(4, i => step({ box: [LEFTS[i], 590, 68, 68], text: STEPS[i] })),
  field: field({ box: [298, 594, 124, 60] }),
  text_count: text('num', { box: [306, 604, 108, 40], font: 30 }),
});
