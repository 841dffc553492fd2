// The Night Run: a running beat, with snatches of the lamp tune.
import type { Score } from '../score';

/**
 * The tune changes hands: the erhu has lines for A, B, N and E, the pipa takes over in C and the
 * dizi in D, so moving a section in `form` also moves its lead. On a bowed `3~` the pitch starts
 * at the neighbour below and the offset is gone after 0.16 seconds; were that neighbour two
 * half-tones down, it would begin a sixth of an octave low. `ring` adds 0.25 seconds to each
 * plucked note of the feet without shifting the next one. The seed is multiplied by 7 and the
 * voice's index added: 1197 for the first, 1198 for the second.
 */
export default {
  key: 'F',
  home: 6,
  tempo: 138,
  seed: 171,
  room: 'yard',
  loud: -21.5,
  form: 'I:mp A:mf B:mf C:mf D:f N:mp A:mf E:f D:f',
  ground: { I: '6 6 6 5', A: '6 6 2 3', B: '6 1 5 6', C: '2 2 3 3', D: '6 5 1 6', N: '6 6 5 3', E: '1 2 5 3' },
  voices: {
    erhu: {
      by: 'erhu',
      level: 0,
      pan: -0.14,
      room: 0.35,
      A: `6, - . 6, 1 - 6, - | 3~ - - 2 3 - . . | 2 - . 2 5 - 2 - | 3~ - - - - . . . |`,
      B: `6, - . 6, 1 - 2 - | 3 - 5 - 6~ - - 5 | 5 - 3 2 5, - 1 - | 6, - - - - . . . |`,
      N: `6, - - - - - - - | 3 - - - - - - . | 2 - - - - - - - | 3 - - - 5 - - . |`,
      E: `5 - - 3 5 - 1' - | 6 - - 5 6 - 2' - | 2' - 1' 6 5 - 6 5 | 3 - - - 3! . 5! . |`,
    },
    dizi: {
      by: 'dizi',
      level: -1,
      pan: 0.1,
      room: 0.4,
      D: `6 - - - 3' - - 2' | 5' - - - - - 3' 2' | 3' - 5' 3' 1' - 2' 1' | 6 - - - - . . . |`,
    },
    pipa: {
      by: 'pipa',
      level: -5,
      pan: 0.22,
      room: 0.2,
      C: `2 2 6 2 5 2 6 . | 2' 6 5 6 2 - . . | 3 3 6 3 5 3 6 . | 3' 2' 1' 6 3* - - - |`,
      N: `. . 6? . . . 6? . | . . 6? . . 6? 6? . | . . 5? . . . 5? . | 3 3 3 3 6 6 6! 6! |`,
      all: `r, . r, f, . r, o, f, |`,
    },
    feet: { by: 'guqin', octave: -2, level: -6, ring: 0.25, room: 0.15, N: `r - - - - - - - |`, all: `r! . r . r! . f . |` },
    behind: {
      by: 'kit',
      level: -6,
      room: 0.22,
      I: `b . B . b . B . | b . B . b . B . | Db . B . Db . B . | D . T . s s T T |`,
      N: `b? . B? . b? . B? . | b? . B? . . . . . | b . B . b b B B | D . T T s s D! D! |`,
      D: `Dc . s x D D s . | D . s x D . s x | D . s x D D s . | D . s x T T s s |`,
      all: `D . x . T . x x | D . x . T . x . | D . x . T . x x | D . x D T . s s |`,
    },
  },
  air: { wind: -28 },
} satisfies Score;
