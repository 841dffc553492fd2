// What the layouts of the closed pages share.
import type { Skeleton } from '../../engine';
import type { Place, Spec } from '../../engine/layout';
import { comp, node, spine } from '../../engine/specs';
import { starRow } from '../../growth/pieces/parts';
import { inkPlate, picture, text, type Words } from '../../widgets/kit';
import { tapToClose } from '../../widgets/pieces';
import type { awakestars } from './awakestars';
import type { comparison } from './comparison';

/**
 * Serves as both the distance between rows and each row's share of the box height, so the rows
 * fill the box exactly.
 */
const ROW = 44;

/** A comparison of `count` rows, 560 wide, from y = top down. */
export function comparisonRows(top: number, count: number, o: Place = {}): Spec<comparison> {
  // Offsets run upwards from the middle of the box, so the first row gets the largest: with 4
  // rows, 66, 22, -22 and -66. Across, the columns span the 560 from -280, where the name begins,
  // to 280, where text_next ends.
  const row = (i: number) =>
    node({
      at: [0, ROW * ((count - 1) / 2 - i)],
      inner: {
        text_name: text('body', { at: [-170, 0], size: [220, 36], align: 'left' }),
        text_now: text('body', { at: [20, 0], size: [150, 36] }),
        img_arrow: picture('ui/common/common_1012', { at: [112, 0], size: [30, 30], angle: 90 }),
        text_next: text('body', { at: [205, 0], size: [150, 36] }),
      },
    });
  // Names count from 1 while i counts from 0: three rows become row_1, row_2 and row_3.
  const inner = Object.fromEntries(Array.from({ length: count }, (_, i) => [`row_${i + 1}`, row(i)]));
  // The box comes after the spread, so a box in o can't override it. With top 700 and 4 rows it
  // reaches from y 700 to 876, and from x 80 to 640.
  return comp<comparison>('comparison', {}, node({ ...o, box: [80, top, 560, ROW * count], inner }));
}

/** An awakening level, 170 by 44. */
export const awakeStars = (o: Place): Spec<awakestars> =>
  comp<awakestars>(
    'awakestars',
    {},
    node({
      size: [170, 44],
      ...o,
      inner: {
        img_frame: picture('', { at: [-63, 0], size: [44, 44] }),
        text_level: text('num', { at: [-63, 0], size: [36, 30], font: 21 }),
        stars: starRow({ at: [24, 0] }, 24, true),
      },
    }),
  );

/** All parts of a successtip; what it tells stands below y 680. effect: what lights up behind the hero. */
export const successParts = (title: Words, effect: Spec<Skeleton>) => ({
  light: effect,
  node_draw: node({ box: [360, 390, 0, 0] }),
  banner: spine('spine/ui_popup_1/ui_popup_1', { box: [360, 130, 0, 0], scale: 0.8, animation: 'wait', loop: false }),
  title: text('title', { box: [160, 94, 400, 72], text: title }),
  ink: inkPlate({ box: [150, 600, 420, 64] }),
  img_camp: picture('', { box: [186, 608, 48, 48] }),
  label_name: text('proper', { box: [244, 606, 232, 50] }),
  img_quality: picture('', { box: [486, 608, 48, 48] }),
  hint_close: tapToClose(1166),
});
