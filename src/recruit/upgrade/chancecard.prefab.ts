/*
 * Lays out a chance card 218 away from its node's origin, so that setting the node's angle carries
 * the card along an arc.
 */
import { prefab } from '../../engine/layout';
import { picture, text, touchArea } from '../../widgets/kit';
import type { chancecard } from './chancecard';

export default prefab<chancecard>('prefab/petbox/chancecard', {
  btn_card: touchArea({ at: [0, 218], size: [92, 150] }),
  img_card: picture('', { in: 'btn_card', at: [0, 0], size: [92, 140] }),
  text_chance: text('num', { in: 'btn_card', at: [0, 20], size: [90, 30], font: 20 }),
});
