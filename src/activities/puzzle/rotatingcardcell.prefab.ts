/*
 * Lays out one strip of the puzzle: a masked window as large as the strip, two pictures inside it
 * that are each six strips tall, a name plate and two lock discs. The cell's code sets the
 * pictures' paths and shifts them, so that the window cuts out its own slice.
 */
import { prefab } from '../../engine/layout';
import { mask, node } from '../../engine/specs';
import { disc, inkPlate, numbered, picture, text } from '../../widgets/kit';
import { STRIP } from './reel';
import type { rotatingcardcell } from './rotatingcardcell';

const SLICE = [0, 0, STRIP.width, STRIP.height] as const;
/**
 * Both discs share this box at the right edge (556 + 72 = 628), because updateLock shows at most
 * one of them.
 */
const LOCK = [556, 14, 72, 72] as const;

export default prefab<rotatingcardcell>(
  'prefab/activity/rotatingcardcell',
  {
    window: mask({ box: SLICE }),
    img_pet: numbered(2, () => picture('', { in: 'window', size: [STRIP.width, 6 * STRIP.height] })),
    edge: picture('ui/fair/strip', { box: SLICE }),
    img_sel: picture('ui/fair/strip_locked', { box: SLICE }),
    name_node: node({ box: [2, 62, 150, 34], inner: { ground: inkPlate({ size: [150, 34] }) } }),
    text_petName: text('tiny', { in: 'name_node', size: [124, 28] }),
    img_unlock: disc({ box: LOCK, icon: 'ui/sign/padlock_open_ink' }),
    img_lock: disc({ box: LOCK, icon: 'ui/sign/padlock' }),
  },
  { size: [628, STRIP.height] },
);
