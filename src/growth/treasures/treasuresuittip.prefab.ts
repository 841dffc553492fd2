/*
 * Lays out the pop-up about one set: its four members on a field, the present stars, three tier
 * lines and the description. The first parts, with the title and the frame, come from popup.
 */
import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import { numbered, popup, text, type Words, well } from '../../widgets/kit';
import { starRow } from '../pieces/parts';
import type { treasurecell } from './treasurecell';
import type { treasuresuittip } from './treasuresuittip';
import type { treasuretier } from './treasuretier';

/**
 * Both headings share their left edge and size, and differ only in height and words.
 */
const head = (y: number, words: Words) => text('head', { box: [54, y, 280, 44], align: 'left', text: words, font: 30 });

/**
 * Tier lines are 60 high and 68 apart, so they start at 612, 680 and 748 and end at 808, just
 * above the second heading at 828.
 */
export default prefab<treasuresuittip>('prefab/treasure/treasuresuittip', {
  ...popup({ box: [24, 300, 672, 680], title: '', curls: 'top' }),
  field: well({ box: [50, 356, 620, 186] }),
  member: numbered(4, () => use<treasurecell>('prefab/treasure/treasurecell', { box: [0, 362, 128, 170] })),
  head_tiers: head(560, 'treasureSetBonus'),
  now: text('soft', { box: [340, 564, 160, 36], align: 'right', text: 'treasureSetStarsNow' }),
  stars: starRow({ box: [510, 567, 154, 30] }, 30, true),
  tier: numbered(3, i => use<treasuretier>('prefab/treasure/treasuretier', { box: [50, 612 + 68 * i, 620, 60] })),
  head_about: head(828, 'aboutTreasureSet'),
  text_desc: text('body', { box: [54, 874, 612, 72], align: 'left', wrap: 'fit' }),
});
