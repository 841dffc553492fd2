/*
 * Places two summon buttons side by side, for the smaller and the larger draw; drawbuttons sets
 * their words, prices and actions.
 */
import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import type { drawbutton } from '../../recruit/summon/drawbutton';
import type { drawbuttons } from './drawbuttons';

/**
 * x counts from the middle, so -162 and 162 keep the pair centred.
 */
const one = (layout: string, x: number) => use<drawbutton>(layout, { name: 'drawbutton', at: [x, 0], scale: 0.94 });

export default prefab<drawbuttons>(
  'prefab/activity/drawbuttons',
  { btn_one: one('prefab/summon/drawone', -162), btn_many: one('prefab/summon/drawten', 162) },
  { size: [628, 136] },
);
