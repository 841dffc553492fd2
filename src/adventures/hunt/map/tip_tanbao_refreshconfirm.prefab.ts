/*
 * Lays out the question asked before a refresh, with a tick to silence it and two buttons for the
 * answer. The pop-up's own close button is switched off, so the player answers through Cancel or
 * OK.
 */
import { prefab } from '../../../engine/layout';
import { button, paper, popup, text, tick } from '../../../widgets/kit';
import type { tip_tanbao_refreshconfirm } from './tip_tanbao_refreshconfirm';

export default prefab<tip_tanbao_refreshconfirm>('prefab/tanbao/tip_tanbao_refreshconfirm', {
  ...popup({ box: [60, 420, 600, 420], title: 'reminder', close: false }),
  ground: paper({ box: [84, 476, 552, 170] }),
  text_body: text('paper', { box: [108, 490, 504, 142], text: 'askRefreshTreasureClue', wrap: 'fit' }),
  btn_skip: tick({ box: [200, 656, 340, 64], text: 'dontAskAgain' }),
  btn_cancel: button('secondary', { box: [100, 734, 240, 76], text: 'questionCancel' }),
  btn_ok: button('primary', { box: [380, 734, 240, 76], text: 'questionOk' }),
});
