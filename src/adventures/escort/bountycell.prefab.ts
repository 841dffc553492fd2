/*
 * Lays out one job card from the shared card parts, with a time, a state flag and two buttons.
 */
import { prefab } from '../../engine/layout';
import { button, picture, text } from '../../widgets/kit';
import type { bountycell } from './bountycell';
import { CARD_HEIGHT, cardParts } from './parts';

const WIDTH = 692;
/**
 * Both buttons share this place: bountycell shows one only for a free job, the other only for one
 * that isn't.
 */
const BUTTON = [530, 50, 146, 58] as const;

export default prefab<bountycell>(
  'prefab/bounty/bountycell',
  {
    ...cardParts(WIDTH),
    text_time: text('paperSoft', { box: [254, 78, 260, 34], align: 'left' }),
    img_state: picture('', { box: [530, 10, 150, 36] }),
    text_state: text('tiny', { in: 'img_state', box: [534, 13, 132, 30] }),
    btn_dispatch: button('secondary', { box: BUTTON }),
    btn_rob: button('hot', { box: BUTTON }),
  },
  { size: [WIDTH, CARD_HEIGHT] },
);
