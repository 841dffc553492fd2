/*
 * Lays out the gallery page: the miner with his find, a column of round buttons on the left, the
 * pickaxe counter with the dig buttons, and the furnaces at the bottom. The keys of the parts that
 * the code works with match the fields declared in layer_mining_main, so a key and its field have
 * to be renamed together. Whatever names a parent with `in` shows and hides with that parent.
 */
import { prefab } from '../../../engine/layout';
import { node, spine, use } from '../../../engine/specs';
import { ADVERT } from '../../../rules/adverts';
import { bar, button, clock, disc, mark, picture, plate, text, touchArea } from '../../../widgets/kit';
import { advertButton, redPoint } from '../../../widgets/pieces';
import type { furnaceyard } from '../smelting/furnaceyard';
import type { layer_mining_main } from './layer_mining_main';

/**
 * A child's box uses the same page coordinates as its parent's: node_result is centred on 400 + 75
 * = 475 and its rays on 345 + 130 = 475. The result starts inactive, and updateView shows it once
 * there is a find.
 */
export default prefab<layer_mining_main>(
  'prefab/mining/layer_mining_main',
  {
    shadow: mark('shadow', { box: [170, 628, 170, 36] }),
    miner: spine('spine/eft_ui_03/eft_ui_03', { box: [250, 644, 0, 0], scale: 1.1 }),
    node_result: touchArea({ box: [400, 370, 150, 150], active: false }),
    rays: mark('rays', { in: 'node_result', box: [345, 315, 260, 260] }),
    img_result: picture('', { in: 'node_result', box: [400, 370, 150, 150] }),

    btn_openiron: disc({ box: [22, 210, 80, 80], size: [80, 80], icon: 'ui/sign/anvil_impact', text: 'crackOreDoor' }),
    img_red: node({ box: [66, 198, 60, 30] }),
    plate_wedges: plate({ in: 'img_red', box: [66, 198, 60, 30] }),
    text_wedges: text('tiny', { in: 'img_red', box: [70, 200, 52, 26] }),
    btn_privilege: disc({ box: [22, 340, 80, 80], size: [80, 80], icon: 'ui/sign/crown', text: 'miningPrivileges' }),
    point_privilege: redPoint({ box: [94, 348, 0, 0] }),
    btn_activity: disc({ box: [22, 470, 80, 80], size: [80, 80], icon: 'ui/sign/present', text: 'miningPacks' }),
    point_activity: redPoint({ box: [94, 478, 0, 0] }),

    node_cost: touchArea({ box: [190, 668, 340, 60] }),
    bar_time: bar('gold', { in: 'node_cost', box: [236, 682, 270, 32] }),
    img_pickaxe: picture('', { in: 'node_cost', box: [190, 664, 68, 68] }),
    text_count: text('num', { in: 'node_cost', box: [266, 682, 220, 32] }),
    text_time: clock({ box: [550, 682, 120, 32] }),
    btn_ad: advertButton(ADVERT.PICKAXES, { box: [16, 748, 210, 84] }),
    btn_dig: button('primary', { box: [240, 742, 240, 96], text: 'digOre' }),
    btn_auto: button('secondary', { box: [494, 748, 210, 84], text: 'startAutoDig', font: 28 }),

    furnaces: use<furnaceyard>('prefab/mining/furnaceyard', { box: [14, 856, 692, 410] }),
    skel_finger: spine('spine/ui_finger/ui_finger', { box: [420, 800, 0, 0], animation: 'wait', loop: true }),
  },
  { seam: [170, 850] },
);
