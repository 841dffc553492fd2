/*
 * Lays out a pop-up of four equal rows, each a strip of paper with a description, six small
 * pictures that start empty, and a line of softer text below.
 */
import type { AnySpec } from '../../engine/layout';
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { paper, picture, popup, text } from '../../widgets/kit';
import type { halotip } from './halotip';

/**
 * Rows are 124 apart and 112 high, which leaves gaps of 12: their y is 246, 122, -2 and -126.
 */
const row = (i: number): AnySpec => {
  const lamps = Array.from({ length: 6 }, (_, n) => [`img_halo${n + 1}`, picture('', { at: [92 + n * 36, 22], size: [34, 34] })]);
  return node({
    at: [0, 246 - i * 124],
    inner: {
      ground: paper({ size: [592, 112] }),
      text_desc: text('paper', { at: [-110, 22], size: [330, 36], align: 'left' }),
      ...Object.fromEntries(lamps),
      text_attr: text('paperSoft', { at: [0, -24], size: [550, 34], align: 'left' }),
    },
  });
};

export default prefab<halotip>('prefab/tips/halotip', {
  ...popup({ box: [40, 290, 640, 560], title: 'campHalo' }),
  node_1: row(0),
  node_2: row(1),
  node_3: row(2),
  node_4: row(3),
});
