/*
 * Lays out a recommended team as a card that can unfold. What is seen while it is closed hangs in
 * node_main, and what is seen only when it is open hangs in node_detail. Neither node has a place
 * here, because strongcell1 moves both whenever the height changes.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { C } from '../../rules/colours';
import { numbered, paper, pictureButton, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { strongcell1 } from './strongcell1';

/**
 * The six heroes stand 98 apart, from x -245 to 245, which leaves 10 between icons of 88. text_why
 * hangs from its top edge, so a longer reason grows downwards.
 */
export default prefab<strongcell1>(
  'prefab/onhook/strongcell1',
  {
    img_bg: paper({ size: [600, 170] }),
    node_main: node(),
    text_title: text('paper', { in: 'node_main', at: [-60, 54], size: [440, 40], align: 'left', font: 28, color: C.shortInk }),
    hero: numbered(6, i => icon({ in: 'node_main', at: [-245 + i * 98, -22], size: [88, 88] })),
    btn_look: pictureButton('ui/sign/plain_arrow', { in: 'node_main', at: [258, 54], size: [36, 36] }),
    node_detail: node(),
    text_core: text('paper', { in: 'node_detail', at: [-280, -14], anchor: [0, 0.5], size: [130, 32], align: 'left', font: 22, color: C.shortInk }),
    text_heroes: text('paper', { in: 'node_detail', at: [-146, -14], anchor: [0, 0.5], size: [420, 32], align: 'left', font: 22 }),
    text_reason: text('paper', { in: 'node_detail', at: [-280, -48], anchor: [0, 0.5], size: [130, 32], align: 'left', font: 22, color: C.shortInk }),
    text_why: text('paper', { in: 'node_detail', at: [-146, -34], anchor: [0, 1], size: [420, 32], align: 'left', font: 22, wrap: true }),
  },
  { size: [600, 170] },
);
