/*
 * Lays out the Training map: a background, the houses in node_buildList and a title bar. hubview
 * collects the houses from node_buildList and wires their taps. The system given to a house
 * decides whether it is open and what everydayview.enter is asked to show.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { scene } from '../../widgets/kit';
import { titleBar } from '../../widgets/pieces';
import type { everydayview } from './everydayview';
import { hubHouse } from './pieces';

/**
 * The whole 720 by 1280 design, so houses are placed in its coordinates.
 */
const whole = { box: [0, 0, 720, 1280] } as const;

export default prefab<everydayview>('prefab/everyday/everydayview', {
  img_bg: scene('hub_2'),
  node_buildList: node({
    ...whole,
    inner: {
      btn_holy: hubHouse('library', { x: 160, y: 574, name: 'chi', system: S.HOLY_GENIUS }),
      btn_treasure: hubHouse('pagoda', { x: 560, y: 580, name: 'treasures', system: S.TREASURE_LIST, scale: 0.86 }),
      btn_godtask: hubHouse('lamp', { x: 388, y: 372, name: 'twelveLampsScreen', system: S.GODTASK }),
      btn_zhenfa: hubHouse('watch', { x: 160, y: 824, name: 'formationsScreen', system: S.ZHENFA, scale: 0.68 }),
      btn_territory: hubHouse('farm', { x: 560, y: 820, name: 'homesteadScreen', system: S.TERRITORY }),
      btn_mining: hubHouse('cave', { x: 166, y: 1056, name: 'mine', system: S.MINING_MAIN_VIEW }),
    },
  }),
  node_top: titleBar(),
});
