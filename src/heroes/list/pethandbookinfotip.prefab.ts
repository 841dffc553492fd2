/*
 * Lays out a handbook page from top to bottom: the hero's drawing in a ring, a plate with camp,
 * name and role, two skills side by side, and his story on paper. `node_panel` spans the full 720
 * by 1280, so a tap on it can close the page from anywhere. The story hangs from its top left
 * corner and wraps, so a short text starts right beneath the heading.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { inkPlate, panel, paper, picture, text } from '../../widgets/kit';
import { skillIcon, tapToClose } from '../../widgets/pieces';
import type { pethandbookinfotip } from './pethandbookinfotip';

export default prefab<pethandbookinfotip>('prefab/genius/pethandbookinfotip', {
  node_panel: node({ size: [720, 1280] }),
  panel: panel({ box: [30, 130, 660, 980], curls: 'top' }),
  img_ring: picture('', { box: [150, 170, 420, 420] }),
  node_draw: node({ at: [0, 250] }),
  ink: inkPlate({ box: [110, 606, 500, 64] }),
  img_camp: picture('', { box: [140, 612, 50, 50] }),
  label_name: text('proper', { box: [200, 612, 190, 50], align: 'left' }),
  label_job: text('name', { box: [394, 618, 200, 40], align: 'left' }),
  skill1: skillIcon({ box: [80, 700, 92, 92] }),
  label_skill1: text('name', { box: [184, 724, 170, 44], align: 'left' }),
  skill2: skillIcon({ box: [376, 700, 92, 92] }),
  label_skill2: text('name', { box: [480, 724, 170, 44], align: 'left' }),
  story: paper({ box: [54, 820, 612, 250], hill: true }),
  story_head: text('paper', { box: [78, 834, 400, 40], align: 'left', text: 'heroStory', font: 28 }),
  text_story: text('paperSoft', { box: [78, 880, 564, 176], anchor: [0, 1], align: 'left', wrap: true, font: 24 }),
  hint_close: tapToClose(1124),
});
