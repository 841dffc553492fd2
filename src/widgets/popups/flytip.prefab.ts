import { prefab } from '../../engine/layout';
import { inkPlate, rich } from '../kit';
import type { flytip } from './flytip';

export default prefab<flytip>('prefab/common/flytip', {
  img_bg: inkPlate({ box: [110, 612, 500, 56] }),
  text_msg: rich('name', { at: [0, 0], anchor: [0.5, 0.5], align: 'center', font: 26 }),
});
