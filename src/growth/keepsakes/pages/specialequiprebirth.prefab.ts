import { prefab } from '../../../engine/layout';
import { refundParts } from '../../pieces/steps';
import type { specialequiprebirth } from './specialequiprebirth';

export default prefab<specialequiprebirth>('prefab/altar/specialequiprebirth', refundParts(400329, 400330, 400328), { seam: 640 });
