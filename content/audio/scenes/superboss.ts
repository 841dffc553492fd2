// A boss fight: the lamp tune four times as slow, in the bass.
import type { Score } from '../score';

/**
 * The tread is bowed, so its `!` matters: it cuts the tie to the note before, drops the strength
 * to 0.35 of what it was instead of 0.86, and lets the viol speak afresh from 20 cents below.
 * Repeated pitches start anew even without the mark, since only a change of pitch can be tied. The
 * two bars under `all` go evenly into the eight of A and D and the four of B. `DcG` strikes drum,
 * cymbal and tam together. No `air` is given, so no ambient noise is mixed in, and the echo of the
 * end falls on the start.
 */
export default {
  key: 'F',
  home: 6,
  tempo: 94,
  seed: 71,
  room: 'hall',
  loud: -20,
  form: 'I:mf A:mf B:f C:mp D:ff',
  ground: { I: '6 6 6 5', A: '6 5 3 3 5 1 2 3', B: '6 5 6 3', C: '6 5', D: '6 5 1 6 1 6 5 3' },
  voices: {
    erhu: {
      by: 'erhu',
      octave: -1,
      level: 0,
      pan: -0.1,
      room: 0.35,
      A: `6 - - - - - 3' - | 2' - - - - - 5' - | 3' - - - - - - - | . . . . . . 2' 3' | 5' - - - 3' - 2' - | 1' - - - 6 - 1' - | 2' - - - - - 1' 2' | 3' - - - - . . . |`,
      D: `6' - - - - - 3'' - | 2'' - - - - - 5'' - | 3'' - - - - - 2'' 1'' | 6' - - - . . 5' 6' | 1'' - - - 6' - 5' - | 3' - - - 5' - 6' - | 5' - 3' - 2' - 1' 2' | 3' - - - - . . . |`,
    },
    tread: {
      by: 'viol',
      octave: -2,
      level: -5,
      pan: 0.08,
      room: 0.2,
      I: `6! - . 6 b7! 6 . 5 | 6! - . 6 b7! 6 5 3 | 6! - . 6 b7! 6 . 5 | 5! - 6 - 5! - 3 - |`,
      C: `6 - - - - - - - | 5! - 6 - 5! - 3 - |`,
      all: `r! - . r r! r . f, | r! - . r r! - f, - |`,
    },
    pipa: {
      by: 'pipa',
      level: -4,
      pan: 0.25,
      room: 0.2,
      B: `6* - - - 5 6 1' 2' | 1'* - - - 6 5 3 5 | 6* - - - 1' 2' 3' 5' | 3'* - - - 2' 1' 6 5 |`,
      D: `r, o, f, o, r, o, f, o, |`,
    },
    pipes: { by: 'sheng', octave: -1, level: -8, pan: -0.25, room: 0.4, B: `r+f - - - - - . . |`, D: `r+f+o - - - - - - - |` },
    hill: {
      by: 'kit',
      level: -4,
      room: 0.3,
      I: `DG . . D . . T . | D . . D . . T T | D . . D . . T . | D . D . D . T T |`,
      A: `D . . D . . T . | D . . D . T T . |`,
      B: `Dc . D T . D T . | D . D T . D T T | Dc . D T . D T . | D D . D D . T T |`,
      C: `G . . . D . D . | D . D . D D D! D! |`,
      D: `DcG . s D . D T s | D . s D . D T T | Dc . s D . D T s | D . s D T T D D |`,
    },
  },
} satisfies Score;
