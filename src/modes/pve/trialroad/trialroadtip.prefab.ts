/*
 * Lays out the chapter pop-up from top to bottom: box bar, place picture with the names, the row
 * of stages, the three goals, their rewards with stars beneath, and the fight button. Goals, icons
 * and stars are numbered parts, which the class fills by index.
 */
import { prefab } from '../../../engine/layout';
import { numbered, paper, picture, popup, text, well } from '../../../widgets/kit';
import { boxBar, icon, list } from '../../../widgets/pieces';
import { card, fightButton, standing } from '../pieces/parts';
import { STAR_PLACES } from './pictures';
import type { trialroadtip } from './trialroadtip';

export default prefab<trialroadtip>('prefab/trialroad/trialroadtip', {
  ...popup({ box: [20, 124, 680, 1066], title: 'trialsTitle' }),
  node_bar: boxBar({ box: [50, 168, 628, 106] }),
  img_place: card('ui/trialroad/trialroad_001', [38, 282, 644, 250]),
  node_pet: standing({ x: 530, y: 512, scale: 0.78 }),
  text_infotitle: text('title', { box: [66, 304, 330, 56], align: 'left', font: 42 }),
  text_keeper: text('name', { box: [68, 366, 340, 34], align: 'left' }),
  field: well({ box: [38, 542, 644, 176] }),
  lv_icon: list('prefab/trialroad/trialroadicon', { box: [48, 550, 624, 160], horizontal: true, gap: 4, isCentred: true }),
  sheet: paper({ box: [38, 728, 644, 184], hill: true }),
  text_goals: text('paperSoft', { box: [64, 738, 400, 32], align: 'left', text: 'starGoals' }),
  text_condition: numbered(3, i => text('paper', { box: [64, 774 + 42 * i, 596, 38], align: 'left' })),
  icon_reward: numbered(3, i => icon({ box: [144 + 170 * i, 926, 92, 92] })),
  img_star: numbered(STAR_PLACES.length, i => {
    const [reward, nth] = STAR_PLACES[i];
    // Centres a group of reward + 1 stars under its icon. For reward 2, nth 0 to 2 give x 486, 516
    // and 546; the middle star's centre, 530, is also the icon's.
    return picture('', { box: [176 + 170 * reward + 30 * (nth - reward / 2), 1022, 28, 28] });
  }),
  btn_fight: fightButton('challengeTrial', [190, 1066, 340, 96]),
});
