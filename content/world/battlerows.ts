// The rows of the battle tables (activeskill, buff, effect, battleres), made from the skills of all heroes and foes.
import { TOP_STAR } from '../../src/rules/arrays';
import { BUFF_TYPE, paramColumns, REPLACE_RULE } from '../../src/rules/battleeffects';
import { CELLS } from '../../src/rules/core';
import { JOBS } from '../../src/rules/fighters';
import { formations } from './arrays';
import { unity } from './currents';
import type { Foe, Hero } from './fighter';
import { isHero } from './fighter';
import { foes } from './foes';
import { heroes } from './heroes';
import { maxims } from './maxims';
import { peaks, stepOf } from './peaks';
import type { Part, SkillType, State } from './skillcode';
import { BUFFS, CHANCES, ENCORE, iconOf, isAttribute, parse, STATE_NAMES, STATES, skillId, steps, tell } from './skillcode';
import { range } from './words';

const ILLS = ['burn', 'poison', 'wound', 'stun', 'freeze', 'silence', 'seal', 'taunt', 'daze', 'expose', 'wither', 'filch'];
const isIll = (s: State) => ILLS.includes(s.name) || s.amount < 0;
/** States that show more on a fighter than an icon: a picture that lasts. */
const SEEN = ['burn', 'poison', 'stun', 'freeze', 'silence', 'seal', 'taunt', 'daze', 'shield', 'ironwall'];
const lookOf = (name: string) => (SEEN.includes(name) ? 10000 + 100 * (STATE_NAMES.indexOf(name) + 1) : 0);
/** Where a state's picture stands on a fighter: stars over the head, shields around the body, signs side by side at the belt. Never before the face. */
function placeOf(name: string) {
  if (name === 'stun' || name === 'daze') return [0.5, 1.3];
  if (name === 'shield' || name === 'ironwall') return [0.5, 0.6];
  return [0.15 + 0.35 * (SEEN.indexOf(name) % 3), 0.3];
}
/** The row of battleres that says Immune. */
const IMMUNE = 11120;
const WHOLE_BATTLE = 99;

interface Buff {
  s: State;
  inner: string[] | undefined;
  id: number;
}

/** Collects the rows of table buff: one for each state, amount and length that is asked for. The second and third digit of an id are the state. */
class Buffs {
  private readonly all = new Map<string, Buff>();
  private readonly counts: Record<string, number> = {};
  private readonly encore = this.ref({ name: 'encore', inner: null, amount: 0, signed: false, rounds: 0, chance: 100 });

  /** The reference ("id+level") by which skills and effects name the buff of a state. */
  ref(s: State): string {
    const inner = s.inner?.map(x => this.ref(x));
    const key = [s.name, s.amount, s.rounds, inner && s.chance, inner].join();
    let buff = this.all.get(key);
    if (!buff) {
      this.counts[s.name] = (this.counts[s.name] ?? 0) + 1;
      this.all.set(key, (buff = { s, inner, id: 10000 + 100 * (STATE_NAMES.indexOf(s.name) + 1) + this.counts[s.name] }));
    }
    return `${buff.id}+1`;
  }

