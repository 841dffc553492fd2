/*
 * Lays out the pop-up for one letter: heading, body, gifts and the claim button. The scrolling
 * body and the ticker share the same area, as do the button and the seal, so awardcenterinfotip
 * must show just one of each pair.
 */
import { prefab } from '../../engine/layout';
import { mask, node, scroll } from '../../engine/specs';
import { button, divider, paper, popup, rich, stamp, text } from '../../widgets/kit';
import { icons } from '../../widgets/pieces';
import type { awardcenterinfotip } from './awardcenterinfotip';

/**
 * text_ticker is anchored at its left edge, so the x that the ticker code sets is where the words
 * begin.
 */
export default prefab<awardcenterinfotip>('prefab/awardcenter/awardcenterinfotip', {
  ...popup({ box: [40, 260, 640, 720], title: 'letter' }),
  ground: paper({ box: [62, 320, 596, 404], hill: true }),
  text_head: text('paper', { box: [86, 336, 548, 44], font: 28 }),
  line: divider({ box: [110, 382, 500, 14] }),
  sv_body: scroll({ box: [86, 404, 548, 300] }),
  text_body: rich('paper', { in: 'sv_body', box: [86, 404, 548, 300] }),
  node_ticker: mask({ box: [86, 500, 548, 60] }),
  text_ticker: text('paper', { in: 'node_ticker', at: [0, 0], anchor: [0, 0.5] }),
  lv_gifts: icons({ box: [74, 740, 572, 98], isCentred: true }),
  btn_take: button('primary', { box: [230, 864, 260, 84], text: 'claim' }),
  node_taken: node({ box: [290, 864, 140, 84], inner: { seal: stamp({ size: [140, 70], text: 'claimed' }) } }),
});
