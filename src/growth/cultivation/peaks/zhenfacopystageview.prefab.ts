/*
 * Lays out the screen of one peak, its lord above and the attempts and difficulties below.
 * skill[i] and text_every[i] are spaced by the same 98, so each text stands under its icon.
 * node_lord is the middle of the shadow (66 + 100, 434 + 22). beyond ends where the list ends, at
 * 1238, and starts inactive: zhenfacopystageview takes that as the sign that the list still has
 * its full height.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import { ADVERT } from '../../../rules/adverts';
import { backdrop, mark, numbered, panel, shade, step, text, well } from '../../../widgets/kit';
import { advertButton, list, skillIcon, titleBar } from '../../../widgets/pieces';
import type { zhenfacopycell2 } from './zhenfacopycell2';
import type { zhenfacopystageview } from './zhenfacopystageview';

export default prefab<zhenfacopystageview>(
  'prefab/zhenfacopy/zhenfacopystageview',
  {
    scenery: backdrop(''),
    shade_top: shade('top'),
    shadow: mark('shadow', { box: [66, 434, 200, 44] }),
    node_lord: node({ box: [166, 456, 0, 0] }),
    node_top: titleBar(),
    about: well({ box: [296, 116, 410, 366] }),
    text_lord: text('proper', { box: [312, 128, 378, 48], font: 32 }),
    text_desc: text('body', { box: [316, 180, 370, 92], font: 22, wrap: 'fit' }),
    text_counts: text('soft', { box: [308, 284, 386, 50], text: 'peakLordCountsTurns', font: 20 }),
    skill: numbered(4, i => skillIcon({ box: [314 + 98 * i, 350, 80, 80] })),
    text_every: numbered(4, i => text('tiny', { box: [306 + 98 * i, 436, 96, 30] })),

    panel: panel({ box: [14, 496, 692, 770] }),
    text_count: text('body', { box: [48, 536, 290, 44], align: 'left' }),
    btn_buy: step({ box: [340, 524, 68, 68], text: '+' }),
    ad: advertButton(ADVERT.PEAK_SWEEP, { box: [456, 516, 220, 84] }),
    well: well({ box: [34, 610, 652, 638] }),
    stages: list('prefab/zhenfacopy/zhenfacopycell', { box: [46, 620, 628, 618], gap: 8 }),
    beyond: use<zhenfacopycell2>('prefab/zhenfacopy/zhenfacopycell2', { box: [46, 948, 628, 290], active: false }),
  },
  { seam: 800 },
);
