import { BEYOND, DESIGN } from '../../engine/design';
import { prefab } from '../../engine/layout';
import { node, spine } from '../../engine/specs';
import { panel, paper, picture, rich, text, veil } from '../../widgets/kit';
import type { guideentitytalk } from './guideentitytalk';

export default prefab<guideentitytalk>(
  'prefab/guide/guideentitytalk',
  {
    dark: { ...veil({ size: [2600, 2600] }), place: { size: [2600, 2600], opacity: 170 } },
    /** The speaker; her feet are hidden behind the panel. */
    node_pet: node({ at: [-220, -330], scale: 0.8 }),
    spine_role: spine('spine/pet_10034/pet_10034', { in: 'node_pet', scale: 2.6, animation: 'wait' }),
    panel: panel({ box: [14, 916, 692, 236], curls: 'top' }),
    paper: paper({ box: [32, 946, 656, 188] }),
    img_titleFrame: picture('ui/kit/title_plate', { at: [-240, -276], size: [180, 56] }),
    text_name: text('proper', { in: 'img_titleFrame', at: [0, 2], size: [140, 44], font: 30 }),
    rich_content: rich('paper', { box: [60, 976, 600, 130], font: 27, lineHeight: 40, color: '#48321D' }),
    img_arror: picture('ui/kit/next', { box: [628, 1084, 40, 40] }),
  },
  // a touch turns the page also beyond the design, where tall phones have the bottom bar
  { box: [0, -BEYOND, DESIGN.width, DESIGN.height + 2 * BEYOND], seam: 900, components: { Button: { zoom: 1 } } },
);
