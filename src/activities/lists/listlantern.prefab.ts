import { prefab } from '../../engine/layout';
import { button, picture, text, touchArea } from '../../widgets/kit';
import { redPoint } from '../../widgets/pieces';
import type { activitylistcell } from './activitylistcell';

/** A button's look without its Button: the whole cell takes the tap. */
const { Button: _, ...look } = button('secondary', {}).components;
const go = button('secondary', { in: 'btn_group', box: [24, 362, 136, 60], text: 'go', font: 26 });

export default prefab<activitylistcell>(
  'prefab/activity/listlantern',
  {
    btn_group: touchArea({ box: [0, 70, 184, 360] }),
    // the lantern's cord begins above the window, so that the cell can hang lower
    img_frame: picture('', { in: 'btn_group', box: [0, -60, 184, 360] }),
    text_name: text('name', { in: 'btn_group', box: [4, 290, 176, 68], wrap: 'fit', lineHeight: 30 }),
    go: { ...go, main: 'Sprite', components: look },
    point: redPoint({ in: 'btn_group', box: [152, 120, 0, 0] }),
  },
  { name: 'activitylistcell', size: [184, 508] },
);
