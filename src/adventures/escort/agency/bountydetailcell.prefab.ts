/*
 * Lays out the card of a cart under way, adding name, owner and recall button to the shared card
 * parts.
 */
import { prefab } from '../../../engine/layout';
import { button, text } from '../../../widgets/kit';
import { CARD_HEIGHT, cardParts } from '../parts';
import type { bountydetailcell } from './bountydetailcell';

/**
 * Used for the parts and for the card's size, which have to agree.
 */
const WIDTH = 628;

export default prefab<bountydetailcell>(
  'prefab/bounty/bountydetailcell',
  {
    ...cardParts(WIDTH),
    text_name: text('paper', { box: [154, 10, 250, 36], align: 'left', font: 27 }),
    text_owner: text('paperSoft', { box: [408, 13, 204, 32], align: 'right' }),
    btn_back: button('secondary', { box: [496, 50, 118, 58], text: 'recallEscort' }),
  },
  { size: [WIDTH, CARD_HEIGHT] },
);
