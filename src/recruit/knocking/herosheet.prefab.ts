import { prefab } from '../../engine/layout';
import type { herosheet } from './herosheet';
import { sheetParts } from './sheetparts';

/** Narrow, to stand beside another one. */
export default prefab<herosheet>('prefab/petbox/herosheet', sheetParts([316, 498], [20, 284], [24, 372]), { size: [316, 498] });
