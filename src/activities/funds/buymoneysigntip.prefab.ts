/*
 * Lays out two sheets of equal size, one for everything the fund pays and one for what it pays at
 * once. The title stays empty for the class to fill.
 */
import { prefab } from '../../engine/layout';
import { button, paper, popup, text } from '../../widgets/kit';
import { rewards } from '../../widgets/pieces';
import type { buymoneysigntip } from './buymoneysigntip';

/**
 * A centred row of rewards, 70 units below the top of its sheet: 416 on 346, 660 on 590.
 */
const line = (y: number) => rewards({ box: [94, y, 532, 146], columns: 4, isCentred: true });

export default prefab<buymoneysigntip>('prefab/activity/buymoneysigntip', {
  ...popup({ box: [30, 290, 660, 680], title: '' }),
  ground_all: paper({ box: [54, 346, 612, 232] }),
  text_all: text('paper', { box: [74, 360, 572, 44], text: 'allYouWillGet', font: 28 }),
  content_1: line(416),
  ground_now: paper({ box: [54, 590, 612, 232], gold: true }),
  text_now: text('paper', { box: [74, 604, 572, 44], text: 'yoursAtOnce', font: 28 }),
  content_2: line(660),
  text_none: text('paperSoft', { box: [74, 700, 572, 44], text: 'nothingYet' }),
  btn_charge: button('primary', { box: [210, 850, 300, 84] }),
});
