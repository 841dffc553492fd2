/*
 * Lays out the keepsake screen for two uses. What hangs in node_alone (scenery, figure, panel,
 * title bar) starts hidden and is turned on by receive, when the view opens as a screen of its
 * own. The tabs, the page content and the rebirth tip stay outside it, so they also work inside
 * the growth screen.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { mark, panel, scene, text, well } from '../../widgets/kit';
import { tabs, titleBar } from '../../widgets/pieces';
import { seam } from './parts';
import type { specialequipview } from './specialequipview';

/**
 * node_top spreads the place of titleBar again, because a bare place with only "in" would replace
 * its box and the rest.
 */
export default prefab<specialequipview>(
  'prefab/specialequip/specialequipview',
  {
    node_alone: node({ active: false, hold: 'both' }),
    scenery: scene('dusk', { in: 'node_alone' }),
    shadow: mark('shadow', { in: 'node_alone', box: [250, 666, 220, 46] }),
    node_figure: node({ in: 'node_alone', box: [360, 686, 0, 0] }),
    panel: panel({ in: 'node_alone', box: [14, 794, 692, 472] }),
    node_top: { ...titleBar(), place: { ...titleBar().place, in: 'node_alone' } },
    tabs: tabs({ box: [110, 806, 500, 62] }),
    panel_content: node(),
    night: well({ in: 'panel_content', box: [34, 866, 652, 206], hills: true }),
    img_specialEquipTip: text('soft', { box: [378, 1208, 292, 44], text: 'rebirthKeepsakeFirst', font: 20, lineHeight: 21, wrap: 'fit' }),
  },
  { seam },
);
