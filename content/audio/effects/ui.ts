// The interface: wood, paper, a plucked string, lamp glass. Small things are short and dull, gains are bright, only great moments get a drum.
import { cloth, fire, metal, scrape, whoosh } from '../airs';
import { dice, fading, type Layer, ramp, shaped, type Wave } from '../basics';
import { jingle, note, shot } from '../effect';
import { tone } from '../held';
import { type Pluck, pluck } from '../strings';
import { strike, TUNED, tick } from '../struck';

const zheng = (name: string, long = 0.3, loud = 0.7, more: Partial<Pluck> = {}) =>
  pluck({ hz: note(name), long, loud, like: 'guzheng', still: long < 0.5, ...more });
const qin = (name: string, long = 0.4, loud = 0.6, more: Partial<Pluck> = {}) => pluck({ hz: note(name), long, loud, like: 'guqin', ...more });
const pipa = (name: string, long = 0.12, loud = 0.7, more: Partial<Pluck> = {}) => pluck({ hz: note(name), long, loud, like: 'pipa', ...more });
const glass = (name: string, loud = 0.7) => TUNED.glass(note(name), loud),
  bell = (name: string, loud = 0.7) => TUNED.bell(note(name), loud),
  bowl = (name: string, loud = 0.7) => TUNED.bowl(note(name), loud);
const run = (make: (name: string) => Wave, names: string, step: number, from = 0, db = -3, grow = 0.5) =>
  names.split(' ').map((n, i): Layer => [make(n), from + i * step, db + i * grow]);
const paper = (long = 0.22, hz = 2300, seed = 1) =>
  cloth(
    [
      [0, 0.7, long * 0.5],
      [long * 0.35, 1, long * 0.65],
    ],
    hz,
    seed,
  );
const air = (from: number, to: number, long: number, peak = 0.5) =>
  whoosh(
    [
      [0, from],
      [long, to],
    ],
    [
      [0, 0],
      [long * peak, 1],
      [long, 0],
    ],
    1.1,
  );
/** Coins on a wooden counter. */
function coin(seed: number) {
  const q = dice(seed),
    x = metal(2500 * q.from(0.85, 1.25), 0.17, seed, 0.4);
  strike('block2', 0.4, seed).forEach((y, i) => {
    if (i < x.length) x[i] += y * 0.12;
  });
  return x;
}
const coins = (n: number, over: number, seed = 1) => {
  const q = dice(seed);
  return Array.from({ length: n }, (_, i): Layer => [coin(seed * 50 + i), over * (i / n) ** 0.8 + q() * 0.03, -9 + q() * 5]);
};

