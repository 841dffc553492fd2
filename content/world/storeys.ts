// The scenes of Storeys. The weakest foe can always be beaten next, often by a hair; a power equal to the hero's is a trap.

export interface StoreysScene {
  level: number;
  /** The hero's power at the start. */
  hero: number;
  /** What the chests add to the hero's power. */
  chests: readonly number[];
  /** From the ground floor up. The last stands on the roof, where there is room for a boss. */
  foes: readonly (readonly [foe: number, power: number])[];
}

export const STOREYS_HERO = 10001;
/** What the chests are made of, from the first floor up. A chest's id is its floor. */
export const STOREYS_CHESTS = ['wood', 'steel', 'gold'] as const;

// biome-ignore format: a scene a line
export const storeysScenes: readonly StoreysScene[] = [
  { level: 24, hero: 5, chests: [3], foes: [[10101, 6], [10105, 12]] },
  { level: 24, hero: 8, chests: [4, 5], foes: [[10106, 12], [10107, 25], [10110, 50]] },
  { level: 24, hero: 10, chests: [6], foes: [[10112, 16], [10111, 9], [10115, 40]] },
  { level: 24, hero: 12, chests: [7, 9], foes: [[10117, 28], [10118, 55], [10116, 27], [10120, 137]] },
  { level: 26, hero: 23, chests: [14, 18], foes: [[10121, 109], [10123, 54], [10122, 96], [10125, 313]] },
  { level: 28, hero: 37, chests: [19, 26, 45], foes: [[10126, 253], [10129, 714], [10128, 126], [10127, 235], [10130, 1454]] },
  { level: 30, hero: 68, chests: [47, 86], foes: [[10132, 399], [10134, 2356], [10131, 198], [10133, 389], [10135, 1178]] },
  { level: 32, hero: 96, chests: [69, 78, 87], foes: [[10137, 963], [10138, 330], [10141, 2826], [10136, 303], [10139, 936], [10143, 5687]] },
];
