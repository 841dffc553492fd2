/*
 * Lays out the gift's pop-up: a line about it, the item, its name, the uses left and two buttons.
 * The glow and the icon share the centre (360, 580), so moving one means moving the other.
 * adrewardtip fills in the words that have no text here.
 */
import { prefab } from '../../engine/layout';
import { button, mark, popup, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { adrewardtip } from './adrewardtip';

export default prefab<adrewardtip>('prefab/onhook/adrewardtip', {
  ...popup({ box: [80, 400, 560, 480], title: 'fromTheSky' }),
  text_desc: text('body', { box: [110, 456, 500, 40] }),
  light: mark('glow', { box: [230, 460, 260, 240], opacity: 170 }),
  icon: icon({ box: [298, 518, 124, 124] }),
  text_name: text('name', { box: [160, 650, 400, 36] }),
  text_left: text('soft', { box: [160, 710, 400, 32] }),
  btn_cancel: button('secondary', { box: [112, 762, 212, 80], text: 'cancelSkyGift' }),
  btn_claim: button('primary', { box: [344, 762, 264, 80], text: 'claim' }),
});
