/*
 * Lays out one team as six columns, a place in each: the hero on top, then his equipment, Chi and
 * Core, with the hint and the save button at the foot. Small helpers turn a column number into a
 * part, so that a kind of thing keeps one height and one size in all columns.
 */
import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import { button, popup, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { lentthings } from './lentthings';
import type { setteaminfotip } from './setteaminfotip';

/**
 * Columns count from 1 and are 108 apart: the first starts at 38, the sixth at 578.
 */
const x = (column: number) => 38 + 108 * (column - 1);
const hero = (column: number) => icon({ box: [x(column) + 2, 240, 96, 96] });
/**
 * The kind completes the name of the layout, as in `prefab/tips/lentequip`, so a new kind needs a
 * layout named to match.
 */
const things = (kind: 'equip' | 'holy' | 'gangqi', column: number, y: number, height: number) =>
  use<lentthings>(`prefab/tips/lent${kind}`, { box: [x(column) + 2, y, 96, height], name: 'lentthings' });
/**
 * The three bands follow each other with gaps of 12: 358 to 682, 694 to 786, 798 to 890. A change
 * to one height means moving those below it.
 */
const equip = (column: number) => things('equip', column, 358, 324);
const holy = (column: number) => things('holy', column, 694, 92);
const gangqi = (column: number) => things('gangqi', column, 798, 92);

export default prefab<setteaminfotip>('prefab/tips/setteaminfotip', {
  ...popup({ box: [20, 140, 680, 930], title: 'setUp', close: false }),
  text_team: text('name', { box: [46, 190, 200, 38], align: 'left' }),
  label_power: text('name', { box: [374, 190, 300, 38], align: 'right', color: '#ffe6a8' }),
  hero1: hero(1),
  hero2: hero(2),
  hero3: hero(3),
  hero4: hero(4),
  hero5: hero(5),
  hero6: hero(6),
  equip1: equip(1),
  equip2: equip(2),
  equip3: equip(3),
  equip4: equip(4),
  equip5: equip(5),
  equip6: equip(6),
  holy1: holy(1),
  holy2: holy(2),
  holy3: holy(3),
  holy4: holy(4),
  holy5: holy(5),
  holy6: holy(6),
  gangqi1: gangqi(1),
  gangqi2: gangqi(2),
  gangqi3: gangqi(3),
  gangqi4: gangqi(4),
  gangqi5: gangqi(5),
  gangqi6: gangqi(6),
  hint: text('soft', { box: [40, 900, 640, 34], text: 'dragToSwapGear' }),
  btn_save: button('primary', { box: [220, 952, 280, 88], text: 'saveSetUp' }),
});
