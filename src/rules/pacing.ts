// How fast the road goes: levels, stages, and what idling brings. The level is the one measure: every stage, dungeon and price is made for a level.
// L is a player level, n a stage number from 1 to 1,600.

export const TOP_LEVEL = 160;
export const MAPS = 40;
export const STAGES_OF_MAP = 40;
export const LAST_STAGE = MAPS * STAGES_OF_MAP;

/** EXP from level L to the next. A visitor brings VISITOR_EXP. */
export const expToNext = (L: number) => 10 * Math.round(2.3 + 0.75 * L ** 1.5 * (1 + (L / 92) ** 4));
export const VISITOR_EXP = 10;

/** The realm and floor of a level; ten levels are a realm. */
export const realmOf = (L: number) => ({ realm: Math.ceil(L / 10), floor: ((L - 1) % 10) + 1 });

/** The level that a stage is made for. */
export const stageLevel = (n: number) => (n <= 320 ? 1 + 74 * (n / 320) ** 0.85 : 75 + ((n - 320) * 85) / 1280);
/** The stage made for a level. */
export const stageAt = (L: number) => Math.min(LAST_STAGE, Math.floor(L <= 75 ? 320 * ((L - 1) / 74) ** (1 / 0.85) : 320 + ((L - 75) * 1280) / 85));
/** The player level that opens a map. */
export const mapOpens = (map: number) => [0, 1, 10, 20, 29, 38, 47, 57, 66, 75][map] ?? 75 + Math.floor(2.4 * (map - 9));

export const mapOf = (n: number) => Math.ceil(n / STAGES_OF_MAP);
/** A stage's id in tables and messages: stage 45 is 205, map 2, place 5. */
export const stageId = (n: number) => 100 * mapOf(n) + ((n - 1) % STAGES_OF_MAP) + 1;
export const stageNumber = (id: number) => STAGES_OF_MAP * (Math.floor(id / 100) - 1) + (id % 100);
export const isLastOfMap = (n: number) => n % STAGES_OF_MAP === 0;

/** Column mapType of table mapdata: a chest by the road, or a fight. */
export const STAGE = { CHEST: 1, FIGHT: 2 } as const;
export const isFight = (n: number) => n <= 2 || n % 5 === 0;
/** Foes in a fight: 1 at stage 2, then 2, 3, 4, 5, and six from stage 25 on. */
export const foesAt = (n: number) => Math.min(6, 1 + Math.floor(n / 5));
export const hasBox = (n: number) => n === 1 || n % 10 === 0;
/** Ingots in the box of a stage. */
export const BOX_INGOTS = 20;

/** What the first stages of each kind pay; minutes: Coins, as so many minutes of idling. */
const STAGE_PAY = {
  find: { minutes: 3, cards: 5, exp: 5, whetstones: 0, ingots: 0 },
  fight: { minutes: 15, cards: 15, exp: 20, whetstones: 120, ingots: 0 },
  last: { minutes: 60, cards: 60, exp: 50, whetstones: 300, ingots: 100 },
};
/**
 * What a stage pays once; all but the Ingots grows with the road. Whetstones follow each victory, so that the way on is to strengthen.
 * The last one of a map shows its pay in the travel pop-up all along.
 */
export function firstPay(n: number): { coins: number; cards: number; exp: number; whetstones: number; ingots: number } {
  const { minutes, cards, exp, whetstones, ingots } = STAGE_PAY[isLastOfMap(n) ? 'last' : isFight(n) ? 'fight' : 'find'];
  const L = stageLevel(n);
  /** An amount that grows with the level, and has doubled after `levels` levels. */
  const grown = (count: number, levels: number) => Math.floor(count * (1 + (L - 1) / levels));
  return { coins: Math.round(minutes * idle(L).coins), cards: grown(cards, 200), exp: grown(exp, 50), whetstones: grown(whetstones, 40), ingots };
}

/** EXP for an idle minute. The first levels are short and each has its lesson, so there it is too little for a quick battle to skip one. */
const idleExp = (L: number) => (2 + L / 15) * Math.min(1, (L / 6) ** 2);
/** What one idle minute brings at a stage made for level L. */
export const idle = (L: number) => ({ coins: 30 + 0.9 * L * L * (1 + (L / 110) ** 2), exp: idleExp(L), cards: (8 + L / 8) / 60, whetstones: L / 40 });
/** What a whole day brings in Coins: the measure for every price. */
export const dayCoins = (L: number) => 60 * 28 * idle(L).coins;
/** Days that a player spends on a level. */
export const daysAt = (L: number) => expToNext(L) / (idle(L).exp * 1080 + 10 * (idle(L).cards * 960 + 420));

/** The chapter of the Trials that a stage opens. */
export const trialChapter = (n: number) => (n < 190 ? 1 : n < 400 ? 2 + Math.floor((n - 190) / 30) : Math.min(36, 9 + Math.floor((n - 400) / 40)));

/** Chance encounters: seconds until the next one waits, and how many wait at most. */
export const ENCOUNTERS = { every: 7200, most: 12 } as const;
/** Those that wait at this moment. Their clock also runs while no more can come. */
export function encountersAt({ number, refreshTime }: { number: number; refreshTime: number }, now: number) {
  const come = Math.max(0, Math.floor((now - refreshTime) / ENCOUNTERS.every));
  return { number: Math.min(ENCOUNTERS.most, number + come), refreshTime: refreshTime + come * ENCOUNTERS.every };
}
/** Column eventType of table activitymystery: given away, or sold for less. */
export const ENCOUNTER_KIND = { GIFT: 1, OFFER: 2 } as const;
