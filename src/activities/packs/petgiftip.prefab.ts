/*
 * Lays out the hero pack's pop-up under the tall banner: the hero in a ring on the left, facts
 * about the hero on the right, and the gift sheet below. petgiftip fills the parts by these names.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { picture, text } from '../../widgets/kit';
import { bannerParts, giftSheet, TALL } from '../pieces/parts';
import type { petgiftip } from './petgiftip';

/**
 * node_draw has no size and stands at the ring's centre: 54 + 380 / 2 = 244 and 410 + 380 / 2 =
 * 600. Move the two together, or the hero leaves the ring.
 */
export default prefab<petgiftip>(
  'prefab/activity/petgiftip',
  bannerParts(TALL, {
    img_ring: picture('', { box: [54, 410, 380, 380] }),
    node_draw: node({ box: [244, 600, 0, 0] }),
    text_name: text('proper', { box: [440, 470, 236, 52], align: 'left' }),
    img_camp: picture('', { box: [440, 536, 50, 50] }),
    img_deviation: picture('', { box: [500, 536, 50, 50] }),
    img_quality: picture('', { box: [560, 536, 50, 50] }),
    text_job: text('name', { box: [440, 602, 236, 44], align: 'left' }),
    text_stage: text('name', { box: [440, 648, 236, 44], align: 'left' }),
    text_power: text('power', { box: [440, 696, 236, 44], align: 'left', font: 28 }),
    sheet: giftSheet(830),
  }),
);
