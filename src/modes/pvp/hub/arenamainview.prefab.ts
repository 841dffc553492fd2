/*
 * Lays out the hub: scenery, a title bar and three doors one below another.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { cardGround, numbered, scene, shade } from '../../../widgets/kit';
import { titleBar } from '../../../widgets/pieces';
import type { arenamainview } from './arenamainview';
import type { contestdoor } from './contestdoor';

/**
 * Doors start at 104, 488 and 872; at 368 high and 384 apart, they leave gaps of 16.
 */
export default prefab<arenamainview>(
  'prefab/arena/arenamainview',
  {
    scene: scene('dusk'),
    shade: shade('top'),
    ground: cardGround(),
    door: numbered(3, i => use<contestdoor>('prefab/arena/contestdoor', { box: [14, 104 + 384 * i, 692, 368], hold: (i + 1) / 4 })),
    node_top: titleBar(),
  },
  { seam: [100, 1260] },
);
