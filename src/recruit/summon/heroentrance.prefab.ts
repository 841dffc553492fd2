import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { mark } from '../../widgets/kit';
import type { heroentrance } from './heroentrance';

/** The hero's feet are at the layout's centre. */
export default prefab<heroentrance>('prefab/summon/heroentrance', {
  img_rays: mark('rays', { at: [0, 220], size: [760, 760] }),
  img_glow: mark('glow', { at: [0, 220], size: [560, 620] }),
  shadow: mark('shadow', { at: [0, 0], size: [230, 54] }),
  node_pet: node(),
});
