/*
 * Builds closedview from the altar's parts, with the panel put between the scenery and the rest.
 */
import { prefab } from '../../engine/layout';
import { altarPanel, altarParts } from '../altar/parts';
import type { closedview } from './closedview';

const { scenery, ...rest } = altarParts;

export default prefab<closedview>('prefab/team/closedview', { scenery, panel: altarPanel(), ...rest }, { seam: 640 });
