import { prefab } from '../../engine/layout';
import { button, panel, scene, text, well } from '../../widgets/kit';
import { list, titleBar } from '../../widgets/pieces';
import { campTabs } from '../pieces';
import type { petlist } from './petlist';

export default prefab<petlist>('prefab/genius/petlist', {
  scenery: scene('dusk'),
  topview: titleBar(),
  panel: panel({ box: [14, 104, 692, 1162] }),
  tabs: campTabs({ box: [24, 120, 420, 72] }),
  label_count: text('soft', { box: [446, 138, 110, 36], align: 'left', font: 22 }),
  btn_handbook: button('secondary', { box: [560, 126, 124, 60], text: 207003 }),
  well: well({ box: [28, 204, 664, 1044] }),
  list: list('prefab/summon/s_bustIcon', { box: [38, 214, 644, 1024], columns: 4, gap: 12, cellScale: 0.93 }),
});
