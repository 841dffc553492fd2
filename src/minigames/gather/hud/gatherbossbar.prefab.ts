/*
 * Lays out a boss's life: the running bar over the next one, with a name and a count of bars.
 */
import { prefab } from '../../../engine/layout';
import { progress, sprite } from '../../../engine/specs';
import { plate, text } from '../../../widgets/kit';
import type { gatherbossbar } from './gatherbossbar';

/**
 * Both bars share it, so the next one shows exactly where the upper one has drained.
 */
const box = [12, 8, 596, 28] as const;
const LAST = 'ui2/common/common_0145';

export default prefab<gatherbossbar>(
  'prefab/minigame/gather/gatherbossbar',
  {
    ground: plate({ box: [0, 0, 620, 44] }),
    img_nexthpbar: sprite(LAST, { box, active: false }),
    bar_hp: progress({ box, progress: 1, inner: { fill: sprite(LAST, { box }) } }),
    text_name: text('name', { box: [22, 5, 440, 34], align: 'left' }),
    text_hp: text('num', { box: [480, 5, 118, 34], align: 'right', active: false }),
  },
  { size: [620, 44] },
);
