/*
 * Lays out the first page of a Maxim: scroll and name on top, then the description, a sheet with
 * two columns of attributes, the battle effect and two buttons. The keys here match the fields
 * that layer_heartlaw_info declares, so a key renamed here has to be renamed there too.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { button, inkPlate, mark, paper, picture, text, well } from '../../../widgets/kit';
import { attrLines } from '../../pieces/parts';
import type { layer_heartlaw_info } from './layer_heartlaw_info';
import { seam } from './parts';

/**
 * Shared by node_effect and the well inside it, so that both cover the same area. As left, top,
 * width and height it ends at 1060 + 84 = 1144, which leaves 16 above the buttons at 1160.
 */
const EFFECT = [34, 1060, 652, 84] as const;

export default prefab<layer_heartlaw_info>(
  'prefab/heartlaw/layer_heartlaw_info',
  {
    ring: mark('ring', { box: [190, 278, 340, 340] }),
    img_scroll: picture('', { box: [240, 298, 240, 290] }),
    ink: inkPlate({ box: [130, 594, 460, 58] }),
    text_name: text('proper', { box: [170, 598, 380, 50] }),
    about: well({ box: [34, 660, 652, 62] }),
    text_desc: text('body', { box: [54, 662, 612, 58], font: 22 }),

    paper: paper({ box: [34, 814, 652, 234], hill: true }),
    title_base: text('paperSoft', { box: [60, 826, 270, 36], align: 'left', text: 'maximBaseAttributes' }),
    base: attrLines({ box: [60, 864, 270, 170], count: 5 }),
    title_pondered: text('paperSoft', { box: [372, 826, 200, 36], align: 'left', text: 'maximExtraEffects' }),
    text_level: text('paper', { box: [572, 826, 90, 36], align: 'right', font: 22 }),
    pondered: attrLines({ box: [372, 864, 290, 170], count: 5 }),
    node_effect: node({ box: EFFECT }),
    well: well({ in: 'node_effect', box: EFFECT }),
    title_effect: text('body', { in: 'node_effect', box: [54, 1080, 90, 44], align: 'left', text: 'maximEffect', color: '#ffe3a0' }),
    text_effect: text('body', { in: 'node_effect', box: [150, 1066, 520, 72], align: 'left', font: 22, wrap: 'fit' }),
    btn_takeoff: button('secondary', { box: [44, 1160, 272, 84], text: 'removeMaxim' }),
    btn_exchange: button('primary', { box: [336, 1160, 340, 84], text: 'swapMaxim' }),
  },
  { seam },
);
