/*
 * Lays out the hall with scenery and a speech bubble above, and tabs over a panel below. The three
 * lists share one box and start inactive; godwillview's turnTo decides which of them are active,
 * two at most during a slide.
 */
import { prefab } from '../../../engine/layout';
import { bubble, house, numbered, panel, scene, text } from '../../../widgets/kit';
import { list, titleBar, viewTabs } from '../../../widgets/pieces';
import type { godwillview } from './godwillview';

export default prefab<godwillview>(
  'prefab/godwill/godwillview',
  {
    scenery: scene('dawn'),
    studio: house('studio', { box: [24, 70, 208, 232] }),
    node_top: titleBar(),
    speech: bubble({ box: [240, 140, 456, 120] }),
    text_speech: text('paper', { box: [278, 152, 398, 96], text: 'paintOnlyThoseYouMet', font: 23, wrap: 'fit' }),
    panel: panel({ box: [14, 360, 692, 906] }),
    tabs: viewTabs({ box: [26, 300, 668, 62] }),
    page: numbered(3, () => list('prefab/godwill/godwillcell', { box: [26, 380, 668, 868], columns: 4, gap: 4, active: false })),
  },
  { seam: 800 },
);
