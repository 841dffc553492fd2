// Cards and slots of skills, for the layouts of the run's pop-ups.
import type { Node } from '../../../engine';
import type { AnySpec, Place, Spec } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import type { gatherskillcard } from './gatherskillcard';
import type { gatherskillslot } from './gatherskillslot';

export const CARDS = { large: [220, 310], small: [196, 180] } as const;
/** The widths of the two sizes of slot. */
export const SLOTS = { large: 96, small: 60 } as const;

export const cardPath = (size: keyof typeof CARDS): string => `prefab/minigame/gather/tips/card_${size}`;
export const slotPath = (size: keyof typeof SLOTS): string => `prefab/minigame/gather/tips/slot_${size}`;

export const card = (size: keyof typeof CARDS, place: Place) => use<gatherskillcard>(cardPath(size), { ...place, name: 'gatherskillcard' });
export const slot = (size: keyof typeof SLOTS, place: Place) => use<gatherskillslot>(slotPath(size), { ...place, name: 'gatherskillslot' });

/** A piece of the kit of which the class only needs the node. */
export const bare = ({ main: _, ...piece }: AnySpec): Spec<Node> => piece;
