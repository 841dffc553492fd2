/*
 * Lays out the popup for speeding up the next point. A paper at the top holds the points so far
 * and the time left; below it come one row for the item and one for the advert.
 */
import { prefab } from '../../../engine/layout';
import { ADVERT } from '../../../rules/adverts';
import { button, paper, popup, sign, text, well } from '../../../widgets/kit';
import { advertButton, icon } from '../../../widgets/pieces';
import type { dantianspeedtip } from './dantianspeedtip';

/**
 * The two rows share their columns: the advert's well, text and button lie 146 below the item's,
 * so they have to be moved in pairs.
 */
export default prefab<dantianspeedtip>('prefab/dantian/dantianspeedtip', {
  ...popup({ box: [50, 370, 620, 520], title: 'speedUp' }),
  ground: paper({ box: [76, 428, 568, 136] }),
  points: text('paperSoft', { box: [106, 446, 220, 44], align: 'left', text: 'corePointsSoFar', font: 24 }),
  text_points: text('paper', { box: [330, 446, 284, 44], align: 'right', font: 28 }),
  next: text('paperSoft', { box: [106, 500, 220, 44], align: 'left', text: 'nextCorePoint', font: 24 }),
  text_time: text('paper', { box: [330, 500, 284, 44], align: 'right', font: 28 }),

  item: well({ box: [76, 580, 568, 132] }),
  icon: icon({ box: [94, 598, 96, 96] }),
  text_item: text('body', { box: [206, 608, 150, 76], font: 22, wrap: 'fit' }),
  btn_item: button('primary', { box: [404, 604, 220, 84], text: 'speedUp' }),
  advert: well({ box: [76, 726, 568, 132] }),
  hourglass: sign('sands_of_time', { box: [106, 756, 72, 72] }),
  text_ad: text('body', { box: [206, 754, 150, 76], font: 22, wrap: 'fit' }),
  ad: advertButton(ADVERT.CORE_RUSH, { box: [404, 750, 220, 84] }),
});
