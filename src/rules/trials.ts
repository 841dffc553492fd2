// The star conditions of the Trials, and the boxes that stars open.
import { G_BATTLE_COL } from './battle';

export const STARS = 3;
/** The key of a stage in table conditionmapdata. */
export const trialId = (chapter: number, stage: number): number => 1000 * chapter + stage;

/** Kinds of conditions, as the columns starCondition1 to 3 name them. */
export const STAR_FOR = {
  VICTORY: 1,
  ROUNDS: 2,
  FEW_FALLEN: 3,
  HEALTH: 4,
  CAMP: 5,
  CAMPS: 6,
  HEROES: 7,
  EARLY_KILL: 8,
  KILLS_OF_ONE: 9,
  EARLY_KILLS_IN_ROW: 10,
  ROW_STANDS: 11,
} as const;

export interface TeamMember {
  petID: number;
  camp: number;
}
export interface Death {
  round: number;
  isOurs: boolean;
  battlePos: number;
  /** The kind of hero who struck the killing blow. */
  killer: number;
}
/** A battle that was won, as far as stars ask about it. */
export interface WonFight {
  team: readonly TeamMember[];
  /** The round in which the fight ended. */
  round: number;
  deaths: readonly Death[];
  /** What our side has left of its hit points, 0 to 1. */
  health: number;
}
export interface StarCondition {
  kind: number;
  params: readonly number[];
}

/** The row in which a fighter fell: 0 in front, 1 behind. */
const rowOf = ({ battlePos }: Death) => Math.floor(((battlePos % 100) - 1) / G_BATTLE_COL);
const ours = ({ deaths }: WonFight) => deaths.filter(death => death.isOurs);
const theirs = ({ deaths }: WonFight, byRound = Infinity) => deaths.filter(death => !death.isOurs && death.round <= byRound);
const mostKills = (deaths: readonly Death[]) => Math.max(0, ...deaths.map(({ killer }) => deaths.filter(death => death.killer === killer).length));

/** Tests of the conditions that depend only on the team, so that the server can check them, too. */
const TEAM_TESTS: Readonly<Record<number, (team: readonly TeamMember[], params: readonly number[]) => boolean>> = {
  [STAR_FOR.CAMP]: (team, [count = 0, camp = 1]) => team.filter(hero => hero.camp === camp).length >= count,
  [STAR_FOR.CAMPS]: (team, [count = 0]) => new Set(team.map(({ camp }) => camp)).size >= count,
  [STAR_FOR.HEROES]: (team, ids) => !ids[0] || ids.every(id => team.some(({ petID }) => petID === id)),
};
const FIGHT_TESTS: Readonly<Record<number, (fight: WonFight, params: readonly number[]) => boolean>> = {
  [STAR_FOR.VICTORY]: () => true,
  [STAR_FOR.ROUNDS]: ({ round }, [rounds = 0]) => round <= rounds,
  [STAR_FOR.FEW_FALLEN]: (fight, [count = 0]) => ours(fight).length < count,
  [STAR_FOR.HEALTH]: ({ health }, [share = Infinity]) => health * 10_000 > share,
  [STAR_FOR.EARLY_KILL]: (fight, [rounds = 20]) => fight.round <= rounds || theirs(fight, rounds).length > 0,
  [STAR_FOR.KILLS_OF_ONE]: (fight, [count = 0]) => mostKills(theirs(fight)) >= count,
  [STAR_FOR.EARLY_KILLS_IN_ROW]: (fight, [rounds = 20, row = 0, count = 1]) =>
    fight.round <= rounds || theirs(fight, rounds).filter(death => rowOf(death) === row).length >= count,
  [STAR_FOR.ROW_STANDS]: (fight, [row = 0]) => !ours(fight).some(death => rowOf(death) === row),
};

/** Whether a fight met a star condition; an unknown kind is never met. */
export const isMet = ({ kind, params }: StarCondition, fight: WonFight): boolean =>
  TEAM_TESTS[kind]?.(fight.team, params) ?? FIGHT_TESTS[kind]?.(fight, params) ?? false;
/** Whether this team can meet the condition at all. */
export const canMeet = ({ kind, params }: StarCondition, team: readonly TeamMember[]): boolean => TEAM_TESTS[kind]?.(team, params) ?? kind in FIGHT_TESTS;

const THREE = [1, 2, 3] as const;
type Three = (typeof THREE)[number];

export const conditionsOf = (stage: Record<`starCondition${Three}`, number> & Record<`param${Three}`, readonly number[]>): StarCondition[] =>
  THREE.map(n => ({ kind: stage[`starCondition${n}`], params: stage[`param${n}`] }));

/** The boxes of a chapter: the stars that each needs, and what lies in it. */
export const boxesOf = (chapter: Record<`needStarNum${Three}`, number> & Record<`${'mapstarReward' | 'rewardNum'}${Three}`, readonly number[]>) =>
  THREE.map(n => ({
    need: chapter[`needStarNum${n}`],
    goods: chapter[`mapstarReward${n}`].map((id, i): [number, number] => [id, chapter[`rewardNum${n}`][i] ?? 0]),
  }));

/** A chapter opens with a stage of the road, once the one before is passed with enough stars. */
export const isChapterOpen = (chapter: { lockMapdataId: number; lockStarNum: number }, roadStage: number, before?: { isPassed: boolean; stars: number }) =>
  roadStage >= chapter.lockMapdataId && (!before || (before.isPassed && before.stars >= chapter.lockStarNum));
