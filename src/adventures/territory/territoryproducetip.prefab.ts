/*
 * Lays out a titled popup whose framed well holds a list of building cells, with the list 8 units
 * inside the well on each side.
 */
import { prefab } from '../../engine/layout';
import { popup, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { territoryproducetip } from './territoryproducetip';

export default prefab<territoryproducetip>('prefab/territory/territoryproducetip', {
  ...popup({ box: [20, 150, 680, 1000], title: 'buildingList' }),
  field: well({ box: [36, 206, 648, 924] }),
  lv_buildings: list('prefab/territory/territorybuildcell', { box: [44, 214, 632, 908], gap: 6 }),
});
