// What the rows of friends and of recommended people have in common.
import { paper, text } from '../../widgets/kit';
import { face } from '../../widgets/pieces';

export const ROW = [628, 116] as const;

export const personParts = {
  ground: paper({ box: [0, 0, ...ROW] }),
  head: face({ box: [16, 14, 88, 88] }),
  text_name: text('paper', { box: [118, 10, 250, 34], align: 'left' }),
  text_power: text('paperSoft', { box: [118, 44, 250, 30], align: 'left' }),
  text_online: text('paperSoft', { box: [118, 75, 250, 30], align: 'left', font: 21 }),
};
