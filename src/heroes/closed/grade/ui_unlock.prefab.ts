/*
 * Draws a padlock on a ring, with looping rays that stay hidden until ui_unlock's showReady turns
 * them on.
 */
import { prefab } from '../../../engine/layout';
import { node, spine } from '../../../engine/specs';
import { mark, sign } from '../../../widgets/kit';
import type { ui_unlock } from './ui_unlock';

export default prefab<ui_unlock>(
  'prefab/team/ui_unlock',
  {
    node_ready: node({ active: false, inner: { rays: spine('spine/ui_backlight/ui_backlight', { animation: 'wait', loop: true }) } }),
    ring: mark('ring', { size: [200, 200] }),
    padlock: sign('padlock', { size: [100, 100] }),
  },
  { size: [200, 200] },
);
