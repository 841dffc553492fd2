import { prefab } from '../../../engine/layout';
import { refundParts } from '../../../growth/pieces/steps';
import type { petrebirth } from './petrebirth';

export default prefab<petrebirth>('prefab/altar/petrebirth', refundParts(203773, 203938, 110042), { seam: 640 });
