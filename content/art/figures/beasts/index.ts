// Beasts in the same line and with the same joints as the heroes: look = { beast: 'crab' }. Feet at (0, 0), looking right.
// Each has its parts, its poses (what it lacks is taken from wait), one blow, its height, and the middle of its face for portraits.
import type { Beast } from '../look';
import { ape } from './ape';
import { bees } from './bees';
import { carp } from './carp';
import { crab } from './crab';
import { lion } from './lion';
import type { BeastKind } from './parts';
import { scorpion } from './scorpion';
import { wolf } from './wolf';

export const BEASTS: Record<Beast, BeastKind> = { crab, lion, ape, wolf, scorpion, carp, bees };
