/*
 * Lays out two sheets side by side, each with a level and what it gives, and below them the
 * experience towards the next level.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { bar, house, numbered, paper, picture, popup, text } from '../../../widgets/kit';
import type { bountyleveltip } from './bountyleveltip';

const SHEET = [296, 370] as const;
/**
 * Sheet 0 starts at 42 and ends at 338, sheet 1 starts at 382; the arrow fills the gap between
 * them. The second one is set off by gold paper and another ink.
 */
const sheet = (i: number) =>
  node({
    box: [42 + 340 * i, 396, ...SHEET],
    inner: {
      ground: paper({ size: SHEET, gold: i > 0 }),
      yard: house('cart', { at: [0, 106], size: [140, 156] }),
      text_level: text('paper', { at: [0, 2], size: [260, 38], font: 29 }),
      gives: text('paperSoft', { at: [0, -46], size: [260, 30], text: 'agencyLevelGives' }),
      text_desc: text('paper', { at: [0, -110], size: [268, 90], wrap: 'fit', font: 24, color: i ? C.gainInk : C.text }),
    },
  });

/**
 * What belongs to the next level lies in node_next and can be hidden as one. text_limit stays
 * outside it, as it takes the place of the progress bar.
 */
export default prefab<bountyleveltip>('prefab/bounty/bountyleveltip', {
  ...popup({ box: [20, 336, 680, 590], titleName: 'text_title' }),
  sheet: numbered(2, sheet),
  node_next: node({ box: [20, 336, 680, 590] }),
  arrow: picture('ui/kit/next', { in: 'node_next', box: [336, 556, 48, 48] }),
  head_exp: text('body', { in: 'node_next', box: [56, 790, 240, 36], align: 'left', text: 'agencyExp' }),
  text_need: text('soft', { in: 'node_next', box: [304, 790, 360, 36], align: 'right' }),
  progress: bar('exp', { in: 'node_next', box: [56, 836, 608, 36] }),
  text_exp: text('num', { in: 'node_next', box: [260, 838, 200, 32] }),
  text_limit: text('head', { box: [80, 810, 560, 56], text: 'highestAgencyLevel' }),
});
