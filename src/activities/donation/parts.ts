// What the layouts of the two donations share.
import type { AnySpec } from '../../engine/layout';
import { comp, node } from '../../engine/specs';
import { bar, frame, inkPlate, panel, text, type Words } from '../../widgets/kit';
import { entry } from '../fair/parts';
import type { countdown } from '../pieces/countdown';
import { eventClock } from '../pieces/parts';

/**
 * Left, top, width and height of the picture window. Both pages put their background in it and
 * donationParts draws the rim round it, so they move together. It ends at y 850, 10 above the
 * lower seam.
 */
export const WINDOW = [20, 230, 680, 620] as const;
/** The same seam as the group view's. */
export const SEAM = { seam: [220, 860] } as const;
/**
 * The round's bar with its text and the node for the pause between rounds share this box. They can
 * take the same place because donationpage shows node_refresh or node_unrefresh, not both. The
 * strip ends at y 824, still inside the window.
 */
const BAR = [110, 790, 500, 34] as const;

/** The parts of a donation page: `view` in its window, and the panel for its cells. */
export const donationParts = <T extends Record<string, AnySpec>>(view: T, o: { desc: Words; tip: Words; bar: 'foe' | 'gold' }) => ({
  ...view,
  rim: frame({ box: WINDOW }),
  img_time: inkPlate({ box: [26, 244, 440, 42] }),
  time: eventClock({ box: [74, 248, 350, 34] }),
  text_desc: text('tiny', { box: [44, 294, 520, 60], align: 'left', wrap: 'fit', font: 22, text: o.desc }),
  node_refresh: node({ box: BAR }),
  bar_total: bar(o.bar, { in: 'node_refresh', box: BAR }),
  text_total: text('num', { in: 'node_refresh', box: BAR }),
  node_unrefresh: node({ box: BAR }),
  img_rest: inkPlate({ in: 'node_unrefresh', box: [50, 782, 620, 50] }),
  text_unrefresh: comp<countdown>('countdown', {}, text('num', { in: 'node_unrefresh', box: [80, 790, 560, 34] })),
  panel: panel({ box: [20, 866, 680, 394] }),
  text_score: text('name', { box: [48, 888, 480, 38], align: 'left', font: 28 }),
  text_tip_2: text('soft', { box: [48, 930, 500, 32], align: 'left', text: o.tip }),
  btn_score: entry(584, 874, 'locked_chest_wood', 'contributionRewards'),
  node_target: node({ box: [360, 580, 0, 0] }),
});
