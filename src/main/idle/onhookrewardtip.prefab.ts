/*
 * Lays out the reward window: face, level and experience at the top, the well with the reward list
 * below them, and the line to continue under the panel. The title and the source have fixed texts
 * here; onhookrewardtip fills the face, the level, the bar and the list.
 */
import { prefab } from '../../engine/layout';
import { bar, mark, panel, text, titlePlate, well } from '../../widgets/kit';
import { face, rewards, tapToContinue } from '../../widgets/pieces';
import type { onhookrewardtip } from './onhookrewardtip';

export default prefab<onhookrewardtip>('prefab/onhook/onhookrewardtip', {
  img_rays: mark('rays', { box: [-20, 70, 760, 760] }),
  panel: panel({ box: [20, 440, 680, 350], curls: true }),
  text_tip: titlePlate({ box: [150, 398, 420, 84], text: 'rewards' }),
  node_face_ts: face({ box: [52, 504, 92, 92] }),
  text_lv: text('name', { box: [164, 512, 300, 34], align: 'left' }),
  text_source: text('name', { box: [344, 512, 300, 34], align: 'right', text: 'idleGains' }),
  bar_exp: bar('exp', { box: [164, 556, 480, 24] }),
  ground: well({ box: [40, 614, 640, 156] }),
  sv_drop: rewards({ box: [40, 622, 640, 140], isCentred: true }),
  text_continue: tapToContinue(802),
});
