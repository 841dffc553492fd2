// Skills as short lines of code, and the words that tell a player what they do.
//   "row 150 stun/1@40 | +self shield120/2"
// One part for each target, divided by "|": target, damage in per cent of Attack, then states.
// A state: name, amount, "/" rounds, "@" chance in per cent. heal120 heals. hit(…), kill(…), low(…) wait for their moment.
import { AttrIDEnum } from '../../src/rules/attributes';
import { G_BATTLE_HUER_COUNT, G_BATTLE_HUER_SOURCE, G_BATTLE_MAX_ROUND_COUNT } from '../../src/rules/battle';
import {
  BLOW,
  COUNTED,
  type EffectCode,
  effect,
  LOCK_END,
  MEASURE,
  OF,
  OPPORTUNITY,
  RECEIVER,
  RELEASE,
  ROLE,
  SIDE,
  SKILL,
  STATE,
  SUBJECT,
  TEST,
} from '../../src/rules/battleeffects';
import type { Text } from '../schema';
import type { Foe, Hero } from './fighter';

/** name: [order, count, Chinese, English]; count 0: the code gives it. "+" stands for the own side. */
export const TARGETS: Readonly<Record<string, readonly [order: number, count: number, zh: string, en: string]>> = {
  near: [2, 1, '最近的敌人', 'nearest foe'],
  row: [7, 3, '前排敌人', 'front row of foes'],
  back: [8, 3, '后排敌人', 'back row of foes'],
  lane: [9, 2, '一列敌人', 'one lane of foes'],
  cross: [10, 4, '最近敌人所在的排与列', "nearest foe's row and lane"],
  blast: [11, 3, '最近的敌人及相邻者', 'nearest foe and those beside it'],
  fronts: [14, 3, '每列最前的敌人', 'first foe of each lane'],
  rears: [22, 3, '每列最后的敌人', 'last foe of each lane'],
  all: [3, 6, '敌方全体', 'all foes'],
  any: [4, 0, '随机{n}名敌人', '{n} random foe{s}'],
  weak: [23, 0, '气血最少的{n}名敌人', '{n} weakest foe{s}'],
  ace: [29, 0, '攻击最高的{n}名敌人', '{n} foe{s} of highest Attack'],
  '+self': [1, 1, '自身', 'self'],
  '+all': [3, 6, '己方全体', 'all allies'],
  '+front': [7, 3, '己方前排', 'front row of allies'],
  '+back': [8, 3, '己方后排', 'back row of allies'],
  '+any': [4, 0, '随机{n}名队友', '{n} random {ally}'],
  '+weak': [23, 0, '气血最少的{n}名队友', '{n} weakest {ally}'],
  '+ace': [29, 0, '攻击最高的{n}名队友', '{n} {ally} of highest Attack'],
};

// Words in the lists of effects, which are filled in when the tables are made.
/** Stands for a reference to the buff of the state encore. */
export const ENCORE = 'encore';
/** Stands for the references to the states that a trigger has in brackets. */
export const BUFFS = 'buffs';
/** Stands for the chances of the states in brackets. */
export const CHANCES = 'chances';

const { ANG, DEF1, DEF2, ATKPER, DEF1PER, DEF2PER, SPEEDPER, EXACT, DODGE, CRIT, SUBHURT, ADDHURT, CRITHURT } = AttrIDEnum;
const { STUN, PETRIFY, SILENCE, STOPANG, TAUNT, CHAOS, BLOCK, IRONWALL } = STATE;
const SURE = 10000;
/** Whom an effect concerns that chooses its own targets. */
function on(target: string) {
  const [order, count] = TARGETS[target];
  return { side: target.startsWith('+') ? SIDE.OWN : SIDE.FOES, order, count };
}

type Effects = (amount: number, rounds: number, level: number) => EffectCode[];
/** Changes an attribute, or energy, by an amount. */
const change = (attribute: number, amount: number, isTakenBack = true) => effect('attr', { attribute, least: amount, most: amount, isTakenBack });
const attr =
  (...ids: number[]): Effects =>
  a =>
    ids.map(id => change(id, a * 100));
