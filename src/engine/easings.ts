// How a movement gathers and loses speed: functions from 0 to 1.
type Ease = (t: number) => number;
const out =
  (ease: Ease): Ease =>
  t =>
    1 - ease(1 - t);
const inOut =
  (ease: Ease): Ease =>
  t =>
    t < 0.5 ? ease(t * 2) / 2 : 1 - ease(2 - t * 2) / 2;

const quad: Ease = t => t * t;
const cubic: Ease = t => t ** 3;
const quart: Ease = t => t ** 4;
const sine: Ease = t => 1 - Math.cos((t * Math.PI) / 2);
const expo: Ease = t => (t === 0 ? 0 : 2 ** (10 * t - 10));
const circ: Ease = t => 1 - Math.sqrt(1 - t * t);
const back: Ease = t => t * t * (2.70158 * t - 1.70158);
const elastic: Ease = t => (t === 0 || t === 1 ? t : -(2 ** (10 * t - 10)) * Math.sin((t * 10 - 10.75) * ((2 * Math.PI) / 3)));
/** Falls and bounces off the ground. */
const fall: Ease = t => {
  if (t < 1 / 2.75) return 7.5625 * t * t;
  if (t < 2 / 2.75) return 7.5625 * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return 7.5625 * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return 7.5625 * (t - 2.625 / 2.75) ** 2 + 0.984375;
};
const bounce = out(fall);

export const easings = {
  linear: (t: number) => t,
  quadIn: quad,
  quadOut: out(quad),
  quadInOut: inOut(quad),
  cubicIn: cubic,
  cubicOut: out(cubic),
  cubicInOut: inOut(cubic),
  quartIn: quart,
  quartOut: out(quart),
  quartInOut: inOut(quart),
  sineIn: sine,
  sineOut: out(sine),
  sineInOut: inOut(sine),
  expoIn: expo,
  expoOut: out(expo),
  expoInOut: inOut(expo),
  circIn: circ,
  circOut: out(circ),
  circInOut: inOut(circ),
  backIn: back,
  backOut: out(back),
  backInOut: inOut(back),
  elasticIn: elastic,
  elasticOut: out(elastic),
  elasticInOut: inOut(elastic),
  bounceIn: bounce,
  bounceOut: fall,
  bounceInOut: inOut(bounce),
} as const;
