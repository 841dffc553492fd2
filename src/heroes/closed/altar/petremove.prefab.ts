/*
 * Lays out the page for sending heroes away, from top to bottom: a tip, the grid of heroes, three
 * quality ticks, the expected gift beside the amount in hand, and two buttons.
 */
import { prefab } from '../../../engine/layout';
import { thingGrid } from '../../../growth/pieces/parts';
import { button, cost, numbered, text, tick, well } from '../../../widgets/kit';
import { icon, nothing } from '../../../widgets/pieces';
import { altarPanel } from '../../altar/parts';
import type { petremove } from './petremove';

/**
 * The ticks stand 214 apart and are 206 wide, so they start at 48, 262 and 476 and leave gaps of
 * 8.
 */
export default prefab<petremove>(
  'prefab/altar/petremove',
  {
    panel: altarPanel(),
    text_tip: text('soft', { box: [40, 192, 640, 40], text: 'theyLeaveAsFriends' }),
    well: well({ box: [30, 240, 660, 690] }),
    lv_item: thingGrid({ box: [40, 248, 640, 674] }),
    node_nobody: nothing('nobodyMayLeave', { box: [110, 460, 500, 240], hold: 'middle' }),
    btn_gou: numbered(3, i => tick({ box: [48 + 214 * i, 940, 206, 64] })),
    ts_icon: icon({ box: [50, 1020, 88, 88] }),
    text_getNum: text('name', { box: [154, 1042, 300, 44], align: 'left' }),
    costItem: cost({ box: [490, 1042, 180, 44], icon: 'icon/item/item_47501' }),
    btn_shop: button('secondary', { box: [50, 1140, 260, 92], text: 'favoursShop' }),
    btn_comp: button('hot', { box: [350, 1140, 320, 92], text: 'dismissHeroes' }),
  },
  { seam: 640 },
);
