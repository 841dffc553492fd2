import { prefab } from '../../engine/layout';
import type { herosheet } from './herosheet';
import { sheetParts } from './sheetparts';

/** The narrow herosheet, for two side by side. */
export default prefab<herosheet>('prefab/petbox/herosheet', sheetParts([316, 498], [20, 256], [24, 372]), { size: [316, 498] });
