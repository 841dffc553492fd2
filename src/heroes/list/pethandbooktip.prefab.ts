/*
 * Lays out the handbook pop-up: progress text and bar on top, the tabs below, then a scroll area
 * inside a well. The section title and the hero card are inactive templates; pethandbooktip clones
 * them into the scroll content and activates the copies.
 */
import { prefab } from '../../engine/layout';
import { scroll, use } from '../../engine/specs';
import type { s_bustIcon } from '../../widgets/icons/s_bustIcon';
import { bar, popup, text, well } from '../../widgets/kit';
import { tabs } from '../../widgets/pieces';
import type { pethandbooktip } from './pethandbooktip';

export default prefab<pethandbooktip>('prefab/genius/pethandbooktip', {
  ...popup({ box: [20, 96, 680, 1140], title: 'heroHandbook' }),
  label_progress: text('name', { box: [46, 150, 290, 40], align: 'left' }),
  bar: bar('gold', { box: [346, 158, 320, 24] }),
  tabs: tabs({ box: [46, 206, 628, 62] }),
  well: well({ box: [34, 268, 652, 950] }),
  scroll: scroll({ box: [40, 276, 640, 934] }),
  text_section: text('head', { size: [600, 46], active: false, font: 30 }),
  card: use<s_bustIcon>('prefab/summon/s_bustIcon', { active: false, scale: 0.93 }),
});
