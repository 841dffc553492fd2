/*
 * Lays out the page of the pack that the player fills: from the top a banner, the tiles of the
 * lots, a card for the free part, a card for the bought part, and the score with its boxes. Words
 * that don't change are set here. Labels without a text, such as text_free and text_score, get
 * theirs in the page's updateView, and so does the buy button, since its words hold the price.
 */
import { prefab } from '../../engine/layout';
import { button, frame, paper, picture, text, well } from '../../widgets/kit';
import { boxBar, icons } from '../../widgets/pieces';
import { giftTiles } from '../pieces/parts';
import type { activity37 } from './activity37';

/**
 * Shared by the picture and its rim, so that the two stay aligned.
 */
const BANNER = [34, 234, 652, 196] as const;

export default prefab<activity37>('prefab/activity/activity37', {
  img_top: picture('ui/event/banner_1037', { box: BANNER }),
  rim: frame({ box: BANNER }),
  text_about: text('name', { box: [58, 290, 330, 84], align: 'left', wrap: 'fit', text: 'pickFourItemsForPack' }),
  lv_slots: giftTiles(446, 172),
  ground_free: paper({ box: [46, 626, 628, 150] }),
  lv_free: icons({ box: [70, 652, 110, 98] }),
  text_free: text('paper', { box: [190, 680, 220, 44], align: 'left' }),
  btn_get: button('primary', { box: [430, 662, 220, 78], text: 'claimFreePack' }),
  ground_buy: paper({ box: [46, 786, 628, 150] }),
  img_pack: picture('ui/event/icon_1037', { box: [76, 818, 86, 86] }),
  text_small: text('paperSoft', { box: [190, 822, 230, 34], align: 'left', text: 'forSmallPrice' }),
  text_buy: text('paper', { box: [190, 856, 220, 44], align: 'left' }),
  btn_buy: button('secondary', { box: [430, 822, 220, 78] }),
  img_score: well({ box: [34, 956, 652, 280] }),
  text_score: text('head', { box: [60, 976, 600, 50] }),
  boxes: boxBar({ box: [46, 1050, 628, 106] }),
  text_week: text('soft', { box: [60, 1176, 600, 40], text: 'pointsBeginAnewOnMonday' }),
});