const just =
  (...effects: EffectCode[]): Effects =>
  () =>
    effects;
/** Takes an amount of an attribute, or energy, for the caster. */
const steal = (attribute: number, amount: number, isTakenBack: boolean) =>
  effect('stealattr', { attribute, amount, chance: SURE, receiver: RECEIVER.stealattr.CASTER, isTakenBack });
/** Attack for each ally who stands, or who has fallen. */
const forEach = (condition: number, percent: number) =>
  effect('personcount', {
    opportunity: OPPORTUNITY.personcount.ROUND_BEGINS,
    counted: SIDE.OWN,
    condition,
    ...on('+self'),
    attribute: ATKPER,
    amount: percent * 100,
  });

/** name: [Chinese, English, effects]. To add a state, write it here and give it an icon. */
export const STATES: Readonly<Record<string, readonly [zh: string, en: string, effects: Effects]>> = {
  // debuffs
  burn: ['灼烧{a}%', 'Burn {a}%', a => [effect('added', { of: OF.added.CASTERS_ATTACK, rate: a * 100 })]],
  // a share of full HP, at most 60 % of the poisoner's Attack
  poison: [
    '中毒{a}%',
    'Poison {a}%',
    (a, _, level) => [effect('added', { of: OF.added.FULL, rate: a * 100 * level, capOf: OF.added.CASTERS_ATTACK, capRate: 6000 * level })],
  ],
  wound: ['裂伤{a}%', 'Wound {a}%', a => [effect('added', { of: OF.added.TAKEN, rate: a * 100 })]],
  stun: ['眩晕', 'Stun', just(effect('control', { state: STUN }))],
  freeze: ['冰封', 'Freeze', just(effect('control', { state: PETRIFY, source: G_BATTLE_HUER_SOURCE.ALL, lessRate: 3000 }))],
  silence: ['沉默', 'Silence', just(effect('control', { state: SILENCE }))],
  seal: ['封脉', 'Seal', just(effect('control', { state: STOPANG }))],
  taunt: ['嘲讽', 'Taunt', just(effect('control', { state: TAUNT }))],
  daze: ['混乱{a}%', 'Daze {a}%', a => [effect('control', { state: CHAOS, chance: a * 100 })]],
  // the first effect alone would strengthen heals, too
  expose: [
    '破绽{a}%',
    'Exposed {a}%',
    a => [
      effect('hurtaddrelief', { role: ROLE.STRUCK, source: G_BATTLE_HUER_SOURCE.ALL, aimedAt: G_BATTLE_HUER_COUNT.ALL, rate: a * 100 }),
      effect('cureadd', { rate: -Math.round((1e4 * a) / (100 + a)) }),
    ],
  ],
  wither: ['枯竭{a}%', 'Wither {a}%', a => [effect('cureadd', { rate: -a * 100 })]],
  filch: ['被夺取攻击{a}%', '{a}% Attack taken by the caster', a => [steal(ATKPER, a * 100, true)]],
  sap: ['被夺取怒气{a}点', '{a} Energy taken by the caster', a => [steal(ANG, a, false)]],
  // buffs
  shield: ['护盾{a}%', 'Shield {a}%', a => [effect('shields', { of: OF.shields.CASTERS_ATTACK, rate: a * 100, isBuffEnded: true })]],
  // `rounds` is the number of hits blocked; the buff itself lasts to the end
  block: ['格挡{a}%', 'Block {a}%', (a, rounds) => [effect('control', { state: BLOCK, source: G_BATTLE_HUER_SOURCE.ALL, lessRate: a * 100, blocks: rounds })]],
  ironwall: ['铜墙', 'Iron Wall', just(effect('control', { state: IRONWALL }))],
  laststand: [
    '不屈',
    'Last Stand',
    just(effect('lockhp', { chance: SURE, isFlat: true, threshold: 1, isLastPoint: true, isUsedUp: true, endsAt: LOCK_END.BEFORE_COUNT })),
  ],
  steady: ['定神', 'Steady', just(...[STUN, PETRIFY, SILENCE, STOPANG, TAUNT, CHAOS].map(against => effect('immunity', { against, chance: SURE })))],
  regen: ['回春{a}%', 'Regen {a}%', a => [effect('cure', { of: OF.cure.CASTERS_ATTACK, rate: a * 100 })]],
  tonic: ['滋补{a}%', 'Tonic {a}%', a => [effect('cureadd', { rate: a * 100 })]],
  reflect: ['反震{a}%', 'Reflect {a}%', a => [effect('bounce', { source: G_BATTLE_HUER_SOURCE.ALL, rate: a * 100, chance: SURE })]],
  counter: ['反击{a}%', 'Counter {a}%', a => [effect('byatkadd', { receiver: RECEIVER.byatkadd.BEARER, chance: a * 100, buffs: ENCORE })]],
  drain: ['汲取{a}%', 'Drain {a}%', a => [effect('getblood', { of: OF.getblood.BLOW, rate: a * 100 })]],
  pierce: ['穿透{a}%', 'Pierce {a}%', a => [effect('neglectdef', { chance: SURE, source: G_BATTLE_HUER_SOURCE.ALL, rate: a * 100 })]],
  payback: ['蓄势{a}%', 'Payback {a}%', a => [effect('hurtchange', { ...on('near'), release: RELEASE.DAMAGE, rate: a * 100 })]],
  lend: [
    '防御+施放者的{a}%',
    "Defence +{a}% of the caster's",
    a => [
      effect('attrshare', { attribute: DEF1, rate: a * 100, isTakenBack: true }),
      effect('attrshare', { attribute: DEF2, rate: a * 100, isTakenBack: true }),
    ],
  ],
  unity: ['己方每有一人在场，攻击+{a}%', 'Attack +{a}% for each ally still standing', a => [forEach(COUNTED.LIVING, a)]],
  grief: ['每名倒下的队友使攻击+{a}%', 'Attack +{a}% for each fallen ally', a => [forEach(COUNTED.FALLEN, a)]],
  // at once, without rounds; cleanse and dispel work by what their buff takes away
  encore: ['再动', 'Encore', just(effect('nextskill', { type: SKILL.BASIC, chance: SURE, isOnce: true }))],
  cleanse: ['清心', 'Cleanse', just()],
  dispel: ['驱散', 'Dispel', just()],
  energy: ['怒气{a}', 'Energy {a}', a => [change(ANG, a, false)]],
  // attributes, up or down
  atk: ['攻击{a}%', 'Attack {a}%', attr(ATKPER)],
  def: ['防御{a}%', 'Defence {a}%', attr(DEF1PER, DEF2PER)],
  spd: ['速度{a}%', 'Speed {a}%', attr(SPEEDPER)],
  acc: ['命中{a}%', 'Accuracy {a}%', attr(EXACT)],
  dodge: ['闪避{a}%', 'Dodge {a}%', attr(DODGE)],
  crit: ['暴击{a}%', 'Crit {a}%', attr(CRIT)],
  dres: ['减伤{a}%', 'Damage Resist {a}%', attr(SUBHURT)],
  dbon: ['增伤{a}%', 'Damage Bonus {a}%', attr(ADDHURT)],
  cdmg: ['爆伤{a}%', 'Crit Damage {a}%', attr(CRITHURT)],
  // triggers: the states in brackets come when it fires; here the amount is the chance
  hit: ['攻击者', 'attackers {when} get {in}', chance => [effect('byatkadd', { receiver: RECEIVER.byatkadd.ATTACKER, chance: chance * 100, buffs: BUFFS })]],
  kill: [
    '每击倒一名敌人便',
    '{in} for each foe felled {when}',
    just(effect('status', { moment: BLOW.KILLS, wanted: 1, buffs: BUFFS, chances: CHANCES, isBuffEnded: false })),
  ],
  low: [
    '气血不足一半时每回合',
    '{in} each round below half HP {when}',
    just(
      effect('passive', {
        opportunity: OPPORTUNITY.passive.ROUND_BEGINS,
        subject: SUBJECT.BEARER,
        measure: MEASURE.LIFE,
        test: TEST.BELOW,
        threshold: 5000,
        ...on('+self'),
        chances: CHANCES,
        buffs: BUFFS,
      }),
    ),
  ],
};
export const STATE_NAMES = Object.keys(STATES);
const ATTRIBUTES_FROM = STATE_NAMES.indexOf('atk');
export const isAttribute = (state: string) => STATE_NAMES.indexOf(state) >= ATTRIBUTES_FROM;
/** A state's sign above its bearer. Attributes that are raised for a whole battle have none: everybody has some, and they would crowd the rest. */
export function iconOf(state: string, amount: number, rounds: number): string {
  if (!rounds) return '';
  if (!isAttribute(state)) return state;
  if (rounds >= G_BATTLE_MAX_ROUND_COUNT) return '';
  return amount ? `${state}_${amount > 0 ? 'up' : 'down'}` : state;
}

