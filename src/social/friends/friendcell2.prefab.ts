import { prefab } from '../../engine/layout';
import { button, stamp } from '../../widgets/kit';
import type { friendcell2 } from './friendcell2';
import { personParts, ROW } from './parts';

export default prefab<friendcell2>(
  'prefab/friend/friendcell2',
  {
    ...personParts,
    btn_add: button('secondary', { box: [434, 26, 180, 64], text: 111008 }),
    img_asked: stamp({ box: [442, 26, 164, 64], text: 500152 }),
  },
  { size: ROW },
);
