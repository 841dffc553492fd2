import { prefab } from '../../engine/layout';
import type { herosheet } from './herosheet';
import { sheetParts } from './sheetparts';

/** The wide herosheet, for one alone: what a narrow sheet has below stands at the right. */
export default prefab<herosheet>('prefab/petbox/herosheetwide', sheetParts([644, 288], [352, 218], [352, 100]), { size: [644, 288], name: 'herosheet' });