export interface State {
  name: string;
  inner: State[] | null;
  amount: number;
  /** Whether the amount is written with + or -. */
  signed: boolean;
  rounds: number;
  chance: number;
}
export interface Part {
  target: string;
  own: boolean;
  order: number;
  count: number;
  power: number;
  heal: number;
  states: State[];
}

const words = (text: string) => text.match(/(?:[^ (]|\([^)]*\))+/g) ?? [];

function state(text: string): State {
  const found = text.match(/^([a-z]+)(?:\((.+)\)|([+-]?\d+)?)(?:\/(\d+))?(?:@(\d+))?$/);
  if (!found || !STATES[found[1]]) throw new Error(`unknown state “${text}”`);
  const [, name, inner, amount = '', rounds = 0, chance = 100] = found;
  return {
    name,
    inner: inner ? inner.split(' ').map(state) : null,
    amount: Number(amount),
    signed: /^[+-]/.test(amount),
    rounds: Number(rounds),
    chance: Number(chance),
  };
}

/** Parts with the same target add up, for a skill row holds two groups of targets a side. */
export function parse(code: string): Part[] {
  const parts: Part[] = [];
  for (const piece of code.split('|')) {
    const [first = '', ...rest] = words(piece.trim());
    const [, target = '', digit = ''] = first.match(/^(\+?[a-z]+)(\d?)$/) ?? [];
    const known = TARGETS[target];
    if (!known || (known[1] === 0) !== (digit !== '')) throw new Error(`unknown target “${first}”`);
    const count = known[1] || Number(digit);
    let part = parts.find(p => p.target === target && p.count === count);
    if (!part) parts.push((part = { target, own: first[0] === '+', order: known[0], count, power: 0, heal: 0, states: [] }));
    for (const word of rest) {
      if (/^\d+$/.test(word)) part.power += Number(word);
      else if (/^heal\d+$/.test(word)) part.heal += Number(word.slice(4));
      else join(part.states, state(word));
    }
  }
  for (const own of [true, false]) if (parts.filter(p => p.own === own).length > 2) throw new Error(`more than two targets on one side: “${code}”`);
  return parts;
}

