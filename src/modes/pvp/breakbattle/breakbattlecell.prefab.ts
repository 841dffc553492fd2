/*
 * Lays out an opponent's row in the Gauntlet: the shared rival parts plus a challenge button in
 * the row's button place.
 */
import { prefab } from '../../../engine/layout';
import { button } from '../../../widgets/kit';
import { RIVAL_ROW, ROW_BUTTON, rivalParts } from '../../../widgets/ranks/parts';
import type { breakbattlecell } from './breakbattlecell';

export default prefab<breakbattlecell>(
  'prefab/breakbattle/breakbattlecell',
  { ...rivalParts(338, false), btn_challenge: button('hot', { box: ROW_BUTTON, text: 'challenge', font: 25 }) },
  { size: RIVAL_ROW },
);
