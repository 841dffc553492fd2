// The Expedition and the Timed Raid: armies of heroes, their strength in fine steps, and the boons that help against them.
import { AttrIDEnum } from '../../src/rules/attributes';
import { RAID_STAGES, ROWS_A_LEVEL } from '../../src/rules/challenges';
import { JOB_NAMES, JOBS } from '../../src/rules/fighters';
import { TOP_LEVEL } from '../../src/rules/pacing';
import { EVERY_CAMP, ON_FOES, ON_TEAM } from '../../src/rules/scaledfoes';
import type { Text } from '../schema';
import { heroes } from './heroes';
import { MONEY } from './money';
import { crew, goodsCells, inTurn, kindCells, LUO_CANG, minutes, strengthCells } from './teams';
import { jobText, range } from './words';

/** How many rows of strength a barrier's armies lie above or below the player's level: the least and the most. */
export const barrierRows = (barrier: number) => [10 * barrier - 90, Math.min(115, 10 * barrier - 81)] as const;
const STRENGTHS = range(ROWS_A_LEVEL * TOP_LEVEL + 115);

export const jobRows = JOB_NAMES.map((job, i) => ({
  ID: i + 1,
  name: jobText(job),
  ...Object.fromEntries(JOBS[job].factors.map((factor, k) => [`attrNum${k + 1}`, factor])),
}));

/** Those who march against the player. Luo Cang stays at home: she lets a whole army strike first, and where one army holds a barrier, that ended the run. */
const MARCHERS = heroes.filter(({ id }) => id !== LUO_CANG);
export const armyRows = range(60).map(ID => ({ ID, ...kindCells('monster', crew(inTurn(MARCHERS, 7 * ID), MARCHERS, 'army', ID)) }));

export const barrierStrengthRows = STRENGTHS.map(ID => ({
  ID,
  ...strengthCells(ID / ROWS_A_LEVEL),
  ...goodsCells([minutes(1, ID / ROWS_A_LEVEL), [MONEY.WAYMARKS, ID < 700 ? 40 : 80], [MONEY.PIGMENT, ID % 3 ? 1 : 0]]),
}));

/** percent: what the plainest one takes from every foe or, where it is for the team, gives to every hero. */
const BOONS: readonly { name: Text; type: number; of: Text; percent: number; icon: string; isForTeam?: true }[] = [
  { name: ['卷刃', 'Blunt Blades'], type: AttrIDEnum.ATKPER, of: ['攻击', 'Attack'], percent: 4, icon: 'shattered_sword_steel' },
  { name: ['断粮', 'No Supper'], type: AttrIDEnum.HPPER, of: ['气血', 'HP'], percent: 5, icon: 'bowl_of_rice_paper' },
  { name: ['锈甲', 'Rusty Mail'], type: AttrIDEnum.DEFPER, of: ['防御', 'Defence'], percent: 12, icon: 'broken_shield_wood' },
  { name: ['泥路', 'Muddy Road'], type: AttrIDEnum.SPEEDPER, of: ['速度', 'Speed'], percent: 4, icon: 'boot_prints_wood' },
  { name: ['迷眼', 'Sand in the Eyes'], type: AttrIDEnum.EXACT, of: ['命中', 'Accuracy'], percent: 3, icon: 'sandstorm_gold' },
  { name: ['磨刀', 'Keen Edges'], type: AttrIDEnum.ADDHURT, of: ['增伤', 'Damage Bonus'], percent: 4, icon: 'sparkling_sabre_steel', isForTeam: true },
  { name: ['热饭', 'A Hot Meal'], type: AttrIDEnum.SUBHURT, of: ['减伤', 'Damage Resist'], percent: 4, icon: 'hot_meal_paper', isForTeam: true },
  { name: ['眼尖', 'Sharp Eyes'], type: AttrIDEnum.CRIT, of: ['暴击', 'Crit'], percent: 6, icon: 'bullseye_gold', isForTeam: true },
];
const WHOSE: readonly Text[] = [
  ['松门', 'Pine'],
  ['焰坊', 'Flame'],
  ['潮帮', 'Tide'],
  ['月栈', 'Moon'],
  ['全体', 'All'],
];
/** Blue, Purple and Orange, with their factors. */
const GRADES = [
  [3, 1],
  [4, 1.5],
  [5, 2],
] as const;
/** The factor on a boon against one camp, which affects only about every fourth foe. */
const ONE_CAMP = 3;

export const boonRows = BOONS.flatMap(({ name, type, of, percent, icon, isForTeam }, kind) =>
  WHOSE.flatMap((whose, i) =>
    GRADES.map(([quality, factor]) => {
      const amount = Math.round(percent * factor * (i + 1 === EVERY_CAMP ? 1 : ONE_CAMP));
      const [who, sign] = isForTeam ? [['侠客', 'heroes'], '+'] : [['敌人', 'foes'], '-'];
      return {
        id: 100 * (kind + 1) + 10 * (i + 1) + quality,
        effectObj: isForTeam ? ON_TEAM : ON_FOES,
        campNum: i + 1,
        effectType: type,
        effectValue: (isForTeam ? 100 : -100) * amount,
        effectQuality: quality,
        desc: name,
        effectDesc: [`${whose[0]}${who[0]}${of[0]}${sign}${amount}%`, `${whose[1]} ${who[1]}: ${of[1]} ${sign}${amount}%`] as const,
        icon,
      };
    }),
  ),
);

// ---- the Timed Raid ----

/** Those who ride with the raid. Healers stay at home, too: with them a stage was easy for one team, and a wall for another of the same power. */
const RAIDERS = MARCHERS.filter(({ job }) => job !== 'healer');
/** The leaders of the stages: the best of each camp, the camps in turn. */
const CAPTAINS = range(RAID_STAGES, 0).map(n => RAIDERS.filter(({ camp }) => camp === 1 + (n % 4)).sort((a, b) => b.quality - a.quality)[Math.floor(n / 4)]);
/** How many rows of strength each stage lies above the one before, a little over two levels. With less, who plays daily passes all of them within days. */
const ROWS_A_STAGE = 22;
export const raidRows = range(RAID_STAGES).map(id => ({
  id,
  ...kindCells('petId', crew(CAPTAINS[id - 1], RAIDERS, 'raid', id)),
  petLv: ROWS_A_STAGE * (id - 1),
  ...goodsCells([
    [MONEY.CARDS, 5],
    [MONEY.INGOTS, 2],
  ]),
}));
export const raidStrengthRows = range(ROWS_A_LEVEL * TOP_LEVEL + ROWS_A_STAGE * RAID_STAGES).map(id => ({ id, ...strengthCells(id / ROWS_A_LEVEL) }));
