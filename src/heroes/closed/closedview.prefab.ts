import { prefab } from '../../engine/layout';
import { altarParts } from '../altar/parts';
import type { closedview } from './closedview';

export default prefab<closedview>('prefab/team/closedview', altarParts, { seam: 640 });
