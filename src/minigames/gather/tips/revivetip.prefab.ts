/*
 * Lays out the revive offer on a pop-up that is given close: false, so that the countdown and the
 * two buttons at the bottom are what answers it. The text_ and btn_ keys match the fields through
 * which the revivetip class fills and wires them.
 */
import { prefab } from '../../../engine/layout';
import { button, cost, mark, paper, popup, text } from '../../../widgets/kit';
import type { revivetip } from './revivetip';

export default prefab<revivetip>('prefab/minigame/gather/tips/revivetip', {
  ...popup({ box: [80, 360, 560, 540], title: 'stillASpark', close: false }),
  glow: mark('glow', { box: [220, 390, 280, 280] }),
  ring: mark('ring', { box: [250, 420, 220, 220] }),
  text_time: text('power', { box: [280, 470, 160, 120], font: 92 }),
  ground: paper({ box: [110, 664, 500, 84] }),
  text_left: text('paper', { box: [134, 686, 280, 40], align: 'left' }),
  text_cost: cost({ box: [450, 678, 140, 56], onPaper: true }),
  btn_giveup: button('hot', { box: [110, 784, 236, 80], text: 'giveUpReviving' }),
  btn_revive: button('primary', { box: [374, 784, 236, 80], text: 'reviveHero' }),
});
