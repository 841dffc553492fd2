import { prefab } from '../engine/layout';
import { WHOLE } from '../widgets/kit';

/** The dark behind a pop-up, which also takes the touches that miss it. */
export default prefab<object>(
  'prefab/common/tipmask',
  {},
  { name: 'Sprite', size: WHOLE, components: { Sprite: { path: 'ui/kit/veil', type: 'sliced' }, Button: { zoom: 1 } } },
);
