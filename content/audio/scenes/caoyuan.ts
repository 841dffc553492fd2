// Grassland: a long bowed tune over hoofbeats.
import type { Score } from '../score';

/**
 * The ground of a section counts its bars: A has eight entries and the erhu eight bars, E has four
 * and the reins four. Shorter lines divide that number, as the single bar of hooves in C does, so
 * a change of length has to reach ground and voices together. Levels are measured, not raw gains:
 * the mixer brings the erhu to -24 and the hooves to -29, whatever their instruments put out,
 * before the whole is set to -21. The wind, 25 under the erhu, gets no echo. Without a `tail` the
 * piece loops, and notes ringing past the end sound again at the start.
 */
export default {
  key: 'G',
  home: 6,
  tempo: 134,
  seed: 111,
  room: 'valley',
  loud: -21,
  form: 'I:mf A:mf B:mf C:f D:f E:mf',
  ground: { I: '6 6', A: '6 6 1 1 5 2 6 6', B: '6 6 1 1 6 5 6 6', C: '1 1 5 5 6 6 3 3', D: '1 1 5 1 2 3 6 6', E: '6 6 5 6' },
  voices: {
    erhu: {
      by: 'erhu',
      level: 0,
      pan: -0.1,
      room: 0.4,
      A: `6, - - - - - 1 2 | 3 - - - - - - - | 5 - - 3~ 2 - 1 - | 3 - - - - - - . | 2 - - - - - 3 5 | 2 - - - 1 - 6, - | 6, - - - - - - - | - - - - . . . . |`,
      B: `6, - - - - - 1 2 | 3 - - - - - 5 6 | 1' - - 6^ 5 - 3 - | 5 - - - - - 3 5 | 6 - - - 5 - 3 - | 2 - - 3 1 - 2 - | 6, - - - - - - - | - - - - . . . . |`,
      C: `3' - - - - - 2' 1' | 5 - - - 1' - 3' - | 2' - - - - - 1' 6 | 5 - - - - - - . | 6 - - - 1' - 2' - | 3' - - 2' 1' - 6 - | 5 - - - 6 - 5 - | 3 - - - - - - . |`,
      D: `3' - - - - - 2' 1' | 5' - - - 3' - 1' - | 2' - - - - - 3' 2' | 1' - - 6 5 - - - | 6 - 1' - 2' - 1' - | 6 - 5 - 3 - 5 - | 6 - - - - - - - | - - - - . . . . |`,
    },
    reins: {
      by: 'pipa',
      level: -4,
      pan: 0.25,
      room: 0.2,
      I: `r, [r, r,] f, [r, r,] o, [r, r,] f, [r, r,] |`,
      C: `o, [f, f,] o, [f, f,] t, [f, f,] o, [f, f,] |`,
      D: `o, [f, f,] o, [f, f,] t, [f, f,] o, [f, f,] |`,
      E: `6 [6 6] 1' [6 6] 2' [6 6] 1' [6 6] | 6 [6 6] 1' [6 6] 3' [6 6] 2' [6 6] | 5 [5 5] 6 [5 5] 1' [5 5] 6 [5 5] | 3 [3 3] 5 [3 3] 6 - . . |`,
    },
    plain: { by: 'viol', octave: -2, level: -6, room: 0.3, I: `r+f - - - - - - - |`, all: `r+f - - - - - - - |` },
    hooves: {
      by: 'kit',
      level: -5,
      room: 0.2,
      I: `D [x x] T [x x] D [x x] T [x x] |`,
      C: `D [x x] s [x x] D [x x] s [s s] |`,
      D: `D [x x] s [x x] D [x x] s [s s] |`,
      E: `D [x x] T [x x] D [x x] T [x x] | D [x x] T [x x] D [x x] T [x x] | D [x x] T [x x] D [x x] T [x x] | D [x x] T [s s] D . . . |`,
      all: `D [x x] T [x x] D [x x] T [x x] |`,
    },
  },
  air: { wind: -25 },
} satisfies Score;
