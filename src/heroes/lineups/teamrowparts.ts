// The parts of setformationcell, for its own layout and those of rows that extend it.
import { node } from '../../engine/specs';
import { button, inkPlate, paper, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';

/**
 * Width and height of a row. The screen for several teams stacks rows by its own constant of 240,
 * so change both together.
 */
export const TEAM_ROW = [648, 240] as const;

/**
 * Counts from 0: left edges run from 17 to 537 in steps of 104, and the sixth icon ends at 633,
 * inside the width of 648.
 */
const hero = (i: number) => icon({ box: [17 + 104 * i, 50, 96, 96] });

/**
 * `away_ink` and `text_away` lie in `node_away`, which starts inactive, so switching that one node
 * shows or hides both.
 */
export const teamRowParts = {
  ground: paper({ box: [0, 4, 648, 232] }),
  text_team: text('paper', { box: [20, 12, 300, 36], align: 'left' }),
  label_power: text('paper', { box: [328, 12, 300, 36], align: 'right', color: '#8a4a14' }),
  icon1: hero(0),
  icon2: hero(1),
  icon3: hero(2),
  icon4: hero(3),
  icon5: hero(4),
  icon6: hero(5),
  btn_slot: button('secondary', { box: [20, 162, 190, 60], text: 'swapTeam' }),
  btn_pos: button('secondary', { box: [229, 162, 190, 60], text: 'positions' }),
  btn_info: button('secondary', { box: [438, 162, 190, 60], text: 'setUp' }),
  node_away: node({ box: [0, 48, 648, 188], active: false }),
  away_ink: inkPlate({ in: 'node_away', box: [174, 76, 300, 56] }),
  text_away: text('name', { in: 'node_away', box: [194, 84, 260, 40] }),
};
