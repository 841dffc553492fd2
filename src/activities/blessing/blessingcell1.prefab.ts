/*
 * Lays out one floor of the tower: a card area behind two doors that start shut, and a node over
 * the whole floor that blocks touches. blessingcell1 puts the cards in at run time, from the
 * prefab given as its `card`.
 */
import { layoutAt, prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { picture, plate, text } from '../../widgets/kit';
import type { blessingcell1 } from './blessingcell1';

/**
 * blessingtip stacks floors by their height: with 440, the third stands at y = 880.
 */
const FLOOR = [652, 440] as const;
/** The doors slide by growing narrow towards their posts. */
const door = (side: number) => picture('ui/fair/door', { at: [310 * side, -32], size: [310, 344], anchor: [0, 0.5], scale: [-side, 1] });

export default prefab<blessingcell1>(
  'prefab/activity/blessingcell1',
  {
    ground: picture('ui/fair/floor', { size: FLOOR }),
    node_cards: node({ at: [0, -34] }),
    door_left: door(-1),
    door_right: door(1),
    sign: plate({ at: [0, 180], size: [200, 48] }),
    text_name: text('name', { at: [0, 180], size: [170, 38], font: 28 }),
    node_block: node({ size: FLOOR }),
  },
  { size: FLOOR, components: { blessingcell1: { card: layoutAt('prefab/activity/blessingcell2') } } },
);
