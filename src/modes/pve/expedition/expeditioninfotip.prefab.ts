/*
 * Lays out the popup that previews one army: its six places on a camp picture with the power
 * above, then the hero icons, the rewards and the fight button.
 */
import { prefab } from '../../../engine/layout';
import { divider, numbered, popup, text } from '../../../widgets/kit';
import { icons, rewards } from '../../../widgets/pieces';
import { card, fightButton, standing } from '../pieces/parts';
import type { expeditioninfotip } from './expeditioninfotip';

/**
 * Figures 0 to 2 stand at y 470 and x 230, 410, 590; figures 3 to 5 at y 592 and x 136, 316, 496,
 * slightly larger. expeditioninfotip relies on this order when it turns a team place into an
 * index.
 */
export default prefab<expeditioninfotip>('prefab/expedition/expeditioninfotip', {
  ...popup({ box: [20, 160, 680, 960], title: 'foes' }),
  img_camp: card('ui/expedition/camp', [38, 216, 644, 400]),
  // the back row is drawn first
  foe: numbered(6, i => (i < 3 ? standing({ x: 230 + 180 * i, y: 470, scale: 0.6 }) : standing({ x: 136 + 180 * (i - 3), y: 592, scale: 0.66 }))),
  text_power: text('power', { box: [60, 226, 600, 44], font: 28 }),
  lv_hero: icons({ box: [50, 630, 620, 92], gap: 10, isCentred: true }),
  line_1: divider({ box: [56, 756, 190, 16] }),
  text_reward: text('name', { box: [250, 748, 220, 34], text: 'expeditionRewards' }),
  line_2: divider({ box: [474, 756, 190, 16] }),
  lv_reward: rewards({ box: [40, 800, 640, 150], isCentred: true }),
  btn_battle: fightButton('challenge', [190, 984, 340, 96]),
});
