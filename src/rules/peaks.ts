// The Five Peaks: what lies beyond a peak's last difficulty.

/** A strength or a reward, `beyond` levels past the end of the table; rise is that of one level, in 1/10000. */
export const raised = (value: number, beyond: number, rise: number): number => Math.ceil((value * (10000 + Math.max(0, beyond) * rise)) / 10000);

const PLACES = [1, 2, 3, 4] as const;
type Rewards = Readonly<Record<`${'rewardId' | 'rewardCount'}${(typeof PLACES)[number]}`, number>>;

/** What a row of zhenfamapdata pays, or a level beyond it. */
export const peakRewards = (row: Rewards, beyond: number, rise: number): [id: number, count: number][] =>
  PLACES.filter(k => row[`rewardId${k}`] > 0).map(k => [row[`rewardId${k}`], raised(row[`rewardCount${k}`], beyond, rise)]);
