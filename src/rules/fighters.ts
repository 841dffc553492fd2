// How strong heroes and foes are. A stage made for level L wants six fighters of fighter(L); its foes follow from them.
import { pick } from './chance';
import { realmOf } from './pacing';

/** Jobs in the order of their numbers (petJobType): arts 1 and 3 outer, 2 and 4 inner damage; factors of Attack, HP, Outer and Inner Defence; Speed. */
export const JOBS = {
  guardian: { arts: 3, factors: [0.75, 1.2, 1.35, 1.35], speed: 82 },
  bulwark: { arts: 3, factors: [0.75, 1.3, 1.65, 1.1], speed: 79 },
  colossus: { arts: 3, factors: [0.7, 1.6, 1.2, 1.2], speed: 76 },
  warden: { arts: 3, factors: [0.75, 1.3, 1.1, 1.65], speed: 85 },
  duelist: { arts: 1, factors: [1.2, 0.9, 0.75, 0.75], speed: 112 },
  brawler: { arts: 1, factors: [1, 1.1, 0.9, 0.9], speed: 94 },
  prowler: { arts: 1, factors: [1.3, 0.75, 0.6, 0.6], speed: 124 },
  lancer: { arts: 1, factors: [1, 1, 1, 0.8], speed: 109 },
  archer: { arts: 1, factors: [1.25, 0.8, 0.75, 0.75], speed: 115 },
  trickster: { arts: 2, factors: [1, 1, 0.9, 0.9], speed: 121 },
  healer: { arts: 4, factors: [0.9, 1.1, 1.1, 1.2], speed: 100 },
  adept: { arts: 2, factors: [1.5, 0.6, 0.6, 0.8], speed: 106 },
  poisoner: { arts: 2, factors: [1.1, 0.9, 0.8, 1], speed: 103 },
  protector: { arts: 4, factors: [0.8, 1.3, 1.1, 1.2], speed: 88 },
  rouser: { arts: 4, factors: [1, 1, 0.7, 0.8], speed: 118 },
  riposter: { arts: 1, factors: [0.9, 1.2, 0.9, 1.2], speed: 91 },
  wanderer: { arts: 1, factors: [0.9, 1.1, 1.1, 1.1], speed: 97 },
} as const;
export type Job = keyof typeof JOBS;
export const JOB_NAMES = Object.keys(JOBS) as readonly Job[];
/** The number by which tables name a job. */
export const jobNumber = (job: Job) => JOB_NAMES.indexOf(job) + 1;

/** Attack of a White hero who came at level L. HP are HP_SHARE times, each Defence DEFENCE_SHARE times as much. */
export const plain = (L: number) => 300 + 15 * (L - 1) + 0.2 * (L - 1) ** 2;
const HP_SHARE = 5;
const DEFENCE_SHARE = 0.3;
export const qualityFactor = (quality: number) => 1.25 ** (quality - 1);
/** Energy of a fighter when a battle begins. */
export const FIRST_ENERGY = 2;

/** The awakening level that comes with each quality, White to Prism. */
const AWAKE = [0, 3, 6, 10, 14, 17, 17, 17];
/** The highest awakening level that a hero can reach, by the base quality of his kind. */
export const TOP_AWAKE: Readonly<Record<number, number>> = { 3: 11, 4: 14, 5: 17 };
export const awakeOf = (birthQuality: number, quality: number) => Math.min(TOP_AWAKE[birthQuality], AWAKE[quality - 1]);

export interface Strength {
  atk: number;
  hp: number;
  def: number;
}
/** Attack of a hero in the usual team of level L, without what he wears and has learnt. */
export const usual = (L: number) => plain(L) * (1 + L / 38);
/** A fighter with all his growth, as the stages made for level L want him. */
export function fighter(L: number): Strength {
  const atk = 600 + 20 * L + 0.04 * L ** 3;
  return { atk, hp: atk * (5 + L / 80), def: 0.33 * atk };
}
/** The foe who matches fighter(L): strikes harder, falls sooner. */
export function foe(L: number): Strength {
  const { atk, hp, def } = fighter(L);
  return { atk: def + 0.25 * hp, hp: 3 * atk, def: 0.25 * atk };
}
export const powerOf = ({ atk, hp, def }: Strength) => 5 * atk + 0.525 * hp + 5 * def;
export const times = ({ atk, hp, def }: Strength, factor: number): Strength => ({ atk: atk * factor, hp: hp * factor, def: def * factor });
/** A foe at his place in the team: three in front who bear more, three behind who strike harder. */
export function placed({ atk, hp, def }: Strength, place: number): Strength {
  const [strikes, bears] = place <= 3 ? [0.8, 1.3] : [1.15, 0.8];
  return { atk: atk * strikes, hp: hp * bears, def: def * bears };
}

const EXTRAS = ['hitProb', 'dodgeProb', 'critProb', 'antiCritProb', 'damageDelProb', 'damageAddProb'] as const;
export interface Kind {
  id: number;
  /** The base quality of the kind. */
  quality: number;
  job: Job;
}
/**
 * A visitor at player level L, as the server's row of him: he has the player's level and realm.
 * known: the player has one of his kind; else automatic recruiting waits for an answer.
 */
export function visitor(kind: Kind, L: number, quality: number, known: boolean, random: () => number) {
  const { factors, speed } = JOBS[kind.job];
  const { realm, floor } = realmOf(L);
  const base = plain(L) * qualityFactor(quality);
  const roll = (share: number) => Math.round(base * share * (0.9 + 0.2 * random()));
  const extra = () => ({ [pick(EXTRAS, random)]: 100 * quality }) as { [K in (typeof EXTRAS)[number]]?: number };
  return {
    id: kind.id,
    level: L,
    exp: 0,
    grade: realm,
    floor,
    awake: awakeOf(kind.quality, quality),
    quality,
    state: 0,
    source: known ? 1 : 0,
    formation: 0,
    formation_p: 0,
    baseAttr: {
      atkValue: roll(factors[0]),
      hpValue: roll(HP_SHARE * factors[1]),
      phyDefValue: roll(DEFENCE_SHARE * factors[2]),
      speDefValue: roll(DEFENCE_SHARE * factors[3]),
      speedValue: speed,
      energyValue: FIRST_ENERGY,
    },
    ...(quality >= 4 && { extAttr1: extra() }),
    ...(quality >= 6 && { extAttr2: extra() }),
  };
}
