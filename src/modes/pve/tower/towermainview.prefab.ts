/*
 * Lays out four doors one below the other, with the labels, arrow, red point and touch area that
 * belong to each. Every numbered list runs over the same i, which towermainview matches with the
 * order of TOWER_TYPES. door() gives the place of a whole door and on() that of a part on it, so
 * moving a door takes its parts along.
 */
import { prefab } from '../../../engine/layout';
import { arrow, backdrop, cardGround, numbered, shade, text, touchArea } from '../../../widgets/kit';
import { redPoint, titleBar } from '../../../widgets/pieces';
import { type Box, card } from '../pieces/parts';
import type { towermainview } from './towermainview';

/** On a tall phone the doors move apart evenly. */
const door = (i: number) => ({ box: [14, 104 + 290 * i, 692, 276] as Box, hold: (i + 1) / 5 });
/**
 * x counts from the screen's edge, y from the top of the door: on(2, 44, 26, …) lies at 104 + 580
 * + 26 = 710. The door's hold is kept, or the part would drift off its door on a tall phone.
 */
const on = (i: number, x: number, y: number, w: number, h: number) => ({ ...door(i), box: [x, door(i).box[1] + y, w, h] as Box });
/** Who may climb each tower. */
const FOR_WHOM = ['', 'forPineAndMoonHeroes', 'forFlameAndMoonHeroes', 'forTideAndMoonHeroes'] as const;

export default prefab<towermainview>('prefab/tower/towermainview', {
  img_bg: backdrop('ui/tower/sky_1'),
  shade: shade('foot', 600),
  ground: cardGround(),
  img_door: numbered(4, i => card(`ui/tower/door_${i + 1}`, door(i).box, door(i).hold)),
  Text_title: numbered(4, i => text('title', { ...on(i, 44, 26, 380, 68), align: 'left', font: 54 })),
  text_floor: numbered(4, i => text('power', { ...on(i, 46, 104, 360, 40), align: 'left', font: 28 })),
  text_camps: numbered(4, i => text('name', { ...on(i, 46, 150, 360, 32), align: 'left', font: 22, text: FOR_WHOM[i] })),
  text_time: numbered(4, i => text('name', { ...on(i, 46, 216, 360, 34), align: 'left', font: 23 })),
  btn: numbered(4, i => arrow(on(i, 626, 196, 64, 64))),
  point: numbered(4, i => redPoint(on(i, 676, 2, 28, 28))),
  btn_click: numbered(4, i => touchArea(door(i))),
  node_top: titleBar(),
});
