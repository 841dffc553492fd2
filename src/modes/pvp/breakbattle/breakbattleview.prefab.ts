/*
 * Lays out the Gauntlet's screen from top to bottom: rank and points, the bar of boxes, the
 * opponents, the fights left, and the foot with its three discs and the refresh button. The keys
 * are the names by which breakbattleview reaches its parts, so a renamed key must be renamed there
 * too.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import { ADVERT } from '../../../rules/adverts';
import type { boxbar } from '../../../widgets/boxbar';
import { button, cost, step, text, well } from '../../../widgets/kit';
import { advertButton, list, titleBar } from '../../../widgets/pieces';
import { contestGround, footDisc } from '../parts';
import type { breakbattleview } from './breakbattleview';

/**
 * The price ends where the refresh button begins: 366 + 90 = 456. Its label sits in node_price, so
 * hiding that node for a free refresh takes the whole price away.
 */
export default prefab<breakbattleview>(
  'prefab/breakbattle/breakbattleview',
  {
    ...contestGround('ember'),
    text_rank: text('name', { box: [70, 136, 320, 40], align: 'left', font: 27 }),
    text_score: text('power', { box: [390, 136, 260, 40], align: 'right', font: 29 }),
    text_boxes: text('soft', { box: [52, 196, 300, 32], align: 'left', text: 'pointsRewards' }),
    boxes: use<boxbar>('prefab/common/boxbar', { box: [52, 234, 628, 106], props: { isToScale: true } }),
    field: well({ box: [36, 366, 648, 634] }),
    lv_opponent: list('prefab/breakbattle/breakbattlecell', { box: [44, 378, 632, 612], gap: 6 }),
    text_number: text('name', { box: [52, 1044, 270, 40], align: 'left' }),
    btn_buy: step({ box: [326, 1032, 64, 64], text: '+' }),
    ad: advertButton(ADVERT.GAUNTLET_FIGHT, { box: [452, 1022, 220, 84] }),
    btn_rank: footDisc(0, 'podium_winner', 'contestRank'),
    btn_reward: footDisc(1, 'present', 'rewards'),
    btn_shop: footDisc(2, 'shop', 'contestShop'),
    node_price: node({ box: [366, 1166, 90, 40] }),
    text_price: cost({ in: 'node_price', box: [366, 1166, 90, 40] }),
    btn_refresh: button('secondary', { box: [456, 1148, 240, 80], font: 30 }),
    text_refreshes: text('tiny', { box: [456, 1232, 240, 30] }),
    node_top: titleBar(),
  },
  // the list never has more than its five rows
  { seam: [100, 1140] },
);