  rows() {
    const all = [...this.all.values()].sort((a, b) => a.id - b.id);
    const lasting = (ill: boolean) => all.filter(({ s }) => s.rounds && isIll(s) === ill).map(({ id }) => id);
    const removes: Record<string, number[]> = { cleanse: lasting(true), dispel: lasting(false) };
    const buff = [];
    const kinds: Record<number, { effectID: number }[]> = {};
    for (const { s, inner, id } of all) {
      const stacks = s.name === 'poison';
      const top = stacks ? 3 : 1;
      const taken = removes[s.name] ?? [];
      const ReplaceRule = stacks ? REPLACE_RULE.STACK : REPLACE_RULE.NEWEST;
      buff.push({ buffID: id, 'buffname ': s.name, ReplaceRule, MaxAddTimes: top, buffType: BUFF_TYPE.PASSING });
      for (let level = 1, n = 0; level <= top; level++) {
        const words: Record<string, string | undefined> = {
          [ENCORE]: this.encore,
          [BUFFS]: inner?.join(';'),
          [CHANCES]: inner?.map(() => s.chance * 100).join(';'),
        };
        const effectID = STATES[s.name][2](inner ? s.chance : s.amount, s.rounds, level).map(([kind, ...params]) => {
          (kinds[kind] ??= []).push({ effectID: 10 * id + ++n, ...paramColumns(params.map(p => words[p] ?? String(p))) });
          return 10 * id + n;
        });
        buff.push({
          level,
          round: s.name === 'block' ? WHOLE_BATTLE : s.rounds,
          DispelBufByFlag: taken,
          dispelPct: taken.length && 10000,
          effectID,
          icon: iconOf(s.name, s.amount, s.rounds),
          bResID: s.rounds && lookOf(s.name),
        });
      }
    }
    return { buff, effect: Object.entries(kinds).flatMap(([kind, rows]) => [{ groupID: Number(kind) }, ...rows]) };
  }
}

/** States that share the sound, picture and icon of another, by the name of that one. */
const LIKE: Record<string, string[]> = {
  heal: ['regen', 'tonic', 'drain'],
  shield: ['block', 'ironwall', 'laststand', 'lend'],
  counter: ['reflect', 'payback', 'hit'],
  lower: ['expose', 'wither', 'filch'],
  silence: ['seal'],
  energy: ['sap'],
  cleanse: ['steady', 'dispel'],
  raise: ['pierce', 'unity', 'grief', 'encore', 'kill', 'low'],
};
const EDGES = ['sword', 'saber', 'great', 'glaive'];
function does({ heal, states: [s] }: Part, weapon: string, camp: number) {
  if (heal) return 'heal';
  if (!s) return EDGES.includes(weapon) ? 'blade' : camp === 3 ? 'water' : `hit_${weapon}`;
  const like = Object.keys(LIKE).find(word => LIKE[word].includes(s.name));
  return like ?? (isAttribute(s.name) ? (s.amount > 0 ? 'raise' : 'lower') : s.name);
}

const SWINGS: Record<string, string[]> = {
  light: ['sword', 'saber', 'dagger', 'fan', 'brush', 'flute', 'lantern', 'umbrella'],
  heavy: ['great', 'hammer', 'glaive'],
  long: ['spear', 'staff', 'none'],
};
const swingOf = (weapon: string) => (weapon === 'bow' ? 'shot' : `swing_${Object.keys(SWINGS).find(swing => SWINGS[swing].includes(weapon))}`);
/** The weapon in the right hand. */
export const weaponOf = ({ look }: Hero | Foe) => (look.beast ? 'none' : (look.weapon ?? 'none'));

/** Whether a fighter walks up to his target: he does when he strikes a single foe with a hand weapon. */
export const walks = (who: Hero | Foe, code: string): boolean =>
  JOBS[who.job].arts % 2 === 1 && weaponOf(who) !== 'bow' && !['all', 'any'].includes(parse(code)[0].target);

function targetCells(parts: readonly Part[], side: 'ally' | 'enemy', outer: boolean, buffs: Buffs) {
  const mine = parts.filter(part => part.own === (side === 'ally'));
  const cells: Record<string, unknown> = { [`${side}LogicCount`]: mine.length };
  mine.forEach((part, i) => {
    const group = {
      TargetOrder: part.order,
      TargetCount: part.count,
      ForceSelf: [0, 0],
      Force: [(part.own ? part.heal : part.power) / 100, 0],
      ForcePerLevel: [0, 0],
      AttType: part.own ? (part.heal ? 3 : 0) : outer ? 1 : 2,
      Time: part.own ? 0 : 1,
      Rate: part.states.map(s => (s.inner ? 10000 : s.chance * 100)),
      Buff: part.states.map(s => buffs.ref(s)),
    };
    for (const [name, value] of Object.entries(group)) cells[`${side}${i + 1}${name}`] = value;
  });
  return cells;
}

