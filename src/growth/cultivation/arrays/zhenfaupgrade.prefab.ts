/*
 * Lays out the second page: five element tiles in a ring around the Formation's picture, then the
 * attributes and the two buttons. Tile, arrow and place share one index, so the order of PLACES
 * decides which element stands where. The text for the last level lies over the buttons' row, as
 * the two are shown in turn.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { button, mark, numbered, paper, picture, sign, text } from '../../../widgets/kit';
import type { arrayelement } from './arrayelement';
import { arrayAttrs, seam } from './parts';
import type { zhenfaupgrade } from './zhenfaupgrade';

/**
 * The picture and the glow are centred here, and the arrows are aimed at it.
 */
const CENTRE = [360, 556] as const;
/** The middles of the five tiles, clockwise from the top. */
const PLACES = [
  [360, 335],
  [596, 440],
  [540, 625],
  [180, 625],
  [124, 440],
] as const;

/** The arrow that points from the element at x, y to the centre. */
function arrow([x, y]: readonly [number, number]) {
  // The direction from the centre to the element, with y growing downwards: -90 degrees for the
  // top tile.
  const towards = Math.atan2(y - CENTRE[1], x - CENTRE[0]);
  // The arrow's middle is 96 from the centre, and 16 is half its size: the top one gets the corner
  // 344, 444.
  const [left, top] = [CENTRE[0] + 96 * Math.cos(towards) - 16, CENTRE[1] + 96 * Math.sin(towards) - 16];
  return sign('plain_arrow', { box: [left, top, 32, 32], angle: -90 - (towards * 180) / Math.PI });
}

/**
 * Unturned, the arrow points down, so the top tile needs an angle of 0; the one at 596, 440 gets
 * about -64.
 */
export default prefab<zhenfaupgrade>(
  'prefab/zhenfa/zhenfaupgrade',
  {
    glow: mark('glow', { box: [CENTRE[0] - 160, CENTRE[1] - 160, 320, 320] }),
    img_centre: picture('', { box: [CENTRE[0] - 74, CENTRE[1] - 74, 148, 148] }),
    img_arrow: numbered(5, i => arrow(PLACES[i])),
    element: numbered(5, i => use<arrayelement>('prefab/zhenfa/arrayelement', { box: [PLACES[i][0] - 105, PLACES[i][1] - 45, 210, 148] })),

    paper: paper({ box: [34, 814, 652, 310], hill: true }),
    title: text('paperSoft', { box: [70, 830, 300, 44], align: 'left', text: 'formationAttributes' }),
    text_level: text('paper', { box: [400, 830, 250, 44], align: 'right', font: 30 }),
    attrs: arrayAttrs({ box: [70, 882, 580, 225] }),
    btn_upgrade: button('secondary', { box: [44, 1148, 272, 92], text: 'upgradeFormation' }),
    btn_onekey: button('primary', { box: [336, 1148, 340, 92], text: 'upgradeAllElements' }),
    text_max: text('name', { box: [60, 1164, 600, 56], text: 'formationMaxLevel', font: 30 }),
  },
  { seam },
);
