// Escorts: what client and server must agree on.

/** `status` of a job. */
export const JOB = { FREE: 0, ESCORTING: 1, SEIZED: 2, DONE: 3 } as const;
/** The agency's status on the idle screen; the first that applies is shown. */
export const AGENCY = { PAY_WAITS: 1, NEWS_IN_LOG: 2, JOBS_WAIT: 3, ON_THE_ROAD: 4, QUIET: 5 } as const;
/** What has become of a job since the player looked at it. */
export const SINCE = { UNCHANGED: 1, TAKEN: 2, REPLACED: 3, RECALLED: 4, DONE: 5 } as const;
/** `type` of a line in the log. */
export const LOG = { ROBBED: 1, EXPELLED: 2 } as const;

export const SLOTS = 5;
export const MOST_STARS = 12;

/** The terms of a job, from its row of biaojuactivetask and its number of stars. */
export function termsOf(row: { readonly taskReward: number }, star: number) {
  const cell = (stem: string) => (row as Readonly<Record<string, number>>)[`${stem}${star}`];
  return { item: row.taskReward, count: cell('rewardNum'), seconds: cell('Time'), heroes: cell('charaNum'), horses: cell('maxHorseNum'), exp: cell('taskExp') };
}

/** An agency's Stamina each morning, and what each cart takes that it has brought in. */
export const STAMINA = { full: 20, aCart: 2 } as const;
/** Seconds for which an agency can't be robbed by somebody who has lost there. */
export const ON_GUARD = 600;

/** The part of a job's pay that a robber gets; the rest goes to the agency whose job it was. */
export const robbersShare = (count: number): number => Math.floor(count / 2);

type Scale = Readonly<{ tiredMin: number; tiredMax: number; scale: number }>;

/** An escort's duration in whole minutes: a tired agency takes longer, and every horse shortens it. */
export function minutesOnRoad(seconds: number, horses: number, fatigue: number, scales: readonly Scale[]): number {
  const scale = scales.find(({ tiredMin, tiredMax }) => tiredMin <= fatigue && fatigue <= tiredMax)?.scale ?? 1;
  return Math.ceil((seconds * scale) / (horses || 1) / 60);
}
