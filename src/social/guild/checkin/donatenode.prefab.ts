/*
 * Lays out one card of the check-in, 212 by 440. The cost and the stamp lie over each other at the
 * bottom, and donatenode shows one of them. The Button sits on the card itself, so the whole card
 * can be pressed.
 */
import { prefab } from '../../../engine/layout';
import { cost, frame, mark, paper, picture, stamp, text } from '../../../widgets/kit';
import type { donatenode } from './donatenode';

/**
 * The three lines of gains stand at 236, 270 and 304, each 32 high with 2 between them.
 */
const gain = (i: number) => text('paperSoft', { box: [14, 236 + 34 * i, 184, 32], font: 21 });

export default prefab<donatenode>(
  'prefab/guild/donatenode',
  {
    ground: paper({ box: [0, 0, 212, 440] }),
    ground_chosen: paper({ box: [0, 0, 212, 440], gold: true }),
    img_light: picture('', { box: [10, 10, 192, 170] }),
    frame: frame({ box: [10, 10, 192, 170] }),
    text_name: text('paper', { box: [14, 188, 184, 42], font: 29 }),
    text_progress: gain(0),
    text_exp: gain(1),
    text_honor: gain(2),
    text_cost: cost({ box: [44, 368, 150, 44], onPaper: true }),
    img_done: stamp({ box: [24, 356, 164, 66], text: 'guildCheckedIn' }),
    img_chosen: mark('chosen', { box: [-6, -6, 224, 452] }),
  },
  { size: [212, 440], components: { Button: { zoom: 1.02 }, donatenode: {} } },
);
