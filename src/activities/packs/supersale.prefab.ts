/*
 * Lays out the hero sale: a gold panel with the hero, a button to change the choice and the offer
 * for everything at once, above the list of single packs. The offer's texts and button are
 * children of node_all, so supersale hides them together by switching that one node.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, paper, text } from '../../widgets/kit';
import { icon, list } from '../../widgets/pieces';
import { PAGE } from '../pieces/parts';
import type { supersale } from './supersale';

const BUY = [436, 556, 220, 76] as const;

/**
 * Boxes of nested parts use the page's coordinates, not the parent's: text_btn at 446, 564 lies
 * just inside btn_buy at 436, 556. The list starts 10 below the panel, which ends at 454 + 210 =
 * 664.
 */
export default prefab<supersale>('prefab/activity/supersale', {
  ground: paper({ box: [46, 454, 628, 210], gold: true }),
  hero: icon({ box: [68, 490, 140, 140] }),
  text_name: text('paper', { box: [224, 490, 200, 56], align: 'left', font: 28 }),
  btn_change: button('secondary', { box: [222, 564, 160, 60], text: 'changeSaleHero' }),
  node_all: node({ box: PAGE.framed }),
  text_discount: text('paper', { in: 'node_all', box: [436, 474, 220, 40], text: 'sale', font: 28 }),
  text_all: text('paperSoft', { in: 'node_all', box: [436, 514, 220, 34], text: 'allAtOnce' }),
  btn_buy: { ...button('primary', { in: 'node_all', box: BUY }), inner: {} },
  text_btn: text('paper', { in: 'btn_buy', box: [446, 564, 200, 52], font: 30 }),
  lv_cell: list('prefab/activity/packrow', { box: [42, 674, 636, 560], gap: 4 }),
});
