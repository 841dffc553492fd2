import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { arrow, disc, text } from '../../widgets/kit';
import type { activityicons } from './activityicons';

const entry = disc({ at: [0, 0], text: '' });

/** Its middle is the first button's. */
export default prefab<activityicons>(
  'prefab/main/activityicons',
  {
    node_icons: node({ at: [0, 0] }),
    btn_activity: { ...entry, inner: { ...entry.inner, timetext: text('tiny', { at: [0, -76], size: [98, 24] }) } },
    btn_Retract: arrow({ at: [-612, 0], size: [46, 46] }),
  },
  { size: [72, 72] },
);
