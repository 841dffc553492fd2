/*
 * Lays out the Group Portrait, with the picture above and a panel of camp buttons, count and
 * bonuses below; petpanoramatip fills it for the chosen camp.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { attrLines } from '../../../growth/pieces/parts';
import { backdrop, button, mark, numbered, panel, pictureButton, text } from '../../../widgets/kit';
import { titleBar } from '../../../widgets/pieces';
import type { petpanoramatip } from './petpanoramatip';

/**
 * Camp buttons stand 96 apart, at x 180, 276, 372 and 468. The glow is 112 wide and starts at 160,
 * so its centre, 216, is the first button's.
 */
export default prefab<petpanoramatip>(
  'prefab/genius/petpanoramatip',
  {
    img_bg: backdrop('ui/petpanorama/petpanorama_10004'),
    node_picture: node(),
    panel: panel({ box: [14, 916, 692, 350] }),
    img_sel: mark('glow', { box: [160, 922, 112, 112] }),
    btn_camp: numbered(4, i => pictureButton(`ui/common4/common4_${1601 + i}`, { box: [180 + 96 * i, 942, 72, 72] })),
    text_count: text('name', { box: [50, 1034, 340, 44], align: 'left' }),
    btn_total: button('secondary', { box: [450, 1026, 220, 60], text: 'groupPortraitBonuses' }),
    attrs: attrLines({ box: [50, 1100, 620, 88], count: 4, columns: 2, onLacquer: true }),
    text_none: text('body', { box: [50, 1122, 620, 44], text: 'nobodyInGroupPortrait' }),
    hint: text('soft', { box: [40, 1200, 640, 40], text: 'aboutGroupPortrait' }),
    node_top: titleBar(),
  },
  { seam: [120, 900] },
);
