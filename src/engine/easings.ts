// How a movement gathers and loses speed: functions from 0 to 1.
type Ease = (t: number) => number;
const out =
  (ease: Ease): Ease =>
  t =>
    1 - ease(1 - t);
/**
 * With quad, 0.25 gives 0.5² / 2 = 0.125 and 0.75 gives 1 - 0.125 = 0.875.
 */
const inOut =
  (ease: Ease): Ease =>
  t =>
    t < 0.5 ? ease(t * 2) / 2 : 1 - ease(2 - t * 2) / 2;

const quad: Ease = t => t * t;
const sine: Ease = t => 1 - Math.cos((t * Math.PI) / 2);
const circ: Ease = t => 1 - Math.sqrt(1 - t * t);
/**
 * Falls below 0 until t is about 0.63; the factors differ by 1, so it still ends at 1.
 */
const back: Ease = t => t * t * (2.70158 * t - 1.70158);

export const easings = {
  linear: (t: number) => t,
  quadIn: quad,
  quadOut: out(quad),
  quadInOut: inOut(quad),
  sineIn: sine,
  sineOut: out(sine),
  sineInOut: inOut(sine),
  circOut: out(circ),
  backIn: back,
  backOut: out(back),
} as const;
