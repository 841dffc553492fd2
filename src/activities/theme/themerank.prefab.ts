/*
 * Lays out the ranking page: a plate with a line on what decides the ranking, a button to get
 * stronger, and the board with the places.
 */
import { prefab } from '../../engine/layout';
import { button, inkPlate, text } from '../../widgets/kit';
import { PAGE, rankBoard } from '../pieces/parts';
import type { themerank } from './themerank';

export default prefab<themerank>('prefab/activity/themerank', {
  img_desc: inkPlate({ box: [38, 240, 420, 66] }),
  text_desc: text('tiny', { box: [62, 244, 350, 58], align: 'left', wrap: 'fit', text: 'eventRankDecides' }),
  btn_go: button('secondary', { box: [249, 312, 150, 52], text: 'getStronger', font: 22 }),
  board: rankBoard({ box: PAGE.framed }),
});
