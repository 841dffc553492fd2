/*
 * Lays out the profile pop-up from top to bottom: the role on a sheet of paper, six currencies,
 * the settings, and the buttons that lead elsewhere. The parts carry the names of playerinfo's
 * fields, through which that component fills them, shows or hides them and binds their clicks.
 * Names and numbers of the role and the currencies stay empty here, since they are known only at
 * run time.
 */
import { type Place, prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { bar, button, paper, picture, popup, text, tick, type Words, well } from '../../widgets/kit';
import { face } from '../../widgets/pieces';
import type { playerinfo } from './playerinfo';

/** Two columns of three currencies. */
const currency = (i: number) =>
  node({
    at: [i % 2 ? 154 : -154, 62 - 62 * Math.floor(i / 2)],
    inner: {
      img_icon: picture('', { at: [-122, 0], size: [46, 46] }),
      text_name: text('body', { at: [-30, 0], size: [128, 34], align: 'left', font: 21, color: '#a9bcb4' }),
      text_number: text('num', { at: [88, 0], size: [100, 36], align: 'right', color: '#ffe3a0' }),
    },
  });
/**
 * The spread comes last, so a caller can override the alignment or the font size.
 */
const setting = (o: Place & { text: Words }) => text('body', { align: 'left', font: 25, ...o });
const way = (o: Place & { text: Words; icon: string }) => button('secondary', { font: 28, ...o });

/**
 * Some places here are tied to the code in playerinfo. It fills the children of node_item by
 * position, so item0 to item5 must keep their order; item3, for example, lands in the right column
 * of the middle row, at x 154 and y 0. It also scales img_exp in width: the anchor lies on the
 * left edge, and the fill sits at x 198, half of its 396, so the bar shrinks towards the left. The
 * join and exit buttons share a row, and exit moves to the middle when the other is hidden.
 */
export default prefab<playerinfo>('prefab/playerinfo/playerinfo', {
  ...popup({ box: [30, 130, 660, 1082], title: 'profileTitle' }),
  paper: paper({ box: [54, 194, 612, 238], hill: true }),
  node_face: face({ box: [74, 214, 142, 142] }),
  btn_icon: button('secondary', { box: [82, 362, 126, 58], text: 'change', font: 25 }),
  text_name: text('paper', { box: [244, 208, 270, 52], align: 'left', font: 33 }),
  btn_name: button('secondary', { box: [526, 210, 122, 58], text: 'change', font: 25 }),
  text_userid: text('paperSoft', { box: [244, 262, 270, 32], align: 'left' }),
  text_level: text('paper', { box: [244, 302, 176, 36], align: 'left', font: 26 }),
  text_fight: text('paper', { box: [420, 302, 112, 36], align: 'right', text: 'profilePower', color: '#a4432c' }),
  text_fightnum: text('paper', { box: [538, 302, 110, 36], align: 'left', color: '#a4432c', font: 27 }),
  exp: bar('exp', { box: [244, 344, 404, 26], value: 0, onPaper: true }),
  img_exp: node({ box: [248, 346, 396, 22], anchor: [0, 0.5], inner: { fill: picture('ui/kit/bar_exp', { at: [198, 0], size: [396, 22] }) } }),
  text_loadbar: text('paperSoft', { box: [244, 376, 404, 32] }),

  well_items: well({ box: [54, 448, 612, 200] }),
  node_item: node({
    box: [54, 448, 612, 200],
    inner: { item0: currency(0), item1: currency(1), item2: currency(2), item3: currency(3), item4: currency(4), item5: currency(5) },
  }),

  well_settings: well({ box: [54, 664, 612, 196] }),
  text_soundtitle: setting({ box: [78, 680, 150, 36], text: 'sound' }),
  btn_music1: tick({ box: [234, 666, 150, 64], text: 'music' }),
  btn_music2: tick({ box: [398, 666, 200, 64], text: 'soundEffects' }),
  text_speed: setting({ box: [78, 742, 150, 36], text: 'fastBattles' }),
  btn_speed: tick({ box: [234, 728, 64, 64] }),
  text_speedTip: text('soft', { box: [290, 742, 360, 36], align: 'left', text: 'aboutFastBattles' }),
  text_lan: setting({ box: [78, 806, 430, 36], text: 'languageSetting' }),
  btn_change: button('secondary', { box: [526, 794, 122, 58], text: 'change', font: 25 }),

  btn_notice: way({ box: [54, 878, 300, 74], text: 'profileNews', icon: 'ui/sign/scroll_unfurled' }),
  btn_xieyi: way({ box: [366, 878, 300, 74], text: 'profilePrivacy', icon: 'ui/sign/padlock' }),
  btn_joingroup: way({ box: [54, 964, 300, 74], text: 'joinGroup', icon: 'ui/sign/conversation' }),
  btn_exit: button('hot', { box: [366, 964, 300, 74], text: 'quitGame', font: 28, icon: 'ui/sign/exit_door' }),
  btn_gift: button('primary', { box: [180, 1068, 360, 88], text: 'giftCode', icon: 'ui/sign/present_blood' }),
  text_version: text('soft', { box: [160, 1160, 400, 30] }),
});
