// The parts of the Card Box's screen; its two layouts differ in their background.
import type { Parts } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import { ADVERT } from '../../rules/adverts';
import { bar, button, clock, disc, helpButton, inkPlate, mark, panel, picture, type Scene, scene, sign, text } from '../../widgets/kit';
import { advertButton, list, redPoint, titleBar } from '../../widgets/pieces';
import type { chancefan } from './chancefan';
import type { recruitupgradetip } from './recruitupgradetip';

/** On a tall phone the box stays with the painting, and the panel goes to the foot. */
export const SEAM = [140, 650] as const;

/**
 * Boxes count y downwards from the top, while the offsets in `at` count upwards from their holder.
 * So btn_speed, 140 below node_advancing at 1000, is centred on 1140, exactly where btn_upgrade
 * and btn_advance lie (1092 + 48). The three share one place and only one of them should show at a
 * time; moving one means moving all. The parts around the box end by 642 and the panel starts at
 * 660, which leaves the seam at 650 in a gap; keep it free when shifting things.
 */
export function upgradeParts(light: Scene): Parts<recruitupgradetip> {
  const parts = {
    ground: scene(light),
    glow: mark('glow', { box: [60, 180, 600, 460] }),
    fan: use<chancefan>('prefab/petbox/chancefan', { box: [360, 520, 0, 0] }),
    shadow: mark('shadow', { box: [240, 552, 240, 50] }),
    img_box: picture('ui/home/cardbox', { box: [250, 396, 220, 180] }),
    crest: sign('lantern_flame_blood', { box: [343, 503, 34, 34] }),
    ink: inkPlate({ box: [220, 590, 280, 52] }),
    text_level: text('head', { box: [230, 592, 260, 46] }),
    btn_info: helpButton({ box: [508, 592, 48, 48] }),
    text_info: text('name', { box: [560, 598, 130, 36], align: 'left', text: 'chances', font: 22 }),
    panel: panel({ box: [14, 660, 692, 600], curls: 'top' }),
    hint: text('soft', { box: [60, 684, 600, 34], text: 'betterCardBoxBetterHeroes' }),
    lv_pet: list('prefab/petbox/newcomercell', { box: [40, 726, 640, 236], horizontal: true, isCentred: true, gap: 14 }),
    text_empty: text('soft', { box: [110, 824, 500, 40] }),
    node_bar: node({ box: [360, 1006, 0, 0] }),
    bar: bar('gold', { in: 'node_bar', at: [0, 0], size: [560, 30] }),
    text_stage: text('num', { in: 'node_bar', at: [0, 1], size: [160, 30], font: 21 }),
    node_cost: node({ box: [360, 1056, 0, 0] }),
    img_cost: picture('', { in: 'node_cost', at: [-74, 0], size: [44, 44] }),
    text_have: text('num', { in: 'node_cost', at: [-46, 0], align: 'left' }),
    text_need: text('num', { in: 'node_cost', at: [20, 0], align: 'left' }),
    btn_upgrade: button('primary', { box: [190, 1092, 340, 96], text: 'upgradeCardBox', font: 38 }),
    btn_advance: button('primary', { box: [190, 1092, 340, 96], text: 'cardBoxBreakthrough', font: 38 }),
    node_advancing: node({ box: [360, 1000, 0, 0] }),
    text_time: clock({ in: 'node_advancing', at: [0, 0], size: [130, 40], font: 28 }),
    btn_speed: button('primary', { in: 'node_advancing', at: [0, -140], size: [340, 96], text: 'speedUp', font: 38 }),
    speed_point: redPoint({ in: 'btn_speed', at: [155, 36] }),
    img_speed: picture('', { in: 'node_advancing', at: [-28, -58], size: [44, 44] }),
    text_speed: text('num', { in: 'node_advancing', at: [0, -58], align: 'left' }),
    node_rush: node({ in: 'node_advancing', at: [222, -10] }),
    btn_ad: advertButton(ADVERT.CARD_BOX_RUSH, { in: 'node_rush', at: [0, 0], size: [190, 84] }),
    text_saves: text('gain', { in: 'node_rush', at: [0, -60], size: [220, 30], font: 20 }),
    btn_draw: disc({ box: [44, 1104, 72, 72], icon: 'ui/sign/card_random', text: 'recruit' }),
    draw_point: redPoint({ in: 'btn_draw', at: [28, 28] }),
    btn_shop: disc({ box: [604, 1104, 72, 72], icon: 'ui/sign/shopping_bag', text: 'tradeFavours' }),
    node_top: titleBar(),
  };
  // Going through a variable matters: TypeScript refuses unknown names in a fresh literal, but not
  // here, so purely decorative parts need no field in recruitupgradetip, while the declared ones
  // are still checked. Each call builds a new object, and the layouts differ only in the scene
  // passed for ground. Names given to `in` must match keys above.
  return parts;
}
