import { prefab } from '../engine/layout';

/** The dark behind a pop-up, which also takes the touches that miss it. */
export default prefab<object>(
  'prefab/common/tipmask',
  {},
  { name: 'Sprite', size: [720, 1600], components: { Sprite: { path: 'ui/kit/veil', type: 'sliced' }, Button: { zoom: 1 } } },
);
