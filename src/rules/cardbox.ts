// The Card Box: who comes at which level, and what the next level costs. b is a box level.

export const TOP_BOX = 40;

/** The box level from which each quality comes. */
const COMES = [1, 1, 1, 3, 7, 13, 21, 30];
/** Makes the best qualities rarer than usual. */
const RARE = [1, 1, 1, 1, 1, 1, 0.7, 0.3];
/** The Favours that a visitor leaves when he goes, by quality. */
export const FAVOURS = [1, 2, 3, 5, 8, 13, 21, 34];

/** The chance of each quality at box level b, in 1/10000. These are the true odds. */
export function chances(b: number): number[] {
  const middle = 1 + 5.2 * ((b - 1) / 39) ** 0.72;
  const weights = COMES.map((from, i) => {
    const above = i + 1 - middle;
    return b < from || above < -2.2 ? 0 : RARE[i] * Math.exp(above > 0 ? -2 * above : -above * above);
  });
  const sum = weights.reduce((a, x) => a + x);
  const rounded = weights.map(x => Math.round((10000 * x) / sum));
  rounded[rounded.indexOf(Math.max(...rounded))] += 10000 - rounded.reduce((a, x) => a + x);
  return rounded;
}

/** Favours from box level b to the next, and the minutes that the advance then takes. */
export const boxCost = (b: number) => 10 * Math.round(2 * b ** 2.4);
export const boxMinutes = (b: number) => Math.round(b ** 2.1);
/** The number of presses that fill the bar on the way to box level b. */
export const boxPresses = (b: number) => (b <= 1 ? 0 : b <= 5 ? 2 : b <= 15 ? 5 : 10);

/** An invited kind of hero comes this many times as often. */
export const INVITED_WEIGHT = 8;

/** The offer of Calling Cards for Ingots, made wherever they run short. */
export const CARD_OFFER = { objID: 45002, objNum: 10, costID: 43501, costNum: 10 };
