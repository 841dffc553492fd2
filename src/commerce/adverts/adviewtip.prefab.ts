/*
 * Lays out the hall of adverts in three bands from top to bottom: boxes above a bar, three offers
 * side by side, and a list of places in four columns. The parts made by numbered() become arrays,
 * which adviewtip walks by index.
 */
import { prefab } from '../../engine/layout';
import { ADVERT } from '../../rules/adverts';
import { bar, button, numbered, paper, popup, text, type Words, well } from '../../widgets/kit';
import { advertButton, icon, icons, list, redPoint } from '../../widgets/pieces';
import type { adviewtip } from './adviewtip';

/**
 * The order matters: button i stands below goods list i, which adviewtip fills from the rows of
 * adreward whose judge is 1, in their order.
 */
const OFFERS = [ADVERT.HALL_CARDS, ADVERT.HALL_COINS, ADVERT.HALL_RUSH_SLIPS];
const caption = (y: number, words: Words) => text('head', { box: [44, y, 400, 44], align: 'left', font: 32, text: words });
/** The boxes stand above the thirds of the bar. */
const boxAt = (i: number) => 200 + 190 * i;
/**
 * Gives 38, 256 and 474; papers of 208 leave 10 between them.
 */
const offerAt = (i: number) => 38 + 218 * i;

/**
 * The boxes' centres are at x 242, 432 and 622, which are one third, two thirds and the end of a
 * bar from 52 to 622. The red points are placed from the screen's middle, so 280 less than a box's
 * left edge puts them at its upper right corner.
 */
export default prefab<adviewtip>('prefab/tips/adviewtip', {
  ...popup({ box: [20, 110, 680, 1120], title: 'patronGifts' }),
  text_about: text('body', { box: [44, 160, 450, 96], align: 'left', wrap: 'fit', font: 22, text: 'aboutPatronGifts' }),
  btn_privilege: button('primary', { box: [506, 174, 170, 68], text: 'privileges' }),

  caption_boxes: caption(262, 'patronGiftsClaimed'),
  bar_times: bar('gold', { box: [52, 436, 570, 26] }),
  text_times: text('num', { box: [60, 434, 120, 30], align: 'left', font: 21 }),
  box: numbered(3, i => icon({ box: [boxAt(i), 312, 84, 84] })),
  point: numbered(3, i => redPoint({ at: [boxAt(i) - 280, 324] })),
  text_need: numbered(3, i => text('num', { box: [boxAt(i), 400, 84, 32] })),

  caption_offers: caption(480, 'todaysPatronGifts'),
  ground: numbered(3, i => paper({ box: [offerAt(i), 530, 208, 222] })),
  lv_offer: numbered(3, i => icons({ box: [offerAt(i) + 10, 548, 188, 84], isCentred: true })),
  btn_ad: numbered(3, i => advertButton(OFFERS[i], { box: [offerAt(i) + 16, 652, 176, 84] })),

  caption_places: caption(768, 'morePatronPlaces'),
  field: well({ box: [36, 818, 648, 388] }),
  lv_places: list('prefab/tips/adentrancecell', { box: [44, 826, 632, 372], columns: 4, gap: 6 }),
});
