/*
 * Lays out another player's profile: who he is at the top, a team of six in the well, and two
 * buttons below it. The frame comes from popup, including the panel and close button that
 * opponentinfo uses.
 */
import { prefab } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import { arrow, button, numbered, paper, picture, plate, popup, text, well } from '../../widgets/kit';
import { face } from '../../widgets/pieces';
import type { opponentherocell } from './opponentherocell';
import type { opponentinfo } from './opponentinfo';

/**
 * Parts inside node_pages still give their boxes in the coordinates of the whole screen, and
 * hiding that node hides the page number and both arrows at once. The six places fill two rows of
 * three: i = 4 lands at x = 60 + 200 * 1 = 260 and y = 478 + 320 * 1 = 798. The well ends at 470 +
 * 656 = 1126, above the buttons at 1142, which lets the panel shrink when neither button is shown.
 */
export default prefab<opponentinfo>('prefab/tips/opponentinfo', {
  ...popup({ box: [30, 140, 660, 1100], title: 'playerInfo' }),
  paper: paper({ box: [54, 200, 612, 190], hill: true }),
  node_face: face({ box: [74, 224, 142, 142] }),
  text_name: text('paper', { box: [240, 214, 406, 50], align: 'left', font: 33 }),
  power_sign: picture('ui/sign/crossed_swords_blood', { box: [238, 270, 34, 34] }),
  text_power: text('paper', { box: [280, 268, 200, 38], align: 'left', color: '#a4432c', font: 29 }),
  text_id: text('paperSoft', { box: [486, 272, 160, 32], align: 'right' }),
  text_guild: text('paper', { box: [240, 322, 406, 36], align: 'left' }),

  text_lineup: text('head', { box: [62, 406, 260, 50], align: 'left', text: 'opponentLineUp' }),
  node_pages: node({ box: [396, 400, 270, 64] }),
  page_plate: plate({ in: 'node_pages', box: [462, 410, 138, 44] }),
  text_page: text('body', { in: 'node_pages', box: [470, 414, 122, 36] }),
  btn_left: arrow({ in: 'node_pages', box: [396, 400, 64, 64], left: true }),
  btn_right: arrow({ in: 'node_pages', box: [602, 400, 64, 64] }),
  well: well({ box: [54, 470, 612, 656] }),
  place: numbered(6, i => use<opponentherocell>('prefab/tips/opponentherocell', { box: [60 + 200 * (i % 3), 478 + 320 * Math.floor(i / 3), 200, 320] })),
  btn_block: button('secondary', { box: [54, 1142, 300, 76], text: 'blockPlayer' }),
  btn_add: button('primary', { box: [366, 1142, 300, 76], text: 'addFriend' }),
});
