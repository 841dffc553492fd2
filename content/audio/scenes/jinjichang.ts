// The Arena: a strutting pipa, which the drums answer in its own rhythm.
import type { Score } from '../score';

/**
 * `under` names C and D, the two sections where the dizi has a line; both instruments stand at
 * level 0, so neither is mixed below the other. A drum name may hold several letters, all struck
 * at the same moment: `Tc` is tom and cymbal, `Dg` drum and gong, and each letter has to be in
 * KIT. The pipa's `*` becomes a roll of 12.5, while its other notes get 0. Pans stay narrow: the
 * dizi's -0.2 is scaled to -0.05, which sends 55 percent of its power left and 45 right. F leads
 * back into A when the loop comes round.
 */
export default {
  key: 'D',
  home: 5,
  tempo: 108,
  seed: 41,
  room: 'yard',
  loud: -21.5,
  form: 'A:mf B:mf C:mf D:f A:f E:f F:mp',
  ground: { A: '5 5 6 6', B: '1 2 6 5', C: '5 5 1 1', D: '5 1 2 5', E: '1 2 2 5', F: '5 5 5 5' },
  voices: {
    pipa: {
      by: 'pipa',
      level: 0,
      under: 'CD',
      pan: 0.1,
      room: 0.22,
      A: `5! 5 . 5 2 - 3 - | 5* - - - . . . . | 6! 6 . 6 3 - 5 - | 6* - - - . . . . |`,
      B: `5! 5 . 5 6 - 1' - | 2' - 1' 6 5 - 3 - | 2 3 5 6 3 - 2 - | 5, - - - 5,! 5, . 5, |`,
      C: `5 2 5 2 6 2 5 2 | 5 2 5 2 6 2 5 2 | 5 1 5 1 6 1 5 1 | 5 1 5 1 6 1 5 1 |`,
      D: `5 2 5 2 6 2 5 2 | 1' 5 1' 5 2' 5 1' 5 | 2' 6 5 6 2' 6 5 3 | 5* - - - . . . . |`,
      E: `5! 5 . 5 6 - 1' - | 2'* - - - 1' 6 5 3 | 2 3 5 6 2' - 6 - | 5 - . . 5! 5 . 5 |`,
      F: `2~ - - - 5, - . 5, | 2 - 3 - 2 - . . | 3~ - - - 2 - 1 - | 2 . 5, . . 5,! 5, . |`,
    },
    dizi: {
      by: 'dizi',
      level: 0,
      pan: -0.2,
      room: 0.35,
      C: `2' - - 1' 2' - 3' - | 2' - 1' 6 5 - - . | 1' - - 6 1' - 2' - | 1' - 6 5 3 - - . |`,
      D: `5 - 6 1' 2' - 3' - | 5' - 3' 2' 1' - 6 - | 5 6 1' 2' 6^ - 5 3 | 5 - - - - . . . |`,
    },
    crowd: {
      by: 'kit',
      level: -4,
      room: 0.25,
      A: `D . . . x . . . | . . . . D! T . T | D . . . x . . . | . . . . D! T . T |`,
      B: `D . x . D . x . | D . x . D x x . | D . x . D . x . | D . . . D! T . Tc |`,
      C: `D . x x T . x . |`,
      D: `D . x x T . x . | D . x x T . x . | D . x x T . x x | D . . . s s T T |`,
      E: `D . x . D . x x | D . x . D x x x | D . x . D . s s | Dg . . . D! T . Tc |`,
      F: `D . . x . . x . | D . . x . . x x | D . . x . . x . | D . s s s T D! D! |`,
    },
    floor: { by: 'guqin', octave: -2, level: -5, room: 0.12, all: `r . . r f . r . |` },
  },
} satisfies Score;
