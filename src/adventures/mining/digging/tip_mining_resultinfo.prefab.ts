/*
 * Lays out the pop-up about a find, with a button for each thing that can be done with it; the
 * class decides which of them show.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { button, cost, popup, text } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import type { tip_mining_resultinfo } from './tip_mining_resultinfo';

/**
 * The sale is centred, at 235 + 125 = 360, and would overlap btn_put, which begins at 376. The
 * class therefore moves it aside when both are shown.
 */
export default prefab<tip_mining_resultinfo>('prefab/mining/tip_mining_resultinfo', {
  ...popup({ box: [60, 560, 600, 400], title: 'mineHasFind' }),
  ts_icon: icon({ box: [94, 628, 124, 124] }),
  text_name: text('proper', { box: [240, 620, 390, 48], align: 'left' }),
  text_desc: text('body', { box: [240, 674, 390, 96], align: 'left', wrap: true, font: 22 }),
  node_sell: node({ box: [235, 790, 250, 140] }),
  text_price: cost({ in: 'node_sell', box: [296, 790, 150, 44] }),
  btn_sell: button('secondary', { in: 'node_sell', box: [235, 840, 250, 84], text: 'sellOre' }),
  btn_put: button('primary', { box: [376, 840, 250, 84], text: 'smeltOre' }),
  btn_collect: button('primary', { box: [220, 840, 280, 84], text: 'keepFind' }),
  btn_reward: button('primary', { box: [220, 840, 280, 84], text: 'claimFind' }),
});
