/*
 * Lays out the small card of a Maxim: icon, name and description above a sheet with its base
 * attributes and its battle effect.
 */
import { prefab } from '../../../engine/layout';
import { panel, paper, text } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import { attrLines } from '../../pieces/parts';
import type { tip_heartlaw_info } from './tip_heartlaw_info';

/**
 * Every part but the panel is placed in node_info, so the whole card moves when tip_heartlaw_info
 * sets that node's y. A part added outside it would stay behind.
 */
export default prefab<tip_heartlaw_info>('prefab/heartlaw/tip_heartlaw_info', {
  node_info: panel({ box: [40, 470, 640, 340] }),
  icon: icon({ in: 'node_info', box: [64, 492, 104, 104] }),
  text_name: text('name', { in: 'node_info', box: [184, 492, 472, 42], align: 'left', font: 28 }),
  text_desc: text('soft', { in: 'node_info', box: [184, 536, 472, 60], align: 'left', wrap: 'fit' }),
  paper: paper({ in: 'node_info', box: [60, 612, 600, 178] }),
  text_title1: text('paperSoft', { in: 'node_info', box: [84, 624, 240, 34], align: 'left', text: 'maximBaseAttributes' }),
  base: attrLines({ in: 'node_info', box: [84, 662, 230, 108], count: 3 }),
  text_title2: text('paperSoft', { in: 'node_info', box: [350, 624, 290, 34], align: 'left', text: 'maximExtraEffects' }),
  text_effect: text('paper', { in: 'node_info', box: [350, 666, 290, 104], align: 'left', font: 22, wrap: true }),
});
