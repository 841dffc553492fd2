/*
 * Lays out one house of the idle screen: shadow, picture, badge, rays behind a gift sign, name,
 * state and red dot. The pictures without a path here are filled by idlehouse, which finds each
 * part by its name.
 */
import { prefab } from '../../engine/layout';
import { hanging, mark, picture, sign, text } from '../../widgets/kit';
import { redPoint } from '../../widgets/pieces';
import type { idlehouse } from './idlehouse';

const size = [104, 130] as const;

/**
 * The Button sits on the root because idlehouse.setData asks its own node for it.
 */
export default prefab<idlehouse>(
  'prefab/onhook/idlehouse',
  {
    shadow: mark('shadow', { at: [0, -34], size: [96, 24] }),
    img_house: picture('', { at: [0, 28], size: [260, 290], scale: 0.46 }),
    img_status: picture('', { at: [-36, 14], size: [38, 38] }),
    ui_victory: hanging({ angle: 30, seconds: 3 }, mark('rays', { at: [26, -14], size: [110, 110] })),
    img_box: sign('open_treasure_chest', { at: [26, -14] }),
    text_name: text('name', { at: [0, -52], size: [104, 30], font: 23 }),
    text_state: text('gain', { at: [0, 46], size: [104, 26], font: 20 }),
    redPoint: redPoint({ at: [38, 26] }),
  },
  { size, components: { Button: {} } },
);