function join(states: State[], added: State) {
  const same = added.inner
    ? undefined
    : states.find(s => s.name === added.name && s.rounds === added.rounds && (s.chance === added.chance || s.amount === added.amount));
  if (!same) states.push(added);
  else if (same.chance === added.chance) same.amount += added.amount;
  else same.chance += added.chance;
}

// ---- words for the player ----

type Language = 'zh' | 'en';
const plural = (n: number, word: string) => `${n} ${word}${n > 1 ? 's' : ''}`;

function lasts({ name, rounds }: State, zh: boolean) {
  if (!rounds) return '';
  if (rounds >= G_BATTLE_MAX_ROUND_COUNT) return zh ? '（整场）' : ' all battle long';
  if (name === 'block') return zh ? `（${rounds}次）` : ` for ${plural(rounds, 'hit')}`;
  return zh ? `（${rounds}回合）` : ` for ${plural(rounds, 'round')}`;
}
function tellState(s: State, zh: boolean): string {
  const [cn, en] = STATES[s.name];
  const chance = s.chance === 100 ? '' : zh ? `${s.chance}%几率` : `${s.chance}% chance of `;
  if (s.inner) {
    const then = s.inner.map(x => tellState(x, zh)).join(zh ? '、' : ', ');
    return zh ? `${s.rounds}回合内${cn}${chance}${then}` : en.replace('{when}', `in the next ${plural(s.rounds, 'round')}`).replace('{in}', chance + then);
  }
  const amount = (s.signed && s.amount > 0 ? '+' : '') + s.amount;
  return chance + (zh ? cn : en).replace('{a}', zh ? amount : amount.replace('-', '\u2212')) + lasts(s, zh);
}
function tellTarget({ target, count }: Part, zh: boolean) {
  const [, , cn, en] = TARGETS[target];
  const text = count === 1 && !target.endsWith('any') ? (zh ? cn : en).replace('{n}名', '') : zh ? cn : en;
  return text
    .replace('{n}', count === 1 && !zh ? '' : String(count))
    .replace('{s}', count > 1 ? 's' : '')
    .replace('{ally}', count > 1 ? 'allies' : 'ally')
    .trim();
}
function tellIn(code: string, language: Language) {
  const zh = language === 'zh';
  const parts = parse(code).map(part => {
    const does = part.states.map(s => tellState(s, zh));
    if (part.heal) does.unshift(zh ? `治疗${part.heal}%` : `Heal ${part.heal}%`);
    if (part.power) does.unshift(zh ? `${part.power}%伤害` : `${part.power}% damage`);
    return zh ? `${tellTarget(part, zh)}：${does.join('，')}` : `${tellTarget(part, zh)}: ${does.join(', ')}`;
  });
  return zh ? `${parts.join('；')}。` : `${parts.join('; ').replace(/^./, c => c.toUpperCase())}.`;
}
/** What a skill does, as its description says it. */
export const tell = (code: string): Text => [tellIn(code, 'zh'), tellIn(code, 'en')];

