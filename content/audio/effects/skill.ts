// Battle. A blow has two halves: the way there (swing, shot, cast: `startMusic`) and the moment it lands (hit, or what it does: `endMusic`).
// Hits are named after the weapons of the hero figures, the rest after the states in battle, so that tables can build the names.
import { cloth, drops, fire, metal, scrape, water, whoosh } from '../airs';
import { fading, type Layer, RATE, ramp, shaped } from '../basics';
import { note, shot } from '../effect';
import { tone } from '../held';
import { type Pluck, pluck } from '../strings';
import { strike, TUNED, tick, tones } from '../struck';

/**
 * Builds the sounds of battle: swings, hits, casts, skill effects and states. The small helpers
 * make single waves, and the entries of the default export place them as layers of sound, start in
 * seconds and dB, with 0 for what is left out. An entry makes its sound only when called, through
 * swing, blow or skill, which choose the room and the loudness. The finished mix is levelled by
 * kind, so the dB of a layer counts only against its neighbours; swings and hits are also softly
 * clipped. A thump starts at 1 + push times its pitch and drops to it within about 0.1 s.
 */
const thump = (hz: number, long: number, push = 1) =>
  tones(
    hz,
    [
      [1, 1, long],
      [1.6, 0.5, long * 0.6],
      [2.4, 0.3, long * 0.4],
    ],
    long,
    { slide: t => 1 + push * Math.exp(-t / 0.025) },
  );
/**
 * peak is a fraction of long, and pitch and loudness both top out there: long 0.2 with peak 0.45
 * gives 0.09 s. Keep it between 0 and 1, as the points must stay in order of time. The pitch ends
 * a little above where it began.
 */
const air = (low: number, high: number, long: number, peak = 0.4, q = 1.5, seed = 1) =>
  whoosh(
    [
      [0, low],
      [long * peak, high],
      [long, low * 1.2],
    ],
    [
      [0, 0],
      [long * peak, 1],
      [long, 0],
    ],
    q,
    seed,
  );
/**
 * Takes names like D4, one natural letter and one digit, because note reads only the first and
 * last character. `more` is spread last and so wins over the other settings.
 */
const zheng = (name: string, long = 0.3, loud = 0.7, more: Partial<Pluck> = {}) => pluck({ hz: note(name), long, loud, like: 'guzheng', still: true, ...more });
const glass = (name: string, loud = 0.7) => TUNED.glass(note(name), loud),
  bowl = (name: string, loud = 0.7) => TUNED.bowl(note(name), loud),
  bell = (name: string, loud = 0.7) => TUNED.bell(note(name), loud);
/**
 * swing takes one array of layers, while blow and skill take them as separate arguments. The last
 * number is how long the room may ring on after the longest layer: 0.08 s for a swing, 0.5 s for a
 * skill.
 */
const swing = (parts: readonly Layer[]) => shot('blow', parts, ['near', 0.08, 0.08]),
  blow = (...parts: Layer[]) => shot('blow', parts, ['near', 0.12, 0.2]),
  skill = (...parts: Layer[]) => shot('skill', parts, ['yard', 0.2, 0.5]);
/** Body of every hit: a dull push and cloth. */
const body = (hz = 130, db = 0): Layer[] => [
  [thump(hz, 0.16), 0, db - 2],
  [
    tones(
      hz * 3.4,
      [
        [1, 1, 0.07],
        [1.7, 0.6, 0.05],
      ],
      0.08,
    ),
    0,
    db - 5,
  ],
  [tick(750, 0.05, 0.8), 0, db],
];

