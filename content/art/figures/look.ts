// What a figure looks like, in words and colours. Everything else follows from this.

export type Hat = 'none' | 'straw' | 'veil' | 'helm' | 'scholar' | 'crown' | 'hood' | 'band' | 'leaf' | 'fur' | 'flower';
export type Front = 'none' | 'swept' | 'part' | 'tied' | 'blunt' | 'wild' | 'bald';
export type Back = 'none' | 'cap' | 'long' | 'tail' | 'buns' | 'braid';
export type Eyes = 'sharp' | 'round' | 'fierce' | 'closed' | 'smile' | 'pain';
export type Mouth = 'calm' | 'smirk' | 'grim' | 'shout';
export type Weapon =
  'none' | 'sword' | 'saber' | 'great' | 'spear' | 'glaive' | 'staff' | 'fan' | 'bow' | 'hammer' | 'umbrella' | 'brush' | 'lantern' | 'flute' | 'dagger';
export type Stance = 'low' | 'pole' | 'shoulder' | 'front' | 'parasol' | 'chest' | 'bow';
export type Beast = 'crab' | 'lion' | 'ape' | 'wolf' | 'scorpion' | 'carp' | 'bees';

/** A person. Order of choice: one large thing above and one aside, then colours from opposite sides, then the face. */
export interface Person {
  beast?: undefined;
  main: string;
  second: string;
  accent: string;
  trim?: string;
  hair: string;
  skin: string;
  hat?: Hat;
  front?: Front;
  back?: Back;
  eyes?: Eyes;
  mouth?: Mouth;
  beard?: 'none' | 'long' | 'full' | 'tuft';
  mask?: 'none' | 'cloth' | 'fox';
  top?: 'armor' | 'bare';
  hem?: 'long' | 'mid' | 'short';
  cuff?: 'wide' | 'tight' | 'bare';
  cape?: 'none' | 'long' | 'scarf' | 'feather';
  pack?: 'none' | 'flags' | 'gourd' | 'swords';
  weapon?: Weapon;
  /** What the other hand carries. */
  off?: Weapon;
  /** How the weapon is carried; the default depends on the weapon. */
  stance?: Stance;
  build?: 'slim' | 'broad';
  /** The scale of the figure: 0.86 for a child, 1.14 for a giant. */
  size?: number;
  /** Size of the head, 0.95 to 1.08. */
  head?: number;
  gourd?: boolean;
  sash?: boolean;
  browW?: number;
  beads?: string;
  mantle?: string;
  inner?: string;
  hatColor?: string;
  capeColor?: string;
  metal?: string;
  blade?: string;
  eyeColor?: string;
  browColor?: string;
  beardColor?: string;
  maskColor?: string;
  fanColor?: string;
  canopy?: string;
  flag?: string;
  fur?: string;
  skirt?: string;
  sleeve?: string;
  guard?: string;
  pants?: string;
  boots?: string;
  wrap?: string;
}
export interface Animal {
  beast: Beast;
  size?: number;
  /** Colours in place of the beast's default ones. */
  main?: string;
  second?: string;
  skin?: string;
}
export type Look = Person | Animal;
