// Secret Arts: the scrolls of nine lost schools.
import type { Text } from '../schema';
import { lasting } from './otherbuffs';
import { range } from './words';

/**
 * Describes nine schools and derives from them the scrolls, their ids and the battle states of
 * complete sets. A school's place in SCHOOLS, counted from 1, is its suit, and both the scroll ids
 * and the buff ids are computed from it. The effect is stated once, in does, and goes from there
 * into the buff and effect rows through lasting.
 */
export interface School {
  address: Text;
  name: Text;
  about: Text;
  /** An outline of the icon set and a material. */
  sign: string;
  /** What both scrolls together give for a whole battle: a state of skillcode.ts, and its amount. */
  does: readonly [state: string, amount: number];
  /**
   * Has {0} where the amount belongs, so the figure isn't written twice: with 10 from does, the
   * first school reads "Crit +10% in battle."
   */
  says: Text;
}

/**
 * Order matters: moving a school or inserting one before others renumbers their scrolls and buffs,
 * and changes which five count as plain. New schools belong at the end.
 */
export const SCHOOLS: readonly School[] = [
  {
    address: ['东厢', 'East Wing'],
    name: ['东厢剑谱', 'East Wing Sword Notes'],
    about: ['屋子窄，所以每一剑都很准。', 'The room was narrow, so every stroke had to count.'],
    sign: 'crossed-swords blood',
    does: ['crit', 10],
    says: ['战斗中暴击+{0}%。', 'Crit +{0}% in battle.'],
  },
  {
    address: ['桥下', 'Low Bridge'],
    name: ['桥下枪法', 'Low Bridge Spear Drill'],
    about: ['抬不起头，只好往前扎。', 'No room to look up, so they went straight ahead.'],
    sign: 'stone-bridge water',
    does: ['pierce', 15],
    says: ['攻击无视{0}%防御。', 'Blows ignore {0}% of Defence.'],
  },
  {
    address: ['后巷', 'Back Lane'],
    name: ['后巷拳经', 'Back Lane Boxing'],
    about: ['借了什么都还，拳头也一样。', 'They returned whatever they got, punches too.'],
    sign: 'fist wood',
    does: ['reflect', 12],
    says: ['受到的伤害反震{0}%。', 'Reflects {0}% of damage taken.'],
  },
  {
    address: ['磨坊', 'Old Mill'],
    name: ['磨坊掌诀', 'Old Mill Palm'],
    about: ['经手的东西，照例留一成。', 'They kept a share of all that passed through.'],
    sign: 'windmill gold',
    does: ['drain', 12],
    says: ['造成伤害的{0}%化为气血。', '{0}% of damage dealt comes back as HP.'],
  },
  {
    address: ['井边', 'Wellside'],
    name: ['井边吐纳', 'Wellside Breathing'],
    about: ['排队打水时想出来的。', 'Worked out while queueing for water.'],
    sign: 'well jade',
    does: ['regen', 15],
    says: ['每回合恢复攻击{0}%的气血。', 'Heals {0}% of Attack each round.'],
  },
  {
    address: ['阁楼', 'Top Attic'],
    name: ['阁楼身法', 'Top Attic Footwork'],
    about: ['躲房梁练的，后来也躲房东。', 'Learnt from dodging beams, then the landlord.'],
    sign: 'feather violet',
    does: ['dodge', 10],
    says: ['战斗中闪避+{0}%。', 'Dodge +{0}% in battle.'],
  },
  {
    address: ['北门', 'North Gate'],
    name: ['北门桩功', 'North Gate Stance'],
    about: ['在风口站了四十年。', 'Forty years of standing in a draught.'],
    sign: 'round-shield steel',
    does: ['dres', 10],
    says: ['战斗中减伤+{0}%。', 'Damage Resist +{0}% in battle.'],
  },
  {
    address: ['大院', 'Big Yard'],
    name: ['大院合击', 'Big Yard Teamwork'],
    about: ['一家吵架，六家帮忙。', 'One household quarrelled and six came to help.'],
    sign: 'three-friends leaf',
    does: ['unity', 2],
    says: ['己方每有一人在场，攻击+{0}%。', 'Attack +{0}% for each ally still standing.'],
  },
  {
    address: ['末站', 'Last Stop'],
    name: ['末站刀录', 'Last Stop Sabre Book'],
    about: ['写给最后一个还站着的人。', 'Written for whoever is left standing.'],
    sign: 'old-lantern cloth',
    does: ['grief', 8],
    says: ['每名倒下的队友使攻击+{0}%。', 'Attack +{0}% for each fallen ally.'],
  },
];

/**
 * Runs from 3 to 7, five qualities in all.
 */
export const ART_QUALITIES = range(5, 3);
/** Only the first so many schools have scrolls of the lowest quality. */
const PLAIN_SCHOOLS = 5;
/**
 * Suit 1, type 1, quality 3 gives 90101, and suit 9, type 2, quality 7 gives 90910. Each type has
 * exactly five ids, so a quality of 8 in type 1 would collide with quality 3 in type 2.
 */
export const artId = (suit: number, type: number, quality: number) => 90_000 + 100 * suit + 5 * (type - 1) + quality - 2;

/**
 * Goes by school, then type, then quality. Schools after the fifth skip quality 3, which makes 5 ×
 * 2 × 5 + 4 × 2 × 4 = 82 scrolls.
 */
export const ARTS = SCHOOLS.flatMap((school, i) =>
  [1, 2].flatMap(type =>
    ART_QUALITIES.slice(i < PLAIN_SCHOOLS ? 0 : 1).map(quality => ({ id: artId(i + 1, type, quality), school, suit: i + 1, type, quality })),
  ),
);

/** One column for each quality: byQuality('useGold', quality => …) makes useGold3 to useGold7. */
export const byQuality = (column: string, value: (quality: number) => number) =>
  Object.fromEntries(ART_QUALITIES.map(quality => [`${column}${quality}`, Math.round(value(quality))]));

// ---- the sets' rows of the tables buff and effect; nothing dispels them ----

export const suitBuff = (suit: number) => 700 + suit;
/**
 * Yields buffs 701 to 709. The i + 1 must match the suit in ARTS, or a set would bring another
 * school's state.
 */
export const { buffRows: suitBuffRows, effectRows: suitEffectRows } = lasting(
  SCHOOLS.map(({ does: [state, amount] }, i) => ({ id: suitBuff(i + 1), name: `suit_${state}`, state, amounts: [amount] })),
);
