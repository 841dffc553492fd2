/*
 * Builds the altar's page for hero rebirth from the shared refund parts and three text keys, with
 * the seam of the altar's frame.
 */
import { prefab } from '../../../engine/layout';
import { refundParts } from '../../../growth/pieces/steps';
import type { petrebirth } from './petrebirth';

export default prefab<petrebirth>('prefab/altar/petrebirth', refundParts('aboutHeroRebirth', 'noHeroNeedsRebirth', 'heroRebirth'), { seam: 640 });
