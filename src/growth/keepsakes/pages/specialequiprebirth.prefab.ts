/*
 * Builds the keepsake rebirth page from the shared refundParts, adding its own three texts and a
 * seam.
 */
import { prefab } from '../../../engine/layout';
import { refundParts } from '../../pieces/steps';
import type { specialequiprebirth } from './specialequiprebirth';

export default prefab<specialequiprebirth>(
  'prefab/altar/specialequiprebirth',
  refundParts('aboutKeepsakeRebirth', 'noKeepsakeImprovedYet', 'keepsakeRebirth'),
  { seam: 640 },
);
