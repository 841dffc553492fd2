/*
 * Lays out the hero chooser: camp tabs, a grid in its field and the ok button. node_none lies over
 * the grid's area, so artifactdispatchtip must show it just when the grid is empty.
 */
import { prefab } from '../../../engine/layout';
import { campTabs } from '../../../heroes/pieces/parts';
import { button, popup, well } from '../../../widgets/kit';
import { nothing } from '../../../widgets/pieces';
import { thingGrid } from '../../pieces/parts';
import type { artifactdispatchtip } from './artifactdispatchtip';

export default prefab<artifactdispatchtip>('prefab/artifact/artifactdispatchtip', {
  ...popup({ box: [20, 200, 680, 900], title: 'chooseExplorer' }),
  tabs: campTabs({ at: [0, 350] }),
  field: well({ box: [34, 336, 652, 640] }),
  grid: thingGrid({ box: [40, 342, 640, 628] }),
  node_none: nothing('nobodyFitsExploration', { box: [110, 530, 500, 240] }),
  btn_ok: button('primary', { box: [210, 994, 300, 84], text: 'ok' }),
});
