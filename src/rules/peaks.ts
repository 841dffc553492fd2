// The Five Peaks: when one is open, and what lies beyond its last difficulty.

const DAY = 24 * 3600;

/** Seconds until a peak closes, by the local calendar; 0 while it is closed. days: 1 Monday to 7 Sunday. */
export function secondsOpen(days: readonly number[], now: number): number {
  const date = new Date(now * 1000);
  let open = 0;
  while (open < 7 && days.includes(((date.getDay() + 6 + open) % 7) + 1)) open++;
  return open && open * DAY - (date.getHours() * 3600 + date.getMinutes() * 60 + date.getSeconds());
}

/** A strength or a reward so many levels beyond the table; rise is that of one level, in 1/10000. */
export const raised = (value: number, beyond: number, rise: number): number => Math.ceil((value * (10000 + Math.max(0, beyond) * rise)) / 10000);

const PLACES = [1, 2, 3, 4] as const;
type Rewards = Readonly<Record<`${'rewardId' | 'rewardCount'}${(typeof PLACES)[number]}`, number>>;

/** What a row of zhenfamapdata pays, or a level beyond it. */
export const peakRewards = (row: Rewards, beyond: number, rise: number): [id: number, count: number][] =>
  PLACES.filter(k => row[`rewardId${k}`] > 0).map(k => [row[`rewardId${k}`], raised(row[`rewardCount${k}`], beyond, rise)]);
