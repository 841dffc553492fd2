/*
 * Lays out one block of attributes: a paper ground, a title, and node_attrs as the holder of the
 * entries. node_attr is the inactive pattern that attrsection clones for each attribute, so the
 * names of its inner nodes have to match those looked up there.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { C } from '../../rules/colours';
import { paper, picture, text } from '../kit';
import type { attrsection } from './attrsection';

export default prefab<attrsection>(
  'prefab/tips/attrsection',
  {
    img_bg: paper({ box: [0, 5, 596, 280] }),
    label_title: text('paper', { box: [24, 16, 548, 40], align: 'left', font: 27, color: C.shortInk }),
    node_attrs: node({ at: [-274, 60] }),
    node_attr: node({
      at: [-274, 60],
      active: false,
      inner: {
        img_icon: picture('ui/team/team_008', { at: [10, 0], size: [32, 32] }),
        label_title: text('paper', { at: [30, 0], size: [172, 42], align: 'left', anchor: [0, 0.5], font: 22 }),
        label_value: text('paper', { at: [266, 0], size: [110, 34], align: 'right', anchor: [1, 0.5], font: 22, color: C.gainInk }),
      },
    }),
  },
  { size: [596, 290] },
);