export default {
  // Touch
  dianji1: () =>
    shot(
      'touch',
      [
        [strike('block', 0.5), 0, -4],
        [pipa('A4', 0.05, 0.5), 0.004, -5],
      ],
      ['near', 0.08, 0.1],
    ),
  dianji2: () =>
    shot(
      'touch',
      [
        [strike('block2', 0.5), 0, -6],
        [pipa('D5', 0.05, 0.45), 0.004, -6],
      ],
      ['near', 0.08, 0.1],
    ),
  warning: () =>
    shot(
      'page',
      [
        [pipa('D3', 0.07, 0.6), 0, 0],
        [strike('rim', 0.4), 0, -9],
        [pipa('D3', 0.09, 0.5), 0.11, -1],
        [strike('rim', 0.4), 0.11, -10],
      ],
      ['near', 0.06, 0.1],
    ),
  zuoyouhuadongyinxiao: () =>
    shot(
      'touch',
      [
        [air(1500, 3200, 0.16), 0],
        [strike('rim', 0.3), 0.11, -14],
      ],
      ['near', 0.08, 0.1],
    ),
  lock: () =>
    shot(
      'page',
      [
        [strike('rim', 0.7), 0],
        [metal(1900, 0.12, 3), 0.05, -8],
        [strike('block', 0.5), 0.06, -3],
      ],
      ['near', 0.1, 0.15],
    ),
  stopturn: () =>
    shot(
      'page',
      [
        [strike('block2', 0.7), 0, -2],
        [strike('small', 0.5), 0.01, -6],
        [glass('A5'), 0.05, -6],
      ],
      ['near', 0.15, 0.3],
    ),
  xuanzefuwuqi: () =>
    shot('page', [
      [strike('block', 0.5), 0, -4],
      [zheng('A4', 0.2), 0.02, -2],
      [zheng('D5', 0.3), 0.1, -2],
    ]),
  qiehuanzhanghao: () =>
    shot('page', [
      [paper(0.2), 0, -6],
      [zheng('D5', 0.2), 0.06, -2],
      [zheng('A4', 0.3), 0.16, -2],
    ]),
  douzhixingtishiyinxiao: () =>
    shot(
      'page',
      [
        [qin('A3', 0.14, 0.6), 0],
        [strike('block', 0.4), 0, -8],
        [qin('E3', 0.3, 0.55, { from: 1.5 }), 0.15, 0],
      ],
      ['near', 0.1, 0.2],
    ),
  // Pages and pop-ups
  jiemiandakai: () =>
    shot('page', [
      [paper(0.2), 0, -4],
      [zheng('A4', 0.12, 0.5), 0.05, -4],
      [zheng('E5', 0.25, 0.55), 0.11, -4],
    ]),
  jiemianguanbi: () =>
    shot('page', [
      [paper(0.16, 1700, 2), 0, -4],
      [zheng('E5', 0.1, 0.45), 0.02, -6],
      [zheng('A4', 0.2, 0.5), 0.08, -5],
    ]),
  yunyinggonggao: () =>
    shot(
      'page',
      [
        [paper(0.34, 2000, 3), 0, -3],
        [strike('block', 0.5), 0.3, -6],
        [bell('A4', 0.6), 0.32, -6],
      ],
      ['near', 0.2, 0.5],
    ),
  fubenanniuyinxiao: () =>
    shot('gain', [
      [strike('tom', 0.7), 0, -2],
      [strike('tom', 0.85), 0.13, 0],
      [pipa('D4', 0.2, 0.8), 0.13, -3],
      [pipa('A4', 0.3, 0.8), 0.15, -3],
    ]),
  zhengzhananniuyinxiao: () =>
    shot('gain', [
      [strike('small', 0.7), 0, -3],
      [strike('tom', 0.7), 0.09, -2],
      [tone(note('A5'), 0.1, 0.7, 'dizi'), 0.1, -6],
      [tone(note('D6'), 0.22, 0.7, 'dizi', 2), 0.2, -6],
    ]),
  fubenzhongzhandoujiemiandakai: () =>
    shot(
      'gain',
      [
        [air(500, 2600, 0.35, 0.7), 0, -4],
        [strike('drum', 0.85), 0.28, 0],
        [metal(1500, 0.5, 7, 0.6), 0.29, -12],
      ],
      ['yard', 0.2, 0.5],
    ),
  jinruyouxi: () =>
    shot(
      'gain',
      [
        [shaped(fire(0.3, 3, 20), t => ramp(t, 0, 0.1) * (1 - ramp(t, 0.12, 0.3))), 0, -8],
        [strike('tom', 0.6), 0.05, -5],
        ...run(n => zheng(n, 0.5, 0.65), 'D4 A4 D5 E5 A5', 0.07, 0.08, -4),
        [glass('D6', 0.6), 0.46, -8],
      ],
      ['yard', 0.25, 0.6],
    ),
  kaiqifubenzhangjie: () =>
    shot(
      'gain',
      [
        [paper(0.5, 1600, 5), 0, -5],
        [strike('drum', 0.7), 0.42, -2],
        ...run(n => zheng(n, 0.4, 0.6), 'D4 E4 A4 B4 D5 E5 A5', 0.055, 0.1, -6),
        [qin('D3', 0.9, 0.7), 0.43, -1],
      ],
      ['yard', 0.25, 0.6],
    ),
  fenjiejiemiandakai: () =>
    shot('page', [
      [scrape(700, 1300, 0.2, 4), 0, -8],
      [strike('tom', 0.4), 0.17, -3],
      [fading(fire(0.5, 6, 30)), 0.15, -8],
    ]),
  // Gains
  coins: () => shot('gain', coins(14, 0.55, 2)),
  huodewupin1: () =>
    shot('gain', [
      [zheng('A4', 0.14), 0, -3],
      [zheng('E5', 0.3), 0.07, -2],
      [glass('A5', 0.6), 0.1, -8],
    ]),
  huodewupin2: () =>
    shot(
      'gain',
      [[strike('small', 0.5), 0, -6], ...run(n => zheng(n, 0.35), 'D4 A4 D5 A5', 0.06, 0, -4), [glass('D6', 0.7), 0.22, -6], [glass('A6', 0.5), 0.32, -11]],
      ['yard', 0.2, 0.5],
    ),
  lingqujiangli: () =>
    shot('gain', [...coins(5, 0.16, 4).map(([s, at = 0, db = 0]): Layer => [s, at, db - 2]), [zheng('E5', 0.16), 0.05, -3], [zheng('A5', 0.35), 0.13, -2]]),
  reward: () =>
    shot('gain', [[strike('block2', 0.5), 0, -8], ...run(n => zheng(n, 0.3), 'A4 D5 E5 A5', 0.07, 0, -4), [bell('A5', 0.6), 0.22, -8]], ['yard', 0.2, 0.6]),
  xingxing: () =>
    shot(
      'gain',
      [
        [strike('block2', 0.5), 0, -8],
        [glass('D6', 0.8), 0.01, -1],
        [glass('A6', 0.5), 0.07, -8],
      ],
      ['yard', 0.2, 0.4],
    ),
  shuzitishengyinxiao: () =>
    shot(
      'page',
      Array.from(
        { length: 13 },
        (_, i): Layer => [
          pluck({ hz: note('D4') * 2 ** ((i * 1.1) / 12), long: 0.04, loud: 0.45 + i * 0.02, like: 'pipa', still: true }),
          i * 0.055,
          -6 + i * 0.3,
        ],
      ).concat([[glass('D6', 0.6), 0.72, -8]]),
    ),
  zhandoushenglihuodejiangliyinxiao: () => shot('gain', [...coins(9, 0.4, 6), ...run(n => zheng(n, 0.4), 'D5 E5 A5 D6', 0.09, 0.08, -4)], ['yard', 0.2, 0.5]),
  // Heroes and gear grow
  petpeiyang1: () =>
    shot('gain', [
      [air(500, 1800, 0.25, 0.6), 0, -8],
      [zheng('D4', 0.2), 0.04, -3],
      [zheng('A4', 0.3), 0.12, -2],
      [zheng('D5', 0.4), 0.2, -2],
    ]),
  petpeiyang2: () =>
    shot(
      'gain',
      [[strike('tom', 0.7), 0, -3], ...run(n => zheng(n, 0.4, 0.75), 'D4 A4 B4 D5 A5', 0.075, 0.02, -4), [bell('D5', 0.7), 0.34, -6]],
      ['yard', 0.22, 0.7],
    ),
  peiyangchenggong: () =>
    shot(
      'gain',
      [
        [tone(note('A4'), 0.14, 0.6, 'xiao'), 0, -3],
        [tone(note('D5'), 0.4, 0.65, 'xiao', 2), 0.14, -2],
        [zheng('D4', 0.4), 0.14, -4],
      ],
      ['yard', 0.25, 0.5],
    ),
  jinglingshengji: () => shot('gain', [...run(n => zheng(n, 0.3), 'D5 A4 D5 E5', 0.08, 0, -3), [glass('E6', 0.6), 0.26, -9]], ['yard', 0.2, 0.5]),
  qiannengtisheng: () => shot('gain', [[bowl('D4', 0.7), 0, -2], ...run(n => glass(n, 0.55), 'A5 D6 E6 A6', 0.11, 0.08, -10)], ['hall', 0.25, 0.6]),
  qianghuachenggong: () =>
    shot('gain', [
      [metal(1250, 0.35, 8), 0, -6],
      [strike('tom', 0.5), 0, -5],
      [metal(1250, 0.6, 9), 0.2, -4],
      [strike('tom', 0.6), 0.2, -4],
      [zheng('A4', 0.4), 0.24, -4],
      [zheng('D5', 0.4), 0.3, -4],
    ]),
  jinglianchenggong: () =>
    shot(
      'gain',
      [
        [scrape(1700, 3400, 0.3, 5), 0, -5],
        [metal(2100, 0.7, 5, 0.3), 0.28, -8],
        [glass('A5', 0.7), 0.29, -3],
        [glass('E6', 0.5), 0.36, -7],
      ],
      ['yard', 0.2, 0.5],
    ),
  zhuangbeichuandai: () =>
    shot(
      'page',
      [
        [
          cloth(
            [
              [0, 0.8, 0.1],
              [0.08, 1, 0.16],
            ],
            1300,
            7,
          ),
          0,
          -1,
        ],
        [strike('rim', 0.5), 0.2, -4],
        [metal(2300, 0.14, 3, 0.5), 0.205, -10],
      ],
      ['near', 0.1, 0.15],
    ),
  jinjiechenggong: () =>
    jingle('fanfare', {
      key: 'D',
      tempo: 138,
      ground: { A: '1' },
      voices: {
        zheng: { by: 'guzheng', ring: 0.6, A: `[5, 1] [2 5] 1' - |` },
        dizi: { by: 'dizi', level: -4, A: `. . 1' - |` },
        kit: { by: 'kit', level: -4, A: `T s Dc - |` },
      },
      bar: 2,
    }),
  tupochenggong: () =>
    shot(
      'fanfare',
      [
        [air(200, 3000, 0.62, 0.9), 0, -3],
        [strike('drum', 1), 0.55, 2],
        [strike('cymbal', 0.8), 0.55, -5],
        ...run(n => zheng(n, 0.7, 0.85), 'D4 A4 D5 A5', 0.025, 0.56, -2),
        [bell('D5', 0.8), 0.58, -5],
      ],
      ['hall', 0.25, 0.8],
    ),
  zhanduishengji: () =>
    jingle('fanfare', {
      key: 'D',
      tempo: 132,
      bar: 3,
      ground: { A: '1' },
      voices: {
        pipes: { by: 'sheng', A: `1+5 . 1+5 2+5 1'+5 - |` },
        zheng: { by: 'guzheng', level: -3, ring: 0.6, A: `1 . 1 2 1'% - |` },
        kit: { by: 'kit', level: -3, A: `D . s s Dc - |` },
      },
    }),
  levelup: () =>
    jingle('fanfare', {
      key: 'D',
      tempo: 126,
      bar: 4,
      ground: { A: '1' },
      voices: {
        dizi: { by: 'dizi', A: `. 5 1' 5 2' - 1' - |` },
        zheng: { by: 'guzheng', level: -2, ring: 0.6, A: `1 5 1' 5 2' 5 1'% - |` },
        bell: { by: 'bell', level: -7, A: `. . . . . . 1' - |` },
        kit: { by: 'kit', level: -4, A: `D . s . T s Dc - |` },
      },
    }),
  shierxingzuodianliang: () =>
    shot(
      'gain',
      [
        [shaped(fire(0.5, 9, 24), t => ramp(t, 0, 0.06) * Math.exp(-t * 6)), 0, -3],
        [glass('D5', 0.7), 0.12, -2],
        [glass('A5', 0.7), 0.24, -3],
        [glass('E6', 0.6), 0.36, -6],
      ],
      ['hall', 0.25, 0.7],
    ),
  fenjie: () =>
    shot('gain', [
      [tick(1100, 0.07, 0.8), 0, 2],
      [strike('rim', 0.8), 0, -2],
      ...coins(7, 0.25, 9).map(([s, at = 0, db = 0]): Layer => [s, at + 0.05, db - 3]),
      [strike('block', 0.5), 0.12, -8],
    ]),
  // Guests arrive
  lunpanchoujiang: () =>
    shot(
      'gain',
      [
        [strike('block', 0.7), 0, -2],
        [strike('block', 0.8), 0.16, -1],
        [strike('block', 0.9), 0.32, 0],
        [air(250, 2400, 1.0, 0.85), 0.5, -5],
        ...run(n => zheng(n, 0.3, 0.5), 'D4 E4 A4 B4 D5 E5 A5 B5', 0.1, 0.55, -9, 0.7),
      ],
      ['hall', 0.2, 0.5],
    ),
  danchour: () =>
    shot('gain', [
      [paper(0.14, 2600, 4), 0, -6],
      [zheng('A4', 0.3), 0.08, -2],
      [zheng('D5', 0.3), 0.14, -3],
    ]),
  danchous: () =>
    shot('gain', [[paper(0.14, 2600, 4), 0, -6], ...run(n => zheng(n, 0.4), 'A4 D5 A5', 0.07, 0.08, -3), [bell('A5', 0.7), 0.24, -5]], ['yard', 0.22, 0.6]),
  danchouss: () =>
    shot(
      'fanfare',
      [
        [paper(0.14, 2600, 4), 0, -8],
        [strike('tam', 0.7), 0.08, -2],
        [strike('drum', 0.9), 0.08, -2],
        ...run(n => zheng(n, 0.6, 0.8), 'D4 A4 D5 E5 A5 D6', 0.06, 0.1, -3),
        [bell('D6', 0.7), 0.46, -6],
      ],
      ['hall', 0.25, 0.8],
    ),
  '10lianr': () =>
    shot(
      'touch',
      [
        [paper(0.12, 2600, 4), 0, -3],
        [pipa('A4', 0.12, 0.6), 0.05, -2],
      ],
      ['near', 0.1, 0.2],
    ),
  '10lians': () =>
    shot(
      'gain',
      [
        [paper(0.12, 2600, 4), 0, -7],
        [pipa('A4', 0.12), 0.05, -4],
        [glass('A5', 0.7), 0.08, -2],
        [glass('E6', 0.6), 0.15, -6],
      ],
      ['yard', 0.2, 0.4],
    ),
  zhaomuchonggongyinxiao: () =>
    shot(
      'gain',
      [
        [strike('block', 0.7), 0, -4],
        [strike('block', 0.8), 0.14, -3],
        ...run(n => zheng(n, 0.5), 'D4 A4 D5', 0.03, 0.32, -2),
        [tone(note('A4'), 0.45, 0.6, 'xiao'), 0.34, -5],
      ],
      ['yard', 0.22, 0.5],
    ),
  zhaomuhuodezijiangyinxiao: () =>
    jingle('fanfare', {
      key: 'D',
      tempo: 112,
      bar: 4,
      ground: { A: '1' },
      voices: {
        zheng: { by: 'guzheng', ring: 0.8, A: `[5, 1] [2 5] 1'% - - - - - |` },
        xiao: { by: 'dizi', level: -3, A: `. . 5 - 2' - 1' - |` },
        bell: { by: 'bell', level: -8, A: `. . 1 - - - 1' - |` },
        kit: { by: 'kit', level: -4, A: `b b DG . . . c? . |` },
      },
    }),
  getpet: () =>
    shot(
      'gain',
      [[strike('tom', 0.6), 0, -3], ...run(n => zheng(n, 0.5), 'D4 A4 E5 A5', 0.08, 0.02, -3), [tone(note('A5'), 0.5, 0.6, 'dizi'), 0.3, -7]],
      ['yard', 0.22, 0.6],
    ),
  // On the road
  dianjitansuo: () =>
    shot(
      'gain',
      [
        [strike('small', 0.4), 0, -6],
        [tone(note('D5'), 0.12, 0.6, 'xiao'), 0.03, -2],
        [tone(note('A5'), 0.3, 0.65, 'xiao', 2, { from: -2 }), 0.16, -2],
      ],
      ['yard', 0.28, 0.5],
    ),
  trip: () =>
    shot(
      'gain',
      [
        [strike('block', 0.6), 0, -4],
        [strike('block2', 0.5), 0.11, -5],
        [strike('block', 0.6), 0.3, -4],
        [strike('block2', 0.5), 0.41, -5],
        [bell('A5', 0.6), 0.04, -9],
        [bell('E6', 0.5), 0.34, -10],
        [zheng('D4', 0.5), 0.02, -4],
      ],
      ['yard', 0.2, 0.5],
    ),
  dailyfight: () =>
    shot(
      'gain',
      [
        [strike('tom', 0.6), 0, -3],
        [strike('tom', 0.7), 0.11, -2],
        [strike('drum', 0.9), 0.24, 0],
        [pipa('A3', 0.3, 0.8, { roll: 14 }), 0.24, -5],
      ],
      ['yard', 0.18, 0.4],
    ),
  guildbossfight: () =>
    shot(
      'fanfare',
      [
        [strike('drum', 0.9), 0, 0],
        [strike('tam', 0.8), 0.02, -1],
        [strike('drum', 0.8), 0.42, -2],
        [strike('drum', 1), 0.63, 0],
        [tone(note('D3'), 1, 0.8, 'viol'), 0.05, -6],
        [tone(note('A3'), 1, 0.8, 'viol', 2), 0.05, -8],
      ],
      ['hall', 0.2, 0.7],
    ),
  // Outcomes of fights
  zhandoushengli: () =>
    jingle('fanfare', {
      key: 'D',
      tempo: 146,
      bar: 7,
      tail: 0.8,
      ground: { A: '1' },
      voices: {
        dizi: { by: 'dizi', octave: 1, A: `5, 5, 1 - 5 - 2 6 5 - 1' - - - |` },
        zheng: { by: 'guzheng', level: -2, ring: 0.8, A: `5, 5, 1 5, 5 2 2 6 5 . 1'% - - - |` },
        pipes: { by: 'sheng', octave: -1, level: -6, A: `. . 1+5 - - - 2+6 - 5 - 1+5+1' - - - |` },
        kit: { by: 'kit', level: -3, A: `s s Dc . T . s s T . Dc . T D |` },
      },
    }),
  zhandoushibai: () =>
    jingle('gain', {
      key: 'D',
      tempo: 84,
      bar: 4,
      tail: 1,
      form: 'A:mp',
      ground: { A: '1' },
      voices: {
        qin: { by: 'guqin', octave: -1, ring: 0.6, A: `6 5 3 2~ 1 - . . |` },
        xiao: { by: 'xiao', level: -4, A: `3 - 2 - 6, - . . |` },
        kit: { by: 'kit', level: -9, A: `D . . . D? . . b |` },
      },
    }),
  zhangjietongguanyinxiao: () =>
    jingle('fanfare', {
      key: 'D',
      tempo: 116,
      bar: 6,
      tail: 1,
      ground: { A: '1' },
      voices: {
        xiao: { by: 'dizi', A: `1 5 2' - 1' - 5 6 1' - - - |` },
        zheng: { by: 'guzheng', level: -1, ring: 0.7, A: `1 5 2' 5 1' 5 5 6 1'% - - - |` },
        bell: { by: 'bell', level: -8, A: `1 . . . 5 . . . 1' - - - |` },
        kit: { by: 'kit', level: -4, A: `D . s . T . s s Dc . . . |` },
      },
    }),
};
