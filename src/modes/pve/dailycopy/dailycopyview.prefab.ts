import { prefab } from '../../../engine/layout';
import { panel, scene } from '../../../widgets/kit';
import { list, titleBar } from '../../../widgets/pieces';
import type { dailycopyview } from './dailycopyview';

export default prefab<dailycopyview>('prefab/dailycopy/dailycopyview', {
  img_bg: scene('dawn'),
  // keeps the bright sky from shining between the cards
  ground: panel({ box: [-40, 92, 800, 1186] }),
  lv_content: list('prefab/dailycopy/dailycopycell', { box: [14, 100, 692, 1172], gap: 10, isCentred: true }),
  node_top: titleBar(),
});
