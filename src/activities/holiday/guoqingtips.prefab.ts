/*
 * Lays out the holiday draw on the shared frame of the fair: a dish swinging before turning rays,
 * three entries and the draw buttons.
 */
import { prefab } from '../../engine/layout';
import { node, spine } from '../../engine/specs';
import { hanging, picture, text } from '../../widgets/kit';
import { entry, fairParts, stallDraws } from '../fair/parts';
import type { guoqingtips } from './guoqingtips';

/**
 * `draws` and node_closing are alternatives: the pop-up shows the message once drawing has ended
 * and the buttons before that.
 */
export default prefab<guoqingtips>(
  'prefab/activity/guoqingtips',
  fairParts('ui/fair/ground_table', {
    rays: spine('spine/eft_ui_234/eft_ui_234', { animation: 'wait', at: [0, 130], scale: 1.7 }),
    dish: hanging({ angle: 4, seconds: 3 }, picture('ui/fair/dish', { at: [0, 130], size: [200, 200] })),
    btn_task: entry(132, 930, 'meat_cleaver', 'holidayTasks'),
    btn_exchange: entry(318, 930, 'noodles', 'holidayExchange'),
    btn_rank: entry(504, 930, 'podium_winner', 'rankings'),
    draws: stallDraws,
    node_closing: node({ box: [60, 1110, 600, 80], inner: { words: text('name', { size: [600, 80], wrap: 'fit', text: 'tableIsCleared' }) } }),
  }),
);
