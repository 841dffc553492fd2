/*
 * Lays out the skip button, with a touch area of 116 by 64 that is larger than its visible plate
 * of 108 by 46.
 */
import { prefab } from '../../engine/layout';
import { plate, text, touchArea } from '../../widgets/kit';
import type { guideskip } from './guideskip';

const size = [116, 64] as const;

export default prefab<guideskip>(
  'prefab/guide/guideskip',
  {
    btn_skip: { ...touchArea({ size }), inner: { ground: plate({ size: [108, 46] }) } },
    text_skip: text('body', { at: [0, 0], size: [90, 32] }),
  },
  { size },
);
