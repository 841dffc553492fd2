/*
 * Lays out one floor of a tower. Room and steps belong to the cell itself, while figure, chest and
 * power hang from node_touch, so that they move together when patacell's hero is dragged.
 */
import { prefab } from '../../engine/layout';
import { label, node, spine } from '../../engine/specs';
import { C } from '../../rules/colours';
import { STOREYS } from '../../rules/storeys';
import { picture } from '../../widgets/kit';
import type { patacell } from './patacell';

/**
 * Shared by the cell and node_touch. The one reaches 100 below its node, the other 68 below -32,
 * so both end at -100 and cover the same area.
 */
const size = [310, STOREYS.floor] as const;
/** The anchor of a room that reaches `foot` below its node. */
const above = (foot: number) => [0.5, foot / STOREYS.floor] as const;

// Feet stand 92 below the cell's anchor.
export default prefab<patacell>(
  'prefab/minigame/pata/patacell',
  {
    img_room: picture('', { at: [0, 0] }),
    img_first: picture('ui/minigame_pata/steps', { at: [0, -92] }),
    node_touch: node({ at: [0, -32], size, anchor: above(68) }),
    spine_pet: spine('', { in: 'node_touch', at: [0, -60] }),
    img_chest: picture('', { in: 'node_touch', at: [0, 50], anchor: [0.5, 1] }),
    text_atk: label({
      in: 'node_touch',
      at: [66, 50],
      anchor: [0.5, 0.3],
      scale: 0.5,
      font: 80,
      lineHeight: 100,
      bold: true,
      outline: { color: C.line, width: 14 },
    }),
  },
  { size, anchor: above(100) },
);
