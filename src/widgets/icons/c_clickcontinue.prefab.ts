import { prefab } from '../../engine/layout';
import { text } from '../kit';
import type { c_clickcontinue } from './c_clickcontinue';

export default prefab<c_clickcontinue>('prefab/common/c_clickcontinue', { text: text('name', { at: [0, 0], size: [600, 34], font: 24 }) }, { size: [600, 34] });
