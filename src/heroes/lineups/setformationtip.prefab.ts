/*
 * Lays out the pop-up for several teams: two tabs, a scrolling well, a hint and the save button
 * beneath. The component's `cell` field is set here to the layout of a team's row, which the
 * screen instantiates once per team.
 */
import { layoutAt, prefab } from '../../engine/layout';
import { scroll } from '../../engine/specs';
import { button, popup, text, well } from '../../widgets/kit';
import { tabs } from '../../widgets/pieces';
import type { setformationtip } from './setformationtip';

export default prefab<setformationtip>(
  'prefab/tips/setformationtip',
  {
    ...popup({ box: [20, 110, 680, 1080], title: 'lineUp' }),
    tabs: tabs({ box: [46, 160, 628, 62] }),
    well: well({ box: [30, 222, 660, 806] }),
    scroll: scroll({ box: [36, 228, 648, 794] }),
    text_hint: text('soft', { box: [40, 1036, 640, 34], text: 'dragHeroesToChangePlaces' }),
    btn_save: button('primary', { box: [220, 1078, 280, 88], text: 'saveSetUp' }),
  },
  { components: { setformationtip: { cell: layoutAt('prefab/tips/setformationcell') } } },
);
