import { prefab } from '../../engine/layout';
import { bar, mark, panel, text, titlePlate, well } from '../../widgets/kit';
import { face, rewards } from '../../widgets/pieces';
import type { onhookrewardtip } from './onhookrewardtip';

export default prefab<onhookrewardtip>('prefab/onhook/onhookrewardtip', {
  img_rays: mark('rays', { box: [-20, 70, 760, 760] }),
  panel: panel({ box: [20, 400, 680, 480], curls: true }),
  text_tip: titlePlate({ box: [150, 358, 420, 84], text: 109009 }),
  node_face_ts: face({ box: [52, 470, 92, 92] }),
  text_lv: text('name', { box: [164, 478, 300, 34], align: 'left' }),
  bar_exp: bar('exp', { box: [164, 522, 480, 24] }),
  ground: well({ box: [40, 584, 640, 276] }),
  sv_drop: rewards({ box: [40, 590, 640, 264] }),
  text_continue: text('name', { box: [60, 896, 600, 36], text: 203669, font: 24 }),
});
