import { prefab } from '../../engine/layout';
import { panel, rich, text } from '../../widgets/kit';
import { skillIcon } from '../../widgets/pieces';
import type { skillmsg } from './skillmsg';

/** Places are seen from the panel's middle; what hangs from its edges is placed when its height is known. */
export default prefab<skillmsg>('prefab/tips/skillmsg', {
  img_bg: panel({ size: [360, 220] }),
  icon: skillIcon({ in: 'img_bg', at: [-126, -56], size: [72, 72] }),
  text_name: text('proper', { in: 'img_bg', at: [42, -40], size: [244, 42], align: 'left', font: 30 }),
  text_type: text('soft', { in: 'img_bg', at: [42, -76], size: [244, 30], align: 'left' }),
  text_desc: text('body', { in: 'img_bg', anchor: [0.5, 1], at: [0, 0], size: [324, 30], align: 'left', wrap: true, font: 22 }),
  node_condition: rich('body', { in: 'img_bg', at: [-162, 0], size: [324, 30], font: 20 }),
});
