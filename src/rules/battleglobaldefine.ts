// Numbers of the turn-based battle that client and server must agree on. Battle and formation types travel in requests.

/** How many teams each side brings, and how they take turns. */
export const G_BATTLE_MODE_TAB = { SINGLE_TEAM: 1, MULTIP_TEAM: 2, ENEMY_MULTIP_TEAM: 3, TURN_TEAM: 4 } as const;

/** Kinds of battles. */
export const G_BATTLE_TYPE_TAB = {
  BattleLevel: 1,
  BattleArena: 2,
  BattleExpedition: 4,
  BattlePlayer: 6,
  BattleDailyCopy: 10,
  BattleMiJing: 16,
  BattleAuto: 17,
  BattleLabyrinth: 18,
  BattleCruise: 19,
  BattleTower: 20,
  BattleGuildFight: 21,
  BattleWorldBoss: 22,
  BattleLimitBattle: 23,
  BattleArtifact: 24,
  BattleOnline: 25,
  BattleBreak: 26,
  BattleZhenFaCopy: 27,
  BattleGuildWar: 28,
  BattleTrialRoad: 29,
  BattleBounty: 30,
  BattleTanBao: 31,
  BattleTest: 1001,
} as const;
const B = G_BATTLE_TYPE_TAB;

/** Battles against players: their special bonuses and reductions of damage count. */
export const IS_BATTLE_PVP_TAB: Readonly<Record<number, boolean | undefined>> = Object.fromEntries(
  Object.values(B).map(type => [
    type,
    ([B.BattleArena, B.BattlePlayer, B.BattleOnline, B.BattleBreak, B.BattleGuildWar, B.BattleTanBao] as number[]).includes(type),
  ]),
);
/** Battles against a boss, who is spared the effects on hit points. */
export const G_IS_BOSS_BATTLE_TYPE_TAB: Readonly<Record<number, 1 | undefined>> = { [B.BattleGuildFight]: 1, [B.BattleWorldBoss]: 1, [B.BattleZhenFaCopy]: 1 };

export function G_GetBattleMode(type: number): number {
  if (type === B.BattleOnline) return G_BATTLE_MODE_TAB.MULTIP_TEAM;
  if (type === B.BattleArtifact) return G_BATTLE_MODE_TAB.ENEMY_MULTIP_TEAM;
  if (type === B.BattleBounty) return G_BATTLE_MODE_TAB.TURN_TEAM;
  return G_BATTLE_MODE_TAB.SINGLE_TEAM;
}

type Places = readonly (readonly [x: number, y: number])[];
const LEFT: Places = [
  [-130, 160],
  [-130, -70],
  [-130, -300],
  [-265, 60],
  [-265, -170],
  [-265, -400],
];
const RIGHT: Places = LEFT.map(([x, y]) => [-x, y]);
const BOSS: Places = LEFT.map(() => [290, -260]);
const IDLE_OURS: Places = [
  [-145, 30],
  [145, 30],
  [-270, 130],
  [270, 130],
  [-270, -70],
  [270, -70],
];
const IDLE_ENEMY: Places = [
  [35, 30],
  [130, 30],
  [265, -70],
  [265, 130],
  [130, 30],
  [265, -70],
];

/** Where the fighters stand: our side, then the enemy's, battle positions 1 to 6. */
export function G_GetBattlePetPostion(type: number): readonly [ours: Places, enemy: Places] {
  if (type === B.BattleAuto) return [IDLE_OURS, IDLE_ENEMY];
  return [LEFT, type === B.BattleWorldBoss || type === B.BattleZhenFaCopy ? BOSS : RIGHT];
}

/** Kinds of formations, the keys under which they are saved. */
export const FORMATION_TYP = {
  TYPE_1: 1,
  CAMP_1: 2,
  CAMP_2: 3,
  CAMP_3: 4,
  BATTLELEVEL: 5,
  BATTLETOWER: 6,
  BATTLETOWER_2: 601,
  BATTLETOWER_3: 602,
  BATTLETOWER_4: 603,
  BATTLEONLINE: 7,
  BATTLETANBAO: 8,
  BATTLEREINCARNATION_1: 101,
  BATTLEREINCARNATION_2: 102,
  BATTLEREINCARNATION_3: 103,
  BATTLEREINCARNATION_4: 104,
  BATTLEREINCARNATION_5: 105,
  BATTLEREINCARNATION_6: 106,
} as const;

/** How a fighter acts. */
export const G_BATTLE_ATK_MODE_TAB = { NORMAL: 1, ATKCOUNT: 2 } as const;
/** The parts of a fighter. */
export const PART_TYPE = { DISPLAY: 0, ATTR: 1, SKILL: 2, BUFF: 3, AI: 4 } as const;
export const SOLDIER_STATUS = { WAIT: 0, RUN: 1, ATK: 2, SKILL: 3, DIE: 4, HURT: 5, WIN: 6, FAIL: 7 } as const;
export const SOLDIER_SIDE = { OUR: 1, ENEMY: -1 } as const;
export const SOLDIER_ENTER_STYLE = { NONE: 0, MOVE_IN: 1 } as const;
export const G_BATTLE_RESULT_TAB = { Win: 1, Failed: 2 } as const;
/** What hurts or heals; ALL matches every kind. */
export const G_BATTLE_HUER_SOURCE = { ALL: 1, PHYSICS: 2, MAGIC: 3, CURE: 4, BUFF: 5 } as const;
/** How many a blow aims at; ALL matches both. */
export const G_BATTLE_HUER_COUNT = { ALL: 1, SINGLE: 2, GROUP: 3 } as const;

/** Fighters of a side and team, and the places they can take: two rows of three. */
export const G_BATTLE_PET_MAX_COUNT = 6;
export const G_BATTLE_POS_MAX_COUNT = 6;
export const G_BATTLE_ROW = 2;
export const G_BATTLE_COL = 3;
export const G_BATTLE_MAX_ROUND_COUNT = 20;
export const G_BATTLE_MAX_ROUND_COUNT_BOUNTY = 5;
