/*
 * Lays out the upgrade page: a single keepsake, and a heading over up to four attribute rows.
 */
import { prefab } from '../../../engine/layout';
import { C } from '../../../rules/colours';
import { text, well } from '../../../widgets/kit';
import { changeRows, priceBar } from '../../pieces/steps';
import { NOW, seam } from '../parts';
import type { layer_specialequipupgrade } from './layer_specialequipupgrade';

/**
 * The rows end at 1070, right on the shared seam, and the well reaches 2 beyond it.
 */
export default prefab<layer_specialequipupgrade>(
  'prefab/specialequip/layer_specialequipupgrade',
  {
    specialequip_icon_1: NOW,
    well: well({ box: [34, 866, 652, 206] }),
    head: text('soft', { box: [58, 874, 400, 30], align: 'left', text: 'keepsakeUpgradeBonuses', color: C.gold }),
    changes: changeRows({ box: [80, 906, 560, 164], count: 4, hold: 'both' }),
    price: priceBar(),
  },
  { seam },
);
