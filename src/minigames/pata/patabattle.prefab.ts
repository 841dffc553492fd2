import { layoutAt, prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { backdrop, inkPlate, picture, text } from '../../widgets/kit';
import { titleBar } from '../../widgets/pieces';
import type { patabattle } from './patabattle';

/** The y of the anchors of the two ground floors. */
const GROUND_FLOOR = -390;

export default prefab<patabattle>(
  'prefab/minigame/pata/patabattle',
  {
    img_bg: backdrop('ui/minigame_pata/sky_1'),
    node_enemy: node({ at: [182, GROUND_FLOOR] }),
    // a ground floor that collapses sinks behind the wall
    wall: picture('ui/minigame_pata/wall', { at: [0, GROUND_FLOOR - 108], anchor: [0.5, 1] }),
    ink: inkPlate({ box: [10, 1176, 700, 84] }),
    text_hint: text('name', { box: [70, 1182, 580, 72], text: 'storeysHowToPlay', font: 24, wrap: 'fit' }),
    node_own: node({ at: [-182, GROUND_FLOOR] }),
    node_top: titleBar(),
  },
  { components: { patabattle: { prefab_cell: layoutAt('prefab/minigame/pata/patacell') } } },
);
