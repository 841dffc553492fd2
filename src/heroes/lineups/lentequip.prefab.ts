/*
 * Lays out the column of four gear tiles of one team place. The tiles have to stay direct
 * children, since lentthings looks for them only among those.
 */
import { prefab } from '../../engine/layout';
import { sprite } from '../../engine/specs';
import { well } from '../../widgets/kit';
import { heroEntry } from '../pieces/parts';
import type { lentthings } from './lentthings';

/**
 * Rows 0 to 3 are centred at 117, 39, -39 and -117.
 */
const piece = (row: number) => ({ at: [0, 117 - 78 * row] as const, width: 72 });

export default prefab<lentthings>(
  'prefab/tips/lentequip',
  {
    ground: well({ size: [96, 324] }),
    equip1: heroEntry('equip1', piece(0)),
    equip2: heroEntry('equip2', piece(1)),
    equip3: heroEntry('equip3', piece(2)),
    equip4: heroEntry('equip4', piece(3)),
    img_check: sprite('ui/kit/chosen', { size: [104, 332], type: 'sliced', active: false }),
  },
  { size: [96, 324], name: 'lentthings' },
);
