/*
 * Lays out the pop-up for the game's own support: a fixed line of text, the contact on a paper
 * ground, and the copy button. The two contact labels start empty and are filled when the pop-up
 * loads.
 */
import { prefab } from '../../engine/layout';
import { button, paper, popup, text } from '../../widgets/kit';
import type { gamecustomerservicetip } from './gamecustomerservicetip';

export default prefab<gamecustomerservicetip>('prefab/tips/gamecustomerservicetip', {
  ...popup({ box: [80, 450, 560, 390], title: 'supportContactTitle' }),
  text_tip_1: text('soft', { box: [104, 500, 512, 40], text: 'supportLooksAfterProblems' }),
  ground: paper({ box: [104, 552, 512, 150] }),
  text_channel: text('paperSoft', { box: [128, 566, 464, 40] }),
  text_num: text('paper', { box: [128, 612, 464, 60], font: 32 }),
  btn_copy: button('primary', { box: [230, 728, 260, 80], text: 'copySupportContact' }),
});
