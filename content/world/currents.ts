// The Currents of the Core: five elements in five levels, and what a Core gives when they fill it.
import { AttrIDEnum as A } from '../../src/rules/attributes';
import type { Text } from '../schema';

type Effect = readonly [type: number, value: number];
interface Element {
  readonly name: Text;
  /** The letter in the codes of its pictures. */
  readonly letter: string;
  readonly colour: string;
  readonly about: Text;
  /** What a Current of level 1 gives. */
  readonly gives: readonly [Effect, Effect, Effect, Effect];
  /** What each cell gives that is filled with it. */
  readonly orbit: Effect;
}

// biome-ignore format: an element in two lines
export const elements: readonly Element[] = [
  { name: ['金', 'Metal'], letter: 'j', colour: '#eebb56', about: ['走到哪儿，哪儿就硬气。', 'Wherever it goes, things stand up straighter.'],
    gives: [[A.ATK, 660], [A.ATKPER, 100], [A.ADDHURT, 100], [A.CRIT, 100]], orbit: [A.ATK, 50] },
  { name: ['木', 'Wood'], letter: 'm', colour: '#8fbf5c', about: ['不声不响，一直在长。', 'It makes no noise and keeps growing.'],
    gives: [[A.HP, 4950], [A.HPPER, 100], [A.SUBHURT, 100], [A.EXACT, 100]], orbit: [A.HP, 600] },
  { name: ['水', 'Water'], letter: 's', colour: '#6cb6dc', about: ['碰上什么，就绕过什么。', 'Whatever it meets, it goes round.'],
    gives: [[A.HPPER, 100], [A.DEFPER, 100], [A.DODGE, 100], [A.UNCRIT, 100]], orbit: [A.DODGE, 20] },
  { name: ['火', 'Fire'], letter: 'h', colour: '#e0604a', about: ['冬天省一床被子。', 'Saves a blanket in winter.'],
    gives: [[A.HP, 4950], [A.ATKPER, 100], [A.CRIT, 100], [A.CRITHURT, 150]], orbit: [A.CRIT, 20] },
  { name: ['土', 'Earth'], letter: 't', colour: '#c08a54', about: ['沉下去，就不想起来。', 'Once it has settled it sees no reason to get up.'],
    gives: [[A.DEF, 330], [A.DEFPER, 100], [A.UNCRIT, 100], [A.CRITHURTSUB, 150]], orbit: [A.DEF, 30] },
];

/** How many times as much as level 1 each level gives. */
export const STRENGTHS = [1, 2, 3.5, 6, 10] as const;

/** Unity: the battle effect of a Core with `level` Currents in every element, in the code of skillcode.ts. */
export const unity = (level: number): string => `+self dbon+${2 * level}/20 dres+${2 * level}/20`;