export default {
  // Swings and shots
  swing_light: () => swing([[air(1300, 4200, 0.2, 0.45, 2)]]),
  // The second, higher layer has seed 2, so it is not made of the same noise as the first. Its
  // peak at 0.206 s comes just after the other at 0.187 s.
  swing_heavy: () => swing([[air(260, 1000, 0.34, 0.55, 1.3)], [air(900, 2400, 0.26, 0.6, 1.4, 2), 0.05, -9]]),
  swing_long: () => swing([[air(600, 2100, 0.26, 0.6, 1.8)]]),
  // This key does not hide the imported shot, which swing goes on calling.
  shot: () =>
    swing([
      [pluck({ hz: 150, long: 0.06, loud: 0.9, like: 'pipa', still: true }), 0, -2],
      [air(1500, 5200, 0.22, 0.2, 3), 0.03, -3],
    ]),
  fly: () => swing([[air(1800, 5000, 0.15, 0.4, 4)], [glass('A6', 0.4), 0.02, -16]]),
  // Where it lands, by weapon
  hit_sword: () => blow(...body(170, -6), [metal(1850, 1.3, 3, 0.5), 0.003, 0], [air(1600, 4600, 0.1, 0.1, 1.6), 0, 0]),
  // body(140, -3) gives a thump at -5 dB, a short tone of 476 Hz at -8 and a tick at -3. The metal
  // follows 0.003 s later. Over the blades from sword to great, the body gets lower and louder as
  // the metal gets lower.
  hit_saber: () => blow(...body(140, -3), [metal(1180, 0.8, 5, 0.7), 0.003, 0], [tick(2300, 0.07, 0.8), 0, -2]),
  hit_great: () => blow(...body(88, 1), [metal(720, 1.2, 7, 0.6), 0.003, 0], [tick(1300, 0.1, 0.7), 0, -3]),
  hit_glaive: () => blow(...body(105, -1), [metal(930, 1, 9, 0.5), 0.003, -1], [air(800, 2800, 0.16, 0.2), 0, 1]),
  hit_spear: () => blow(...body(175, -3), [tick(2700, 0.04, 1.4), 0, 0], [strike('rim', 0.8), 0.01, 0], [metal(2250, 0.5, 11, 0.3), 0.004, -5]),
  hit_staff: () =>
    blow(
      ...body(150, -3),
      [strike('block', 0.8), 0, 0],
      [
        tones(
          310,
          [
            [1, 1, 0.12],
            [2.7, 0.4, 0.07],
          ],
          0.14,
        ),
        0,
        -4,
      ],
    ),
  // Three small taps follow the blow at uneven gaps, at -7, -9 and -11 dB.
  hit_hammer: () => blow(...body(72, 3), [tick(520, 0.12, 0.7), 0, -1], ...[0.07, 0.11, 0.17].map((t, i): Layer => [strike('rim', 0.5, i + 1), t, -7 - i * 2])),
  // Leaves out body, so that the cloth leads and the thump stays 10 dB below it.
  hit_fan: () =>
    blow(
      [
        cloth(
          [
            [0, 1, 0.09],
            [0.05, 0.5, 0.07],
          ],
          2600,
          5,
        ),
        0,
        0,
      ],
      [strike('block2', 0.6), 0.008, -4],
      [thump(210, 0.09), 0.006, -10],
    ),
  hit_bow: () =>
    blow(
      [tick(1900, 0.03, 1.2), 0, 0],
      [thump(190, 0.1), 0, -5],
      [
        tones(
          235,
          [
            [1, 1, 0.26],
            [2.1, 0.6, 0.2],
            [3.3, 0.4, 0.14],
          ],
          0.28,
          { beat: 26 },
        ),
        0.008,
        -3,
      ],
    ),
  hit_umbrella: () => blow([cloth([[0, 1, 0.14]], 1000, 6), 0, 0], [strike('block', 0.6), 0.004, -3], [thump(170, 0.12), 0, -6]),
  hit_brush: () => blow([cloth([[0, 1, 0.1]], 1900, 8), 0, -2], [drops(0.2, 60, { from: 500, to: 1400, seed: 4 }), 0.02, -3], [thump(200, 0.09), 0, -8]),
  // Fire does not die away by itself, so fading brings it down to nothing over its 0.35 s.
  hit_lantern: () => blow(...body(190, -7), [glass('D6', 0.8), 0.003, -3], [fading(fire(0.35, 5, 60)), 0, 2]),
  hit_flute: () => blow([strike('block2', 0.7), 0, -1], [thump(230, 0.08), 0, -9], [fading(tone(note('A5'), 0.09, 0.8, 'dizi')), 0.01, -4]),
  // Two stabs 0.075 s apart. The second is 2 dB quieter, its metal is higher and has its own seed,
  // and it has no thump.
  hit_dagger: () =>
    blow(
      [tick(4300, 0.03, 1.2), 0, 0],
      [metal(2700, 0.5, 15, 0.4), 0.003, -2],
      [thump(220, 0.07), 0, -8],
      [tick(3900, 0.03, 1.2), 0.075, -2],
      [metal(3000, 0.5, 16, 0.4), 0.078, -4],
    ),
  hit_none: () => blow(...body(125, 0), [cloth([[0, 1, 0.08]], 1100, 9), 0, -1]),
  // Before an Ultimate, one for each camp: a pine creaks, a flame takes, a wave lifts, a bowl rings in the mist
  cast_pine: () =>
    skill(
      [strike('drum', 0.8), 0, -2],
      [strike('block', 0.8), 0.1, -5],
      [strike('block', 0.6), 0.19, -8],
      [pluck({ hz: note('D3'), long: 0.8, loud: 0.85, like: 'guqin', from: -2 }), 0, 1],
      [air(300, 900, 0.6, 0.6, 1), 0, -9],
    ),
  // The rush of air peaks at 0.8 of its 0.5 s, so it grows until 0.4 s and then drops quickly.
  cast_flame: () =>
    skill(
      [fading(fire(0.8, 4, 50), 0.08), 0, 0],
      [air(300, 2600, 0.5, 0.8, 1.1), 0, -3],
      [pluck({ hz: note('A4'), long: 0.5, loud: 0.85, like: 'pipa', roll: 15 }), 0.08, -4],
      [strike('tom', 0.8), 0, -3],
    ),
  // A rise of 0.3 lets the water swell for the first 0.27 s, while the four strings climb 0.07 s
  // apart.
  cast_tide: () =>
    skill(
      [fading(water(0.9, 5), 0.3), 0, 2],
      [air(350, 1500, 0.8, 0.6, 0.9), 0, -4],
      ...['D4', 'A4', 'D5', 'A5'].map((n, i): Layer => [zheng(n, 0.5), 0.07 * i, -5]),
    ),
  // RATE samples are one second, so the slice keeps at most that much of the bowl. The rise of 0
  // leaves its strike at full strength from the first sample; the default would soften it.
  cast_moon: () =>
    skill(
      [fading(bowl('A4', 0.7).slice(0, RATE), 0), 0, 0],
      [tone(note('A4'), 0.55, 0.5, 'xiao', 3, { from: 1 }), 0.08, -5],
      [air(700, 1500, 0.8, 0.5, 6), 0, -12],
    ),
  // Skill effects and states
  blade: () =>
    skill(
      [air(900, 5200, 0.24, 0.8, 2), 0, 0],
      [metal(1600, 1.6, 21, 0.6), 0.19, 1],
      [thump(110, 0.25), 0.19, 0],
      [tick(3000, 0.08, 0.8), 0.19, -1],
      [air(1200, 4200, 0.2, 0.3, 2, 5), 0.3, -6],
    ),
  burn: () => skill([thump(75, 0.35), 0, 0], [fading(fire(0.95, 8, 70), 0.02), 0, 4], [air(400, 1800, 0.7, 0.15, 0.9), 0, -1]),
  water: () => skill([thump(95, 0.2), 0, -5], [air(500, 1900, 0.6, 0.12, 0.7), 0, -2], [fading(drops(0.9, 75, { seed: 7 }), 0.01), 0.02, 2]),
  // The last argument of fading is a power of 1, a straight fade, so the late bubbles stay louder
  // than with the usual 1.5.
  poison: () =>
    skill(
      [fading(drops(0.85, 34, { from: 140, to: 520, fall: 0.09, climb: 9, seed: 9 }), 0.02, 1), 0, 3],
      [air(2600, 3600, 0.7, 0.15, 1.2), 0, -11],
      [tone(note('D3'), 0.5, 0.5, 'viol', 4, { from: 1 }), 0, -8],
    ),
  heal: () =>
    skill(
      ...['D5', 'E5', 'A5', 'B5', 'D6'].map((n, i): Layer => [glass(n, 0.6), 0.075 * i, -4 - i * 0.7]),
      [tone(note('A4'), 0.7, 0.5, 'xiao'), 0.05, -4],
      [zheng('D4', 0.7, 0.6), 0, -4],
    ),
  // The air is untouched until 0.2 s and then eased down to half by 0.5 s, on top of its own fall
  // to silence.
  shield: () =>
    skill(
      [fading(bowl('D4', 0.8).slice(0, RATE * 0.9), 0), 0, 0],
      [strike('drum', 0.7), 0, -3],
      [shaped(air(400, 1300, 0.5, 0.4, 2.5), t => 1 - 0.5 * ramp(t, 0.2, 0.5)), 0, -8],
      [metal(880, 0.5, 25, 0.1), 0.02, -14],
    ),
  // B5 and A5 take turns from 0.22 s to 0.58 s, each 1 dB quieter than the one before.
  stun: () =>
    skill(
      [strike('gong', 0.8), 0, 0],
      [thump(140, 0.15), 0, -3],
      ...[0, 1, 2, 3].map((i): Layer => [glass(i % 2 ? 'A5' : 'B5', 0.5), 0.22 + i * 0.12, -12 - i]),
    ),
  // The power 1.3 widens the gaps: the notes start at 0, 0.035, 0.086 and 0.146 s, and the last
  // near 0.36 s. The four names repeat from the fifth note on.
  freeze: () =>
    skill([tick(5200, 0.12, 0.7), 0, -2], ...[0, 1, 2, 3, 4, 5, 6].map((i): Layer => [glass(['E6', 'B6', 'A6', 'D6'][i % 4], 0.5), i ** 1.3 * 0.035, -5 - i]), [
      scrape(2600, 4300, 0.35, 9),
      0.02,
      -9,
    ]),
  // Two notes a whole tone apart, with opposite `from` values and almost the same start, so that
  // they rub against each other.
  daze: () =>
    skill(
      [tone(note('E5'), 0.6, 0.6, 'xiao', 5, { from: 4 }), 0, -1],
      [tone(note('D5'), 0.6, 0.6, 'xiao', 6, { from: -4 }), 0.02, -2],
      [air(700, 1300, 0.6, 0.5, 5), 0, -8],
    ),
  // The thump at 0.16 s comes before the cloth ends at 0.22 s, so the sound closes with a dull
  // stop.
  silence: () => skill([cloth([[0, 1, 0.22]], 900, 4), 0, 0], [thump(85, 0.25), 0.16, 0], [strike('block', 0.6), 0.17, -6]),
  taunt: () => skill([strike('tom', 0.8), 0, -1], [strike('tom', 0.9), 0.12, 0], [strike('gong', 0.7), 0.26, -3]),
  wound: () =>
    skill(
      [
        cloth(
          [
            [0, 1, 0.1],
            [0.06, 0.8, 0.14],
          ],
          2400,
          11,
        ),
        0,
        0,
      ],
      [metal(1900, 0.8, 27, 0.5), 0, -9],
      [thump(150, 0.12), 0, -3],
    ),
  // Parry, swing and answer in one: the air starts at 0.1 s and peaks near 0.2 s, just before the
  // second blade lands at 0.22 s.
  counter: () =>
    skill([metal(1500, 0.8, 29, 0.7), 0, -1], [air(900, 3600, 0.16, 0.6, 2), 0.1, -3], [thump(130, 0.16), 0.22, 0], [metal(1900, 1.2, 31, 0.6), 0.22, -1]),
  raise: () =>
    skill(
      [strike('drum', 0.7), 0, -3],
      ...['D4', 'A4', 'D5'].map((n, i): Layer => [pluck({ hz: note(n), long: 0.3, loud: 0.8, like: 'pipa' }), 0.07 * i, -2]),
      [air(300, 1900, 0.4, 0.8, 1), 0, -7],
    ),
  // The counterpart of raise: the notes go down instead of up, 0.1 s apart instead of 0.07, and
  // the air peaks early instead of late.
  lower: () =>
    skill(...['A4', 'E4', 'B3'].map((n, i): Layer => [pluck({ hz: note(n), long: 0.25, loud: 0.65, like: 'guqin', from: 1 }), 0.1 * i, 0]), [
      air(500, 900, 0.5, 0.2, 1),
      0,
      -9,
    ]),
  cleanse: () =>
    skill(
      [air(900, 3800, 0.5, 0.6, 1), 0, -5],
      [bell('D6', 0.6), 0.16, -3],
      [bell('A6', 0.5), 0.27, -7],
      [fading(drops(0.5, 24, { from: 1000, to: 2600, seed: 12 })), 0.1, -5],
    ),
  // The slide doubles the pitch in 0.3 s and then holds it, from D4 at 294 Hz to D5 at 587 Hz. The
  // glass strikes at that very moment, an octave higher still. The ramp fades the tone in over 0.1
  // s.
  energy: () =>
    skill(
      [
        shaped(
          tones(
            note('D4'),
            [
              [1, 1, 0.7],
              [2, 0.5, 0.6],
              [3, 0.3, 0.4],
            ],
            0.5,
            { slide: t => 2 ** Math.min(1, t / 0.3) },
          ),
          t => ramp(t, 0, 0.1),
        ),
        0,
        -3,
      ],
      [glass('D6', 0.6), 0.3, -4],
    ),
  // Flying swords of the night run
  fly_hit: () => blow([tick(3400, 0.03, 1.1), 0, 0], [metal(2500, 0.14, 33, 0.5), 0, -6], [thump(200, 0.07), 0, -6]),
  // The strings enter at 0.12, 0.18 and 0.24 s, the first two while the scrape of 0.2 s is still
  // sounding.
  fly_learn: () => skill([scrape(1500, 3300, 0.2, 12), 0, -7], ...['A4', 'D5', 'A5'].map((n, i): Layer => [zheng(n, 0.4), 0.12 + 0.06 * i, -2])),
};
