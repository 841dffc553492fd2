/*
 * Lays out the read-only weapon page from top to bottom: the stand, attributes with the level
 * beside their heading, skill, stones and description. The part names must match the fields of
 * layer_shenbing_info.
 */
import { prefab } from '../../../engine/layout';
import { text, well } from '../../../widgets/kit';
import { icons } from '../../../widgets/pieces';
import { attrLines } from '../../pieces/parts';
import { heading, seam, skillSheet, stand } from '../parts';
import type { layer_shenbing_info } from './layer_shenbing_info';

/**
 * The attribute sheet has room for four lines in two columns, and the stones form one row 100
 * high.
 */
export default prefab<layer_shenbing_info>(
  'prefab/shenbing/layer_shenbing_info',
  {
    stand: stand(),
    head_attrs: heading('weaponAttributes', 50, 686),
    well: well({ box: [34, 720, 652, 96] }),
    text_lv: text('body', { box: [380, 686, 290, 32], align: 'right' }),
    attrs: attrLines({ box: [58, 728, 604, 80], count: 4, columns: 2, onLacquer: true }),
    head_skill: heading('weaponSkill', 50, 826),
    node_skill: skillSheet(34, 860, 652),
    head_stones: heading('weaponStones', 50, 968),
    stones: icons({ box: [50, 1004, 620, 100], gap: 20 }),
    head_desc: heading('aboutWeapon', 50, 1122),
    text_desc: text('body', { box: [50, 1156, 620, 84], align: 'left', wrap: true }),
  },
  { seam },
);
