/*
 * Lays out the pane: the picture, the layers for tiles and grid lines, the frame and the layer for
 * the line rewards. prefab_cell and prefab_icon are inactive templates that the class clones for
 * each tile and each line.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { frame, picture, text } from '../../widgets/kit';
import { icon, redPoint } from '../../widgets/pieces';
import type { gridpane } from './gridpane';

/**
 * One size for the picture, the tiles and the grid lines, so that positions reckoned from
 * node_cell fit all three.
 */
const PANE = [480, 480] as const;

export default prefab<gridpane>(
  'prefab/activity/gridpane',
  {
    view: picture('ui/fair/pane', { size: PANE }),
    node_cell: node({ size: PANE }),
    node_line: node({ size: PANE }),
    img_fg: frame({ size: [492, 492] }),
    node_linereward: node(),
    prefab_cell: node({
      active: false,
      inner: {
        img_bg: { ...picture('ui/fair/pane_fog', { size: [80, 80] }), inner: { text: text('paper', { size: [70, 40], font: 28 }) } },
        img_eft: picture('ui/fair/pane_flash', { size: [80, 80], opacity: 0 }),
      },
    }),
    prefab_icon: node({
      active: false,
      inner: { img_bg: picture('ui/fair/pointer', { size: [88, 88] }), c_icon: icon({ size: [66, 66] }), redPoint: redPoint({ at: [28, 28] }) },
    }),
  },
  { size: PANE },
);
