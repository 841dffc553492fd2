/*
 * Lays out a pickup, whose glow stays hidden until itemData gets a row with code2.
 */
import { prefab } from '../../../engine/layout';
import { spine, sprite } from '../../../engine/specs';
import { ENTITY_TYPE } from '../gatherdefine';
import type { battleitem } from './battleitem';

/**
 * Without entityType here, baseentity's default of ROLE would stand.
 */
export default prefab<battleitem>(
  'prefab/minigame/gather/battleitem',
  { node_spine: spine('', { animation: 'wait', batched: true, active: false }), img_item: sprite('') },
  { size: [0, 0], components: { battleitem: { entityType: ENTITY_TYPE.ITEM, entity_size: { width: 60, height: 60 } } } },
);
