// The monsters of the Night Run. The waves of a map name them by id.
import { type Text, table } from '../schema';
import { whoIs } from '../world/road';
import { DROP } from './gatherfightitem';

interface Foe {
  id: number;
  /** The name of its layout and figure. */
  code: string;
  name: Text;
  /** Life and attack as multiples of gathermonsterlv's; speed in units a second. */
  stats: readonly [hp: number, attack: number, speed: number];
  /** Pickups, each with its chance in percent. */
  drops: readonly (readonly [pickup: number, percent: number])[];
  voice: string;
  /** Its rows of gatherskill, besides the contact damage that all have. */
  skills?: readonly number[];
  buff?: number;
}

const TOUCH = 50011;
const { spark, ember, flame, food, haste, book, shield } = DROP;
const minion = (light: number) =>
  [
    [light, 100],
    [food, 0.2],
    [haste, 0.5],
    [shield, 0.2],
  ] as const;
const ELITE = [
  [flame, 100],
  [flame, 100],
  [flame, 100],
  [food, 5],
  [shield, 5],
] as const;
const BOSS = [
  [book, 100],
  [food, 100],
  [shield, 100],
] as const;

/** The hundreds of an id are the rank: minions, elites, bosses, the world boss. Minions come again later, tougher and with more experience. */
// biome-ignore format: one monster, one line
const FOES: readonly Foe[] = [
  { id: 101, code: 'bandit', name: ['山贼', 'Bandit'], stats: [1, 0.75, 104], drops: minion(spark), voice: 'man' },
  { id: 102, code: 'crab', name: ['河蟹', 'River Crab'], stats: [3, 0.7, 80], drops: minion(ember), voice: 'crab' },
  { id: 103, code: 'spearman', name: ['枪手', 'Spearman'], stats: [4, 0.85, 126], drops: minion(ember), voice: 'man' },
  { id: 104, code: 'wolf', name: ['野狼', 'Wolf'], stats: [3.6, 0.9, 265], drops: minion(ember), voice: 'wolf' },
  { id: 105, code: 'lantern', name: ['灯鬼', 'Lantern Ghost'], stats: [4.2, 0.9, 162], drops: minion(ember), voice: 'ghost' },
  { id: 106, code: 'brute', name: ['山猿', 'Hill Ape'], stats: [12, 1, 104], drops: [[flame, 50], ...minion(flame)], voice: 'ape' },
  { id: 111, code: 'bandit', name: ['老山贼', 'Old Bandit'], stats: [5, 0.9, 158], drops: minion(flame), voice: 'man' },
  { id: 113, code: 'spearman', name: ['老枪手', 'Old Spearman'], stats: [7, 0.95, 178], drops: minion(flame), voice: 'man' },
  { id: 201, code: 'archer', name: ['弓手', 'Archer'], stats: [16, 1.2, 120], drops: ELITE, voice: 'man', skills: [21001] },
  { id: 202, code: 'shieldman', name: ['盾手', 'Shield Bearer'], stats: [24, 1.2, 145], drops: ELITE, voice: 'man', buff: 2101 },
  { id: 203, code: 'sorcerer', name: ['术士', 'Sorceress'], stats: [18, 1.2, 116], drops: ELITE, voice: 'woman', skills: [21002] },
  { id: 301, code: 'huang', name: ['黄三桨', 'Three-Oar Huang'], stats: [170, 1, 125], drops: BOSS, voice: 'boss', skills: [22001, 22002] },
  { id: 302, code: 'detention', name: ['留堂先生', 'Master of Detention'], stats: [560, 1, 140], drops: BOSS, voice: 'boss', skills: [23001, 23002] },
  { id: 303, code: 'snuff', name: ['灭灯员外', 'Squire Snuff'], stats: [1500, 1.2, 160], drops: BOSS, voice: 'boss', skills: [24001, 24002, 24003], buff: 2401 },
  { id: 401, code: 'kunlun', name: whoIs(10143).name, stats: [70, 0.4, 0], drops: [], voice: 'boss', skills: [22002, 23001] },
];

const row = ({ id, code, name, stats: [hp, attack, speed], drops, voice, skills = [], buff }: Foe) => ({
  id,
  code,
  name,
  hp: Math.round(hp * 10000),
  attack: Math.round(attack * 10000),
  speed,
  type: Math.floor(id / 100),
  ...Object.fromEntries([TOUCH, ...skills].map((skill, i) => [`skill${i + 1}`, String(skill)])),
  rewardId: drops.map(([pickup]) => pickup),
  rewardPer: drops.map(([, percent]) => Math.round(percent * 100)),
  rewardNum: drops.map(() => 1),
  buffId: buff ? [`${buff}+1`] : [],
  deathMusic: voice,
});

const gathermonster = table(
  'gathermonster',
  {
    id: 'int',
    code: 'string',
    name: 'text',
    hp: 'number',
    attack: 'number',
    def: 'number',
    speed: 'number',
    type: 'int',
    skill1: 'string',
    rewardPer: 'intarray',
    rewardId: 'intarray',
    rewardNum: 'intarray',
    buffId: 'stringarray',
    deathMusic: 'string',
    skill2: 'string',
    skill3: 'string',
    skill4: 'string',
    skill5: 'string',
    skill6: 'string',
    skill7: 'string',
    skill8: 'string',
    skill9: 'string',
    skill10: 'string',
  },
  FOES.map(row),
);
export default gathermonster;
declare module '../schema' {
  interface Tables {
    gathermonster: typeof gathermonster;
  }
}
