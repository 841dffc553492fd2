/*
 * Lays out six dark lamps on an ink plate, with a touch area over the whole strip that is taller
 * than the plate.
 */
import { prefab } from '../engine/layout';
import { inkPlate, picture, touchArea } from '../widgets/kit';
import type { halostrip } from './halostrip';

/**
 * Centres the row on the strip: lamps 0 to 5 stand at -85, -51, -17, 17, 51 and 85.
 */
const lamp = (i: number) => picture('ui/battle/halo_none', { at: [(i - 2.5) * 34, 0], size: [30, 30] });

export default prefab<halostrip>(
  'prefab/team/halostrip',
  {
    ink: inkPlate({ size: [250, 48] }),
    img_halo1: lamp(0),
    img_halo2: lamp(1),
    img_halo3: lamp(2),
    img_halo4: lamp(3),
    img_halo5: lamp(4),
    img_halo6: lamp(5),
    btn_halo: touchArea({ size: [250, 64] }),
  },
  { size: [250, 64] },
);
