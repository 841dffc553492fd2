/*
 * Lays out a titled section with a starting height of 200; equipinfosection replaces it once the
 * lines are known.
 */
import { prefab } from '../../engine/layout';
import { paper, rich, text } from '../../widgets/kit';
import type { equipinfosection } from './equipinfosection';

export default prefab<equipinfosection>(
  'prefab/equip/equipinfosection',
  {
    img_bg: paper({ box: [0, 0, 648, 200] }),
    text_title: text('paper', { box: [24, 8, 600, 40], align: 'left', font: 28 }),
    text_lines: rich('paper', { box: [24, 52, 600, 130], font: 22 }),
  },
  { size: [648, 200] },
);
