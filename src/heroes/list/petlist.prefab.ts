import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import type { basetopview } from '../../foundation/basetopview';
import { button, panel, scene, text, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import { campTabs } from '../pieces';
import type { petlist } from './petlist';

export default prefab<petlist>('prefab/genius/petlist', {
  scenery: scene('dusk'),
  topview: use<basetopview>('prefab/common/basetopview', { box: [0, 0, 720, 1280] }),
  panel: panel({ box: [14, 104, 692, 1162] }),
  tabs: campTabs({ box: [24, 120, 420, 72] }),
  label_count: text('soft', { box: [446, 138, 110, 36], align: 'left', font: 22 }),
  btn_handbook: button('secondary', { box: [560, 126, 124, 60], text: 207003 }),
  well: well({ box: [28, 204, 664, 1044] }),
  list: list('prefab/summon/s_bustIcon', { box: [38, 214, 644, 1024], columns: 4, gap: 12, cellScale: 0.93 }),
});
