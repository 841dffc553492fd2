/*
 * Lays out the mastery popup: tabs on top, the present level and the next one side by side with an
 * arrow between them, and the list of pieces below. The list is 432 high, enough for four rows of
 * 100 with three gaps of 8, which take 424.
 */
import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { button, paper, picture, popup, text } from '../../widgets/kit';
import { list, tabs } from '../../widgets/pieces';
import type { equipmastertip } from './equipmastertip';

/**
 * Both columns come from the same two helpers, so they differ only in x and colour.
 */
const level = (x: number) => text('paper', { box: [x, 330, 276, 42], font: 27, color: C.shortInk });
const effects = (x: number, color: string) => text('paper', { box: [x, 376, 276, 140], wrap: 'fit', font: 23, color });

export default prefab<equipmastertip>('prefab/tips/equipmastertip', {
  ...popup({ box: [20, 200, 680, 900], title: 'enhanceMastery' }),
  tabs: tabs({ box: [40, 252, 640, 62] }),
  ground: paper({ box: [40, 322, 640, 204], hill: true }),
  arrow: picture('ui/common/common_1012', { box: [343, 400, 34, 34], angle: 90 }),
  text_curLevel: level(58),
  text_nextLevel: level(386),
  text_cur: effects(58, C.text),
  text_next: effects(386, C.gainInk),
  lv_equip: list('prefab/tips/equipmastercell', { box: [40, 538, 640, 432], gap: 8 }),
  btn_ok: button('primary', { box: [230, 990, 260, 84], text: 'closeMasteries' }),
});
