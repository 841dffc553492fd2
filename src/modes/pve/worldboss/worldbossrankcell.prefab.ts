import { prefab } from '../../../engine/layout';
import { picture } from '../../../widgets/kit';
import { RIVAL_ROW, rivalParts } from '../../../widgets/ranks/parts';
import type { worldbossrankcell } from './worldbossrankcell';

export default prefab<worldbossrankcell>(
  'prefab/worldboss/worldbossrankcell',
  { ...rivalParts(410), img_guild: picture('', { box: [106, 16, 84, 84] }) },
  { size: RIVAL_ROW },
);