function skillRow(who: Hero | Foe, type: SkillType, [step, code]: [string, string], at: number, buffs: Buffs) {
  const parts = parse(code);
  const { own, target, power } = parts[0];
  const weapon = weaponOf(who);
  const big = type === 2;
  const word = does(parts[0], weapon, who.camp);
  const wide = big && target.endsWith('all');
  // A ranged Basic Skill sends a projectile, or its target couldn't be seen.
  const thrown = !big && !own && !walks(who, code) && `eft_fly_${weapon === 'bow' ? 'arrow' : ['pine', 'flame', 'tide', 'moon'][who.camp - 1]}`;
  const hit = EDGES.includes(weapon) ? 'eft_slash' : 'eft_hit';
  const outer = JOBS[who.job].arts % 2 === 1;
  return {
    id: skillId(who, type, step),
    name: (big ? who.big : who.normal).name,
    descr: tell(code),
    code: big ? word : `hit_${weapon}`,
    type,
    showStar: at,
    // Only heroes and bosses show the banner with their Ultimate's name.
    skillNamePic: big && (isHero(who) || who.rank === 'boss') ? 'name' : '',
    ...targetCells(parts, 'ally', outer, buffs),
    ...targetCells(parts, 'enemy', outer, buffs),
    efttype: wide ? 5 : thrown ? 2 : 1,
    target: wide ? 0 : own ? 1 : 2,
    // Any other Basic Skill has no flying effect: its blows land with the swing, and the fight doesn't wait for it.
    processEftRes: big ? `eft_${word.replace(/^hit_.*/, 'hit')}` : thrown || '',
    processEftKey: big || thrown ? 'wait' : '',
    fly: thrown ? 0.25 : 0,
    processscaling: thrown ? 1.35 : 1,
    atkEvt: big ? 'hit' : '',
    topHurtEftRes: hit,
    topHurtEftKey: 'wait',
    allyTopHurtEftRes: parts.some(part => part.heal) ? 'eft_heal' : '',
    allyTopHurtEftKey: 'wait',
    shakeScene: big && power >= 150 ? 1 : 0,
    startMusic: big ? `cast_${['pine', 'flame', 'tide', 'moon'][who.camp - 1]}` : swingOf(weapon),
    endMusic: big ? word : `hit_${weapon}`,
  };
}

const buffs = new Buffs();
export const skillRows = [...heroes, ...foes].flatMap(who =>
  ([1, 2] as const).flatMap(type => steps(who, type).map((step, at) => skillRow(who, type, step, at, buffs))),
);
for (const { lord, skills } of peaks) {
  const who = foes.find(({ id }) => id === lord)!;
  skillRows.push(...skills.map((big, n) => skillRow({ ...who, big }, 2, [stepOf(n), big.does], 0, buffs)));
}

/** States that no skill brings: they are there when a battle begins. */
const OPENINGS = [
  ...formations.flatMap(({ skills }) => range(TOP_STAR + 1, 0).flatMap(skills)),
  ...maxims.flatMap(({ does }) => does ?? []),
  ...range(CELLS).map(unity),
];
const openings = new Map(OPENINGS.map(code => [code, parse(code)[0].states.map(s => buffs.ref(s))]));
/** The buffs of one of the OPENINGS, as tables name them. */
export const openingBuffs = (code: string): string => openings.get(code)!.join(';');

export const { buff: buffRows, effect: effectRows } = buffs.rows();
export const battleresRows = [
  { id: IMMUNE, imgRes: 'immune', upDownflag: 1 },
  ...SEEN.map(name => ({ id: lookOf(name), topEftRes: `state_${name}`, topEftxy: placeOf(name), topEftKey: 'wait' })),
];
