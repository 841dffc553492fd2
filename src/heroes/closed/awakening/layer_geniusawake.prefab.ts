/*
 * Lays out the awakening page in three blocks: the hero on his stand with the stars now and next,
 * a sheet with attribute rows and what the next level brings, and the price with its button. The
 * skill icons, the line of text and the keepsake share one strip of the sheet, and the class
 * decides which of them shows. The text for a fully awakened hero takes the place of the price
 * block.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { smallKeepsake } from '../../../growth/keepsakes/pieces/parts';
import { button, mark, numbered, picture, text, well } from '../../../widgets/kit';
import { costItem, skillIcon } from '../../../widgets/pieces';
import { awakeStars, comparisonRows } from '../parts';
import type { layer_geniusawake } from './layer_geniusawake';

const ARROW = 'ui/common/common_1012';

/**
 * The two star plates have their centres at 215 and 505, each 145 from the arrow's centre at 360;
 * the class relies on this symmetry when it places the left one. The five slots all start in the
 * same box and are spread out by the class, according to how many are in use.
 */
export default prefab<layer_geniusawake>(
  'prefab/team/layer_geniusawake',
  {
    stand: node({ box: [30, 190, 660, 330], hold: 'middle' }),
    ring: mark('ring', { in: 'stand', box: [210, 186, 300, 300] }),
    shadow: mark('shadow', { in: 'stand', box: [280, 440, 160, 36] }),
    node_spine: node({ in: 'stand', box: [360, 456, 0, 0] }),
    stars_now: awakeStars({ in: 'stand', box: [130, 484, 170, 44] }),
    img_arrow: picture(ARROW, { in: 'stand', box: [342, 488, 36, 36], angle: 90 }),
    stars_next: awakeStars({ in: 'stand', box: [420, 484, 170, 44] }),

    sheet: node({ box: [50, 540, 620, 356], hold: 'foot' }),
    ground: well({ in: 'sheet', box: [50, 540, 620, 356] }),
    attrs: comparisonRows(552, 5, { in: 'sheet' }),
    node_skills: node({ in: 'sheet', box: [50, 786, 620, 96] }),
    skill_now: skillIcon({ in: 'node_skills', box: [226, 788, 88, 88] }),
    better: picture(ARROW, { in: 'node_skills', box: [342, 814, 36, 36], angle: 90 }),
    skill_next: skillIcon({ in: 'node_skills', box: [406, 788, 88, 88] }),
    text_skill: text('soft', { in: 'sheet', box: [80, 790, 560, 88], wrap: 'fit' }),
    icon_keepsake: smallKeepsake({ in: 'sheet', box: [315, 787, 90, 90] }),

    node_price: node({ box: [30, 900, 660, 350] }),
    materials: text('name', { in: 'node_price', box: [50, 906, 220, 40], align: 'left', text: 'awakeningMaterials' }),
    refund: text('soft', { in: 'node_price', box: [280, 908, 390, 36], align: 'right', text: 'heroMaterialsReturned' }),
    slot: numbered(5, () => costItem({ in: 'node_price', box: [295, 954, 130, 176] })),
    btn_awake: button('primary', { in: 'node_price', box: [214, 1146, 292, 92], text: 'awakenHero' }),
    text_full: text('name', { box: [60, 1040, 600, 56], text: 'heroFullyAwakened', font: 28 }),
  },
  { seam: 640 },
);
