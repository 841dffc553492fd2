/*
 * Lays out the screen of the peaks: a title bar over a centred list whose cells are peakcards,
 * filled by zhenfacopyview.
 */
import { prefab } from '../../../engine/layout';
import { cardGround, scene } from '../../../widgets/kit';
import { list, titleBar } from '../../../widgets/pieces';
import type { zhenfacopyview } from './zhenfacopyview';

export default prefab<zhenfacopyview>('prefab/zhenfacopy/zhenfacopyview', {
  scenery: scene('dusk'),
  node_top: titleBar(),
  ground: cardGround(),
  cards: list('prefab/zhenfacopy/peakcard', { box: [0, 100, 720, 1170], gap: 10, isCentred: true }),
});
