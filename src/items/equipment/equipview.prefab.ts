/*
 * Lays out the gear screen: the chosen piece large in a ring, its name, stars and level on an ink
 * plate, four icons in a tray, and tabs above a panel. node_content starts empty; equipview puts
 * the layout of the current tab into it.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { arrow, disc, inkPlate, mark, panel, picture, scene, text } from '../../widgets/kit';
import { icon, titleBar, viewTabs } from '../../widgets/pieces';
import type { equipview } from './equipview';
import { starMarks } from './pieces';

/**
 * Icons are 112 wide and start 148 apart, which leaves gaps of 36. The first starts at 82 and the
 * last ends at 638, so both keep 26 from the edges of the tray.
 */
const piece = (i: number) => icon({ box: [82 + 148 * i, 556, 112, 112] });

export default prefab<equipview>(
  'prefab/equip/equipview',
  {
    scenery: scene('dusk'),
    ring: mark('ring', { box: [170, 132, 380, 380] }),
    img_thing: picture('', { box: [210, 166, 300, 300] }),
    topview: titleBar(),
    btn_list: disc({ box: [20, 96, 60, 60], icon: 'ui/sign/breastplate', text: 'allGear' }),
    text_hero: text('name', { box: [130, 104, 460, 40] }),
    btn_left: arrow({ box: [8, 216, 64, 64], left: true }),
    btn_right: arrow({ box: [648, 216, 64, 64] }),
    ink: inkPlate({ box: [70, 474, 580, 62] }),
    label_name: text('proper', { box: [110, 480, 270, 50], font: 30 }),
    node_stars: starMarks({ box: [386, 488, 130, 34] }, 26),
    label_level: text('name', { box: [520, 484, 90, 42], font: 28 }),
    tray: panel({ box: [56, 550, 608, 181] }),
    icon1: piece(0),
    icon2: piece(1),
    icon3: piece(2),
    icon4: piece(3),
    panel: panel({ box: [14, 794, 692, 472] }),
    tabs: viewTabs({ box: [26, 734, 668, 62] }),
    node_content: node(),
  },
  { seam: [150, 550] },
);
