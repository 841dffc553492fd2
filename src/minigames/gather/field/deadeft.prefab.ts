/*
 * Lays out a fallen monster's blot; deadeft's show picks one of these marks each time.
 */
import { prefab } from '../../../engine/layout';
import type { deadeft } from './deadeft';

const MARKS = ['ui/gather/mark/1', 'ui/gather/mark/2', 'ui/gather/mark/3'];

export default prefab<deadeft>(
  'prefab/minigame/gather/deadeft',
  {},
  { size: [0, 0], components: { deadeft: { sf_dead: MARKS }, Sprite: { sizeMode: 'raw' } } },
);
