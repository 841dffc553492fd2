// Everybody who can fight: heroes, and the foes of the road, whom battles look up here, too.
import { FAVOURS, TOP_BOX } from '../../src/rules/cardbox';
import { cell } from '../../src/rules/effects';
import { JOBS, jobNumber } from '../../src/rules/fighters';
import { table } from '../schema';
import { walks } from '../world/battlerows';
import { shard } from '../world/draws';
import type { Foe, Hero } from '../world/fighter';
import { isHero } from '../world/fighter';
import { foes } from '../world/foes';
import { guestsAt } from '../world/guests';
import { heroes } from '../world/heroes';
import { skillId } from '../world/skillcode';
import { floorRows } from '../world/towers';
import { jobText } from '../world/words';
import petchallenge from './petchallenge';

/** Straw, oak and bronze: training dummies. */
const DUMMIES = [10004, 10005, 10006];
/** The shards that summon a hero, by his base quality. */
const SHARDS: Record<number, number> = { 3: 30, 4: 40, 5: 80 };
/**
 * Foes are rated by rank, but share the quality column with heroes. A boss gets 5, the same number
 * as an Orange hero.
 */
const FOE_QUALITY = { common: 2, elite: 4, boss: 5 };
/** The ways to shards, in table obtainway, with those that are found there. */
const SHARD_WAYS: readonly (readonly [way: number, shards: readonly number[]])[] = [
  [212, guestsAt(TOP_BOX).map(shard)],
  [218, petchallenge.rows.map(row => cell(row, 'rewardId'))],
  [7, floorRows.map(row => cell(row, 'specialReward1'))],
];
/** Awakening level from which a keepsake is worn. */
const KEEPSAKE_LEVEL = 14;

/** The offset from a fighter's middle to the hand from which he throws. */
const HAND = [36, 14];

/**
 * The cells that heroes and foes have in common, so that a battle can look up either in the same
 * way. walks is asked once for the normal blow and once for the big one, and Number turns its
 * answer into a figure for the int columns.
 */
function common(who: Hero | Foe) {
  // One name serves all six picture columns: id 10004 gives pet_10004.
  const picture = `pet_${who.id}`;
  return {
    ID: who.id,
    name: who.name,
    camp: who.camp,
    deviation: JOBS[who.job].arts,
    petJob: jobText(who.job),
    petJobType: jobNumber(who.job),
    skill: skillId(who, 1, '01'),
    skill1: skillId(who, 2, '01'),
    energyMax: 4,
    closeNormal: Number(walks(who, who.normal.does)),
    closeSkill: Number(walks(who, who.big.does)),
    nProcessxy: HAND,
    code: picture,
    code1: picture,
    icon: picture,
    code3: picture,
    spineCode: picture,
    drawCode: picture,
  };
}
/**
 * SHARDS covers base qualities 3 to 5, so a hero of another quality needs an entry there first.
 * FAVOURS counts from 0, hence the minus 1. In fragmentWayNum the empty arrays vanish: a hero
 * whose shard is among the guests and in the Portrait Hall, but not in the tower, gets [212, 218].
 * Without voice or keepsake the spread adds nothing and those columns are left out. slice(1) drops
 * the first digit of the id, so 10004 would give specialequip_icon_0004.
 */
const heroRow = (who: Hero) => ({
  ...common(who),
  quality: who.quality,
  instruction: who.story,
  isInPetList: DUMMIES.includes(who.id) ? 0 : 1,
  expItem: DUMMIES.includes(who.id) ? 1 : 0,
  soulNum: SHARDS[who.quality],
  starSpirit: FAVOURS[who.quality - 1],
  fragmentWayNum: SHARD_WAYS.flatMap(([way, shards]) => (shards.includes(shard(who)) ? way : [])),
  ...(who.voice && { dubbing: [`${who.voice}_hum`, `${who.voice}_shout`], dubbingtime: [1200, 800] }),
  ...(who.keepsake && {
    unlockSpecialEquipLv: KEEPSAKE_LEVEL,
    specialEquip_name: who.keepsake.name,
    specialEquip_icon: `specialequip_icon_${String(who.id).slice(1)}`,
    specialEquip_desc: [
      `${who.name[0]}随身多年的旧物。养到一、三、五星，招式也跟着变。`,
      `${who.name[1]} has carried it for years. Stars 1, 3 and 5 add to the skills.`,
    ] as const,
  }),
});
/**
 * Leaves out what concerns only heroes, such as shards, Favours and keepsakes.
 */
const foeRow = (who: Foe) => ({ ...common(who), quality: FOE_QUALITY[who.rank], instruction: who.about });
/**
 * Heroes first, then foes. isHero also narrows the type, so each row builder gets the kind it
 * expects.
 */
const rows = [...heroes, ...foes].map(who => (isHero(who) ? heroRow(who) : foeRow(who)));

/**
 * One set of columns for both kinds of row, so a cell may be missing: foes have no soulNum, for
 * example.
 */
const pet = table(
  'pet',
  {
    ID: 'int',
    name: 'text',
    quality: 'int',
    skill: 'int',
    skill1: 'int',
    code: 'string',
    code1: 'string',
    icon: 'string',
    code3: 'string',
    dubbing: 'stringarray',
    dubbingtime: 'intarray',
    camp: 'int',
    drawCode: 'string',
    spineCode: 'string',
    deviation: 'int',
    petJob: 'text',
    specialEquip_icon: 'string',
    specialEquip_name: 'text',
    unlockSpecialEquipLv: 'int',
    expItem: 'int',
    soulNum: 'int',
    baseName: 'text',
    fragmentWayNum: 'intarray',
    instruction: 'text',
    isInPetList: 'int',
    starSpirit: 'int',
    energyMax: 'int',
    actName: 'string',
    closeNormal: 'int',
    closeSkill: 'int',
    topHurtEftxy: 'numberarray',
    topHurtEftxy1: 'numberarray',
    topHurtEftxy2: 'numberarray',
    btmHurtEftxy: 'numberarray',
    btmHurtEftxy1: 'numberarray',
    btmHurtEftxy2: 'numberarray',
    nProcessxy: 'numberarray',
    sProcessxy: 'numberarray',
    baseQuality: 'int',
    specialEquip_desc: 'text',
    petJobType: 'int',
  },
  rows,
);
export default pet;
declare module '../schema' {
  interface Tables {
    pet: typeof pet;
  }
}
