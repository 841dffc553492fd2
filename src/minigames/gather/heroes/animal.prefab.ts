/*
 * Builds a pet from one looping animation, its entity settings and the collider that animal.onLoad
 * fetches.
 */
import { prefab } from '../../../engine/layout';
import { spine } from '../../../engine/specs';
import { COLLIDER_TYPE, ENTITY_TYPE } from '../gatherdefine';
import type { animal } from './animal';

/**
 * The animation must start here: a new pet's status is already WAIT, and the setter ignores an
 * equal value.
 */
export default prefab<animal>(
  'prefab/minigame/gather/animal',
  { skel: spine('spine/animal_001/animal_001', { scale: 0.4, animation: 'wait', loop: true, batched: true }) },
  {
    size: [0, 0],
    components: {
      animal: { entityType: ENTITY_TYPE.ANIM, entity_size: { width: 90, height: 70 } },
      Collider: { radius: 40, offsetY: 30, group: COLLIDER_TYPE.ANIMAL },
    },
  },
);
