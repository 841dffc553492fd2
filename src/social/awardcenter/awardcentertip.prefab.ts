/*
 * Lays out the letter list with its two buttons below, and a notice for an empty list that stays
 * hidden until awardcentertip turns it on.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, mark, popup, text, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { awardcentertip } from './awardcentertip';

/**
 * The list is 632 wide, as wide as a row of awardcentercell, which leaves 8 of the well free on
 * each side.
 */
export default prefab<awardcentertip>('prefab/awardcenter/awardcentertip', {
  ...popup({ box: [20, 150, 680, 970], title: 'mailTitle' }),
  field: well({ box: [36, 206, 648, 792] }),
  lv_mail: list('prefab/awardcenter/awardcentercell', { box: [44, 214, 632, 776], gap: 6 }),
  node_none: node({ box: [110, 480, 500, 240], active: false }),
  lamp: mark('nothing', { in: 'node_none', at: [0, 40] }),
  text_none: text('soft', { in: 'node_none', at: [0, -70], size: [500, 40], text: 'noMail' }),
  btn_clean: button('secondary', { box: [84, 1018, 250, 80], text: 'deleteOldMail' }),
  btn_takeall: button('primary', { box: [386, 1018, 250, 80], text: 'claimAllMail' }),
});
