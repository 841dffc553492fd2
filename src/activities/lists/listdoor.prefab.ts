/*
 * Lays out a group as a wide door for activitylisttip1. Everything visible is placed in btn_group,
 * so it belongs to the one button that activitylistcell listens to. The arrow and the 'go' text
 * are fixed; the class fills in the rest.
 */
import { prefab } from '../../engine/layout';
import { frame, picture, text, touchArea } from '../../widgets/kit';
import { redPoint } from '../../widgets/pieces';
import type { activitylistcell } from './activitylistcell';

/**
 * The door fills its cell, as the tip that uses it doesn't stagger its cells.
 */
const box = [0, 0, 628, 150] as const;

export default prefab<activitylistcell>(
  'prefab/activity/listdoor',
  {
    btn_group: { ...touchArea({ box }), components: { Button: { zoom: 1.02 } } },
    img_frame: picture('', { in: 'btn_group', box }),
    rim: frame({ in: 'btn_group', box }),
    text_name: text('title', { in: 'btn_group', box: [26, 24, 360, 60], align: 'left', font: 42 }),
    arrow: picture('ui/kit/next', { in: 'btn_group', box: [26, 92, 40, 40] }),
    text_go: text('name', { in: 'btn_group', box: [74, 94, 160, 36], align: 'left', text: 'go' }),
    point: redPoint({ in: 'btn_group', box: [610, 18, 0, 0] }),
  },
  { name: 'activitylistcell', size: [628, 150] },
);
