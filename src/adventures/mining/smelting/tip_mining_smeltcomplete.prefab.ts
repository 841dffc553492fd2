/*
 * Lays out the pop-up in which an ore breaks open above a panel of rewards, with buttons to finish
 * or to crack another.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { button, closeButton, cost, mark, panel, text, tick } from '../../../widgets/kit';
import { rewards } from '../../../widgets/pieces';
import type { tip_mining_smeltcomplete } from './tip_mining_smeltcomplete';

/**
 * btn_done and btn_again have the same box, and tip_mining_smeltcomplete shows one at a time. The
 * price and the skip tick sit in node_again with btn_again, so they appear and vanish with it.
 */
export default prefab<tip_mining_smeltcomplete>('prefab/mining/tip_mining_smeltcomplete', {
  rays: mark('rays', { box: [80, 140, 560, 560] }),
  node_ore: node({ box: [290, 350, 140, 140], scale: 1.6 }),
  panel: panel({ box: [60, 580, 600, 540], curls: 'top' }),
  text_name: text('proper', { box: [110, 606, 500, 56], font: 40 }),
  sv_item: rewards({ box: [94, 690, 532, 160], columns: 4, isCentred: true }),
  btn_close: closeButton({ box: [618, 558, 64, 64] }),
  btn_done: button('primary', { box: [220, 950, 280, 88], text: 'questionOk' }),
  node_again: node({ box: [60, 900, 600, 200] }),
  text_cost: cost({ in: 'node_again', box: [300, 896, 170, 48] }),
  btn_again: button('primary', { in: 'node_again', box: [220, 950, 280, 88], text: 'crackAgain' }),
  node_skip: tick({ in: 'node_again', box: [250, 1044, 240, 64], text: 'skipCrackAnimation' }),
});
