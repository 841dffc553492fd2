/*
 * Lays out the screen for a new weapon: the shared limelight parts, then a panel that holds a
 * heading, the wrapped description and the skill sheet.
 */
import { prefab } from '../../../engine/layout';
import { panel, text } from '../../../widgets/kit';
import { heading, limelight, skillSheet } from '../parts';
import type { tip_shenbing_newinfo } from './tip_shenbing_newinfo';

export default prefab<tip_shenbing_newinfo>('prefab/shenbing/tip_shenbing_newinfo', {
  ...limelight('newFabledWeapon'),
  panel: panel({ box: [50, 770, 620, 280] }),
  head: heading('aboutWeapon', 82, 792),
  text_desc: text('body', { box: [82, 828, 556, 76], align: 'left', wrap: true }),
  node_skill: skillSheet(72, 918, 576, 114),
});
