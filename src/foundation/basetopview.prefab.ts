import type { Button } from '../engine';
import { prefab } from '../engine/layout';
import { comp, layout, sprite } from '../engine/specs';
import { backButton, helpButton, picture, shade, text } from '../widgets/kit';
import type { basetopview } from './basetopview';

/** The title bar's layout. A view includes it with node_top: titleBar(). */
export default prefab<basetopview>(
  'prefab/common/basetopview',
  {
    shade: shade('top'),
    btn_return: backButton({ box: [10, 14, 64, 64] }),
    text_title: text('title', { at: [-276, 594], font: 42, align: 'left' }),
    btn_help: helpButton({ at: [-70, 596], anchor: [0, 0.5] }),
    node_item: layout({ box: [260, 26, 446, 40], anchor: [1, 0.5], type: 'horizontal', resize: 'container', spacingX: 22 }),
    cell_item: comp<Button>('Button', {}, sprite('ui/kit/purse_plus', { box: [554, 26, 148, 40], type: 'sliced', active: false })),
    img_icon: picture('', { in: 'cell_item', box: [538, 22, 48, 48] }),
    text_num: text('num', { in: 'cell_item', box: [580, 28, 94, 36], align: 'right', font: 21 }),
  },
  { seam: 200 },
);
