/*
 * Lays out what a hero gains from his Arts: two columns of attributes on one sheet, and below it a
 * box for the set. The parts of that box lie in node_suit, so hiding the node hides them together.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { numbered, paper, picture, text } from '../../widgets/kit';
import { attrLines } from '../pieces/parts';
import type { layer_artifactbase } from './layer_artifactbase';

/**
 * Gives 188 and 442. A column is 234 wide, so the first ends at 422 and 20 stay free before the
 * second.
 */
const column = (i: number) => 188 + 254 * i;

/**
 * Five lines to a column hold one main attribute and four minor ones.
 */
export default prefab<layer_artifactbase>(
  'prefab/artifact/layer_artifactbase',
  {
    sheet: paper({ box: [172, 814, 518, 290], hill: true }),
    text_type: numbered(2, i => text('paperSoft', { box: [column(i), 824, 234, 36], align: 'left' })),
    attrs: numbered(2, i => attrLines({ box: [column(i), 860, 234, 230], count: 5, amount: 88, hold: 'top' })),
    text_none: text('paperSoft', { box: [200, 880, 462, 150], wrap: 'fit', font: 24 }),
    node_suit: node({ box: [172, 1114, 518, 134], inner: { sheet: paper({ size: [518, 134] }) } }),
    img_suit: picture('', { in: 'node_suit', box: [180, 1129, 104, 104] }),
    text_suit: text('paper', { in: 'node_suit', box: [292, 1126, 384, 40], align: 'left' }),
    text_effect: text('paperSoft', { in: 'node_suit', box: [292, 1166, 384, 68], align: 'left', wrap: 'fit' }),
  },
  { seam: 1000 },
);
