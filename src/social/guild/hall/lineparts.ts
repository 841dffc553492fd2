// What a line of the log and an application have in common: when, and beside it what.
import { paper, rich, text } from '../../../widgets/kit';

export const LINE = [628, 104] as const;

export const lineParts = (width: number) => ({
  ground: paper({ box: [0, 0, ...LINE] }),
  text_date: text('paperSoft', { box: [14, 22, 124, 30], font: 20 }),
  text_time: text('paper', { box: [14, 52, 124, 32] }),
  text_line: rich('paper', { box: [152, 36, width, 32], anchor: [0, 0.5], font: 22, lineHeight: 28 }),
});
