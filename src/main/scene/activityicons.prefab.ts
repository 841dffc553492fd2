/*
 * Lays out one round event button as a template, the arrow that folds the buttons away, and a tip
 * that starts hidden. The code in activityicons clones the template for each event and finds glow,
 * icon and timetext by name.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { arrow, disc, mark, panel, picture, text } from '../../widgets/kit';
import type { activityicons } from './activityicons';

/**
 * Kept apart so that its own inner parts can be spread between the new ones; a bare inner beside
 * ...entry would replace them.
 */
const entry = disc({ at: [0, 0], text: '' });

/** The buttons of events; the layout's origin is the centre of the first button. */
export default prefab<activityicons>(
  'prefab/main/activityicons',
  {
    node_icons: node({ at: [0, 0] }),
    btn_activity: {
      ...entry,
      inner: {
        glow: mark('glow', { size: [170, 170], active: false }),
        ...entry.inner,
        icon: picture('', { size: [56, 56] }),
        timetext: text('tiny', { at: [0, -84], size: [98, 24] }),
      },
    },
    btn_Retract: arrow({ at: [-612, 0], size: [46, 46] }),
    node_activitytip: node({ at: [-312, -190], size: [460, 200], active: false }),
    ground: panel({ in: 'node_activitytip', at: [0, 0], size: [460, 200] }),
    text_title: text('head', { in: 'node_activitytip', at: [0, 64], size: [420, 44] }),
    text_content: text('body', { in: 'node_activitytip', at: [0, -24], size: [410, 120], wrap: true, align: 'left' }),
  },
  { size: [72, 72] },
);
