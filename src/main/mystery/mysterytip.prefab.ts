/*
 * Lays out the encounter pop-up: a picture window with icon and name above, and below it two
 * groups that share the same space. node_gift holds the description and the claim button;
 * node_offer holds the struck-out price, the current one, and the buttons to skip or buy.
 * mysterytip shows one group at a time and fills in the texts through fields named like the keys
 * here.
 */
import { prefab } from '../../engine/layout';
import { mask, node } from '../../engine/specs';
import { button, frame, paper, picture, popup, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { mysterytip } from './mysterytip';

const INGOT = 'icon/item/item_43501';
/**
 * Both groups start at 0, 0, so the boxes inside them can be read in the same coordinates as the
 * boxes outside.
 */
const whole = { box: [0, 0, 720, 1280] } as const;

export default prefab<mysterytip>('prefab/onhook/mysterytip', {
  ...popup({ box: [40, 250, 640, 760], title: 'travelEncounter' }),
  window: mask({ box: [64, 312, 592, 236] }),
  valley: picture('ui/scene/dusk', { in: 'window', box: [64, -180, 592, 1316] }),
  rim: frame({ box: [64, 312, 592, 236] }),
  icon: icon({ box: [300, 360, 120, 120] }),
  text_name: text('name', { box: [160, 492, 400, 36] }),
  node_gift: node(whole),
  paper: paper({ in: 'node_gift', box: [64, 572, 592, 250], hill: true }),
  text_desc: text('paper', { in: 'node_gift', box: [96, 604, 528, 190], wrap: true, align: 'left', font: 26, lineHeight: 40 }),
  btn_get: button('primary', { in: 'node_gift', box: [200, 866, 320, 96], text: 'claimEncounterGift' }),
  node_offer: node(whole),
  paper_offer: paper({ in: 'node_offer', box: [64, 572, 592, 250], hill: true }),
  img_before: picture(INGOT, { in: 'node_offer', box: [240, 620, 44, 44] }),
  text_before: text('paperSoft', { in: 'node_offer', box: [296, 622, 180, 40], align: 'left', font: 30 }),
  strike: picture('ui/kit/divider', { in: 'node_offer', box: [230, 634, 150, 16] }),
  img_now: picture(INGOT, { in: 'node_offer', box: [240, 706, 60, 60] }),
  text_now: text('paper', { in: 'node_offer', box: [314, 706, 200, 60], align: 'left', font: 46 }),
  btn_skip: button('secondary', { in: 'node_offer', box: [84, 866, 240, 92], text: 'skipEncounter' }),
  btn_buy: button('primary', { in: 'node_offer', box: [346, 866, 290, 92], text: 'buyEncounterOffer' }),
});
