/*
 * Lays out the page about a hero's keepsake: the icon and the attributes button above, two columns
 * of effects in one well, and the notes below.
 */
import { prefab } from '../../../engine/layout';
import { C } from '../../../rules/colours';
import { disc, text, type Words, well } from '../../../widgets/kit';
import { list } from '../../../widgets/pieces';
import { attrLines } from '../../pieces/parts';
import { NOW } from '../parts';
import type { layer_specialequipinfo } from './layer_specialequipinfo';

/**
 * Both headings share the height 870, so the columns stay level.
 */
const heading = (words: Words, x: number) => text('soft', { box: [x, 870, 300, 28], align: 'left', text: words, color: C.gold });

/**
 * The columns run from 50 to 334 and from 356 to 672, inside the well that ends at 686. The well's
 * lower edge is at 1018, and the notes begin 6 below it.
 */
export default prefab<layer_specialequipinfo>(
  'prefab/specialequip/layer_specialequipinfo',
  {
    specialequip_icon_1: NOW,
    btn_attrs: disc({ box: [574, 280, 72, 72], icon: 'ui/sign/scroll_unfurled', text: 'keepsakeAttributes' }),
    well: well({ box: [34, 866, 652, 152] }),
    head_grade: heading('keepsakeAttributes', 50),
    attrs_grade: attrLines({ box: [50, 898, 284, 116], count: 4, onLacquer: true }),
    head_star: heading('keepsakeStarBonuses', 356),
    attrs_star: attrLines({ box: [356, 898, 316, 116], count: 4, onLacquer: true }),
    notes: list('prefab/specialequip/keepsakenote', { box: [34, 1024, 652, 228], gap: 4 }),
  },
  { seam: 1100 },
);
