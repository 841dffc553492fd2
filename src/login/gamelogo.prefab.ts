/*
 * Lays out the logo in two alternatives: the channel's picture, and the group letters with
 * everything written. The four letters and words share that group, and gamelogo fills one and
 * empties the other, so their boxes may overlap.
 */
import { prefab } from '../engine/layout';
import { label, node } from '../engine/specs';
import { C } from '../rules/colours';
import { BRUSH, picture, text } from '../widgets/kit';
import type { gamelogo } from './gamelogo';

const brush = { in: 'letters', family: BRUSH, color: C.goldHi, outline: { color: '#0f2a34', width: 14 } } as const;
/**
 * A square as large as its font: letter(34, 86, 176) takes 176 by 176.
 */
const letter = (x: number, y: number, size: number) => label({ ...brush, box: [x, y, size, size], font: size });

export default prefab<gamelogo>('prefab/login/gamelogo', {
  img_channel: picture('', { box: [60, 80, 600, 300], active: false }),
  letters: node({ box: [0, 0, 720, 420] }),
  plate: node({ in: 'letters', at: [0, 0], size: [720, 420] }),
  nameplate: picture('ui/login/nameplate', { in: 'plate', box: [14, 76, 700, 320] }),
  letter_1: letter(34, 86, 176),
  letter_2: letter(196, 160, 166),
  letter_3: letter(346, 92, 164),
  letter_4: letter(500, 166, 178),
  words: label({ ...brush, box: [50, 80, 620, 270], font: 132, lineHeight: 128, wrap: true }),
  motto: text('name', { in: 'letters', box: [60, 362, 540, 44], align: 'left', font: 28 }),
});
