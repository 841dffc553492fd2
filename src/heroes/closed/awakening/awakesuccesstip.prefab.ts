/*
 * Lays out the tip shown after an awakening: the hero with a looping animation, two rows that
 * compare stars and realm cap before and after, and a sheet for a skill.
 */
import { prefab } from '../../../engine/layout';
import { node, spine } from '../../../engine/specs';
import { panel, paper, picture, text } from '../../../widgets/kit';
import { skillIcon } from '../../../widgets/pieces';
import { awakeStars, successParts } from '../parts';
import type { awakesuccesstip } from './awakesuccesstip';

/**
 * Only the height differs between the arrows. They fill the gap between the left column, which
 * ends at 412, and the right one, which starts at 472.
 */
const arrow = (y: number) => picture('ui/common/common_1012', { box: [426, y, 32, 32], angle: 90 });

/**
 * The sheet, icon and both texts of the skill hang in node_skill, so the class hides them with a
 * single switch.
 */
export default prefab<awakesuccesstip>('prefab/tips/awakesuccesstip', {
  ...successParts('awakenHero', spine('spine/ui_upstar/ui_upstar', { box: [360, 390, 0, 0], animation: 'wait', loop: true })),
  ground: panel({ box: [50, 700, 620, 190] }),
  title_stars: text('body', { box: [84, 742, 150, 40], align: 'left', text: 'awakeningStars' }),
  stars_before: awakeStars({ box: [242, 740, 170, 44] }),
  arrow_stars: arrow(746),
  stars_after: awakeStars({ box: [472, 740, 170, 44] }),
  title_cap: text('body', { box: [84, 810, 150, 40], align: 'left', text: 'realmCap' }),
  text_before: text('body', { box: [242, 810, 170, 40] }),
  arrow_cap: arrow(814),
  text_after: text('gain', { box: [472, 810, 170, 40], font: 24 }),
  node_skill: node({ box: [50, 910, 620, 200] }),
  sheet: paper({ in: 'node_skill', box: [50, 910, 620, 200] }),
  skill: skillIcon({ in: 'node_skill', box: [74, 962, 92, 92] }),
  text_skill: text('paper', { in: 'node_skill', box: [200, 926, 446, 38], align: 'left' }),
  text_desc: text('paperSoft', { in: 'node_skill', box: [200, 966, 446, 128], align: 'left', wrap: 'fit' }),
});
