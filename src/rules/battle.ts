// Numbers of the turn-based battle that tables, client and server share.

/** Kinds of battles. The id goes to the server, into the names of the battle's events and into its statistics. */
export const G_BATTLE_TYPE_TAB = {
  BattleLevel: 1,
  BattleArena: 2,
  BattleExpedition: 4,
  BattlePlayer: 6,
  BattleDailyCopy: 10,
  BattleMiJing: 16,
  /** The idle battle: no buffs, nothing floats up. */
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

/** Battles against another player's heroes: their own bonuses and reductions of damage count. */
export const IS_BATTLE_PVP_TAB: Readonly<Record<number, boolean>> = { 2: true, 6: true, 25: true, 26: true, 28: true, 31: true };
/** Battles against one great foe, whose hit points no effect may change. */
export const G_IS_BOSS_BATTLE_TYPE_TAB: Readonly<Record<number, boolean>> = { 21: true, 22: true, 27: true };

/** Kinds of saved line-ups. */
export const FORMATION_TYP = {
  TYPE_1: 1,
  CAMP_1: 2,
  CAMP_2: 3,
  CAMP_3: 4,
  BATTLELEVEL: 5,
  BATTLETOWER: 6,
  BATTLEONLINE: 7,
  BATTLETANBAO: 8,
  BATTLEREINCARNATION_1: 101,
  BATTLEREINCARNATION_2: 102,
  BATTLEREINCARNATION_3: 103,
  BATTLEREINCARNATION_4: 104,
  BATTLEREINCARNATION_5: 105,
  BATTLEREINCARNATION_6: 106,
  BATTLETOWER_2: 601,
  BATTLETOWER_3: 602,
  BATTLETOWER_4: 603,
} as const;

/** How the teams of both sides meet: one fight; team against team; ours against one after the other; duels. */
export const G_BATTLE_MODE_TAB = { SINGLE_TEAM: 1, MULTIP_TEAM: 2, ENEMY_MULTIP_TEAM: 3, TURN_TEAM: 4 } as const;
/** ATKCOUNT: takes no turns of its own, acts on the count of the others' attacks. */
export const G_BATTLE_ATK_MODE_TAB = { NORMAL: 1, ATKCOUNT: 2 } as const;
export const G_BATTLE_RESULT_TAB = { Win: 1, Failed: 2 } as const;
/** Where a change of hit points comes from. */
export const G_BATTLE_HUER_SOURCE = { ALL: 1, PHYSICS: 2, MAGIC: 3, CURE: 4, BUFF: 5 } as const;
/** How many a skill was aimed at. */
export const G_BATTLE_HUER_COUNT = { ALL: 1, SINGLE: 2, GROUP: 3 } as const;

export const SOLDIER_SIDE = { OUR: 1, ENEMY: -1 } as const;
export const SOLDIER_STATUS = { WAIT: 0, RUN: 1, ATK: 2, SKILL: 3, DIE: 4, HURT: 5, WIN: 6, FAIL: 7 } as const;
/** MOVE_IN: runs in from the side of the field. */
export const SOLDIER_ENTER_STYLE = { NONE: 0, MOVE_IN: 1 } as const;

export const G_BATTLE_PET_MAX_COUNT = 6;
export const G_BATTLE_MAX_ROUND_COUNT = 20;
/** Rounds of a duel. */
export const G_BATTLE_MAX_ROUND_COUNT_BOUNTY = 5;
/** Two rows of three places a side: 1 to 3 in front, 4 to 6 behind; the enemy's are 101 to 106. */
export const G_BATTLE_ROW = 2;
export const G_BATTLE_COL = 3;
