/*
 * Lays out the list of the hero's skills: two blocks of six small cards, active above passive, and
 * a row of three buttons. The popup is made with close set to false, and myskill closes it with
 * btn_continue.
 */
import { prefab } from '../../../engine/layout';
import { button, numbered, popup, text } from '../../../widgets/kit';
import type { myskill } from './myskill';
import { CARDS, card } from './skillparts';

const [WIDE, HIGH] = CARDS.small;
/**
 * Three cards to a row, with gaps of 10. Card 4 is in column 1 of row 1: one card and one gap
 * right of 56, and as much below top.
 */
const six = (top: number) => numbered(6, i => card('small', { box: [56 + (i % 3) * (WIDE + 10), top + Math.floor(i / 3) * (HIGH + 10), WIDE, HIGH] }));

export default prefab<myskill>('prefab/minigame/gather/tips/myskill', {
  ...popup({ box: [30, 130, 660, 1040], title: 'mySkills', close: false }),
  actives: text('head', { box: [210, 178, 300, 44], text: 'activeSkills' }),
  active: six(226),
  passives: text('head', { box: [210, 612, 300, 44], text: 'passiveSkills' }),
  passive: six(660),
  btn_quit: button('hot', { box: [56, 1060, 170, 76], text: 'quitNightRun' }),
  btn_statistica: button('secondary', { box: [238, 1060, 200, 76], text: 'nightRunDamage' }),
  btn_continue: button('primary', { box: [450, 1060, 214, 76], text: 'fightOn' }),
});
