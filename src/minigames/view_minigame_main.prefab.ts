/*
 * Lays out the list of mini-games between a night backdrop and the title bar; view_minigame_main
 * fills sv_cell with its rows.
 */
import { prefab } from '../engine/layout';
import { scene } from '../widgets/kit';
import { list, titleBar } from '../widgets/pieces';
import type { view_minigame_main } from './view_minigame_main';

export default prefab<view_minigame_main>('prefab/minigame/view_minigame_main', {
  img_bg: scene('night'),
  sv_cell: list('prefab/minigame/cell_minigame_select', { box: [14, 130, 692, 1120], gap: 16, isCentred: true }),
  node_topview: titleBar(),
});
