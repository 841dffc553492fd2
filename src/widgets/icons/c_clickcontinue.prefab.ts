import { prefab } from '../../engine/layout';
import { inkPlate, text } from '../kit';
import type { c_clickcontinue } from './c_clickcontinue';

// on ink, since anything may lie behind it: pop-ups leave the screen below in sight
export default prefab<c_clickcontinue>(
  'prefab/common/c_clickcontinue',
  { ink: inkPlate({ at: [0, 0], size: [320, 48] }), text: text('name', { at: [0, 0], size: [296, 36], font: 24 }) },
  { size: [320, 48] },
);
