/*
 * Lays out a small pop-up with a line of explanation on a paper strip and the seats in one row
 * below. Three seats of 204 with two gaps of 12 take 636 of the row's 640 units.
 */
import { prefab } from '../../engine/layout';
import { paper, popup, text } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { petselectedupinfotip } from './petselectedupinfotip';

export default prefab<petselectedupinfotip>('prefab/petbox/petselectedupinfotip', {
  ...popup({ box: [20, 330, 680, 520], title: 'invitedHeroes' }),
  sheet: paper({ box: [40, 390, 640, 70] }),
  text_hint: text('paper', { box: [60, 400, 600, 50], text: 'invitedHeroesLikelier', font: 23 }),
  lv_seats: list('prefab/petbox/selectedupcell', { box: [40, 484, 640, 326], horizontal: true, isCentred: true, gap: 12 }),
});
