/*
 * Lays out a pop-up with a row of tabs above two lists, which share one box; the questions start
 * hidden, so the lists don't overlap before strongtip picks a tab.
 */
import { prefab } from '../../engine/layout';
import { popup, well } from '../../widgets/kit';
import { list, tabs } from '../../widgets/pieces';
import type { strongtip } from './strongtip';

export default prefab<strongtip>('prefab/onhook/strongtip', {
  ...popup({ box: [30, 140, 660, 1010], title: 'getStronger' }),
  tabs: tabs({ box: [54, 204, 612, 62] }),
  well: well({ box: [44, 266, 632, 862] }),
  lv_team: list('prefab/onhook/strongcell1', { box: [54, 276, 612, 842], gap: 8 }),
  lv_question: list('prefab/onhook/strongcell2', { box: [54, 276, 612, 842], gap: 8, active: false }),
});