/** An added part ("n …" for the Basic, "b …" for the Ultimate), as it stands behind the text of the skill. */
export function tellAdded(added: string): Text {
  const big = added[0] === 'b';
  const [zh, en] = tell(added.slice(2));
  return [`${big ? '大招' : '普攻'}追加——${zh}`, `${big ? 'Ultimate' : 'Basic Skill'} also – ${en[0].toLowerCase()}${en.slice(1)}`];
}

// ---- what a fighter's skills become ----

/** Parts that awakening or a keepsake add. An amount a,b,c grows with the stars: star 0, 1, 2 is the first, second, third. */
export const added = (code: string | undefined, star = 0) =>
  code ? code.split(';').map(part => part.trim().replace(/(\d+),(\d+),(\d+)/g, (_, ...amounts: string[]) => amounts[star])) : [];

export type SkillType = 1 | 2;
/** All forms of a skill, each with the last digits of its id and its code: plain, awakened, and with 1, 3 and 5 stars of the Keepsake. */
export function steps(who: Hero | Foe, type: SkillType): [step: string, code: string][] {
  const { awakened, keepsake } = who as Partial<Hero>;
  const more = (code: string | undefined, star = 0) =>
    added(code, star)
      .filter(part => part[0] === 'nb'[type - 1])
      .map(part => ` | ${part.slice(2)}`)
      .join('');
  const first = (type === 1 ? who.normal : who.big).does;
  const awake = first + more(awakened);
  const all: [string, string][] = [['01', first]];
  if (awake !== first) all.push(['11', awake]);
  if (keepsake) for (const star of type === 1 ? [0, 1, 2] : [2]) all.push([type === 1 ? `${star + 4}1` : '41', awake + more(keepsake.does, star)]);
  return all;
}
export const skillId = (who: { id: number }, type: SkillType, step: string) => Number(`${type === 1 ? 53 : 50}${String(who.id).slice(2)}${step}`);
