/*
 * Lays out the shop screen: the street with its keeper at the top, the row of shops below, then
 * the panel with the goods. tabs and node_refresh lie over the same strip and both start hidden,
 * since updateView decides for each shop what is shown there.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { bubble, button, house, mark, panel, picture, text, well } from '../../widgets/kit';
import { list, tabs, titleBar } from '../../widgets/pieces';
import { marketBelow, priceTag, tabRow } from '../parts';
import type { shopview } from './shopview';

/**
 * lv_goods starts below that strip, at y 468; without a bar, shopview lets it grow upwards by 70,
 * to 398. Four cells of 170 with gaps of 6 take 698 of the 720 across.
 */
export default prefab<shopview>(
  'prefab/shop/shopview',
  {
    market: marketBelow(),
    street: picture('ui/shop/street', { box: [0, -160, 720, 560] }),
    stall: house('stall', { box: [-6, 40, 268, 299] }),
    shadow: mark('shadow', { box: [236, 300, 100, 24] }),
    node_keeper: node({ at: [-74, 328] }),
    bubble: bubble({ box: [340, 116, 368, 128] }),
    text_says: text('paper', { box: [380, 124, 314, 112], align: 'left', wrap: 'fit', font: 23 }),
    node_top: titleBar(),
    lv_shops: tabRow({ box: [8, 312, 704, 70] }),
    panel: panel({ box: [-30, 378, 780, 990] }),
    tabs: tabs({ box: [14, 398, 692, 62], active: false }),
    node_refresh: node({ box: [14, 394, 692, 68], active: false }),
    field: well({ in: 'node_refresh', box: [14, 394, 692, 68] }),
    text_free: text('body', { in: 'node_refresh', box: [34, 410, 280, 36], align: 'left' }),
    text_cost: text('soft', { in: 'node_refresh', box: [330, 410, 120, 36], align: 'right', text: 'cost' }),
    price_refresh: priceTag({ in: 'node_refresh', box: [492, 410, 0, 36] }),
    btn_refresh: button('secondary', { in: 'node_refresh', box: [550, 399, 150, 58], text: 'refresh' }),
    lv_goods: list('prefab/shop/shopcell', { box: [0, 468, 720, 806], columns: 4, gap: 6 }),
  },
  { seam: 800 },
);
