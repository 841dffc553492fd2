// What the layouts of the Formations share.
import type { Place, Spec } from '../../../engine/layout';
import { comp, node, use } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { picture, text } from '../../../widgets/kit';
import type { arrayattrs } from './arrayattrs';
import type { arrayskill } from './arrayskill';

/** On tall phones a page's picture stays between the strip and the tabs. */
export const seam = [284, 728] as const;

/** A skill on its disc, 112 wide unless scaled. */
export const arraySkill = (o: Place): Spec<arrayskill> => use<arrayskill>('prefab/zhenfa/arrayskill', o);

const ROWS = 5;
/** Five attributes on paper, one below the other; hasNext: each with room for what comes next. */
export function arrayAttrs({ hasNext = false, ...place }: Place & { box: NonNullable<Place['box']>; hasNext?: boolean }): Spec<arrayattrs> {
  const [, , width, height] = place.box;
  const h = height / ROWS;
  const value = hasNext ? width / 2 - 240 : width / 2 - 55;
  const row = (i: number) =>
    node({
      at: [0, (height - h) / 2 - h * i],
      inner: {
        text_name: text('paper', { at: [150 - width / 2, 0], size: [300, h], align: 'left', font: 23 }),
        text_value: text('paper', { at: [value, 0], size: [110, h], align: 'right', font: 23 }),
        img_arrow: picture('ui/common/common_1012', { at: [width / 2 - 140, 0], size: [28, 28], angle: 90, active: false }),
        text_next: text('paper', { at: [width / 2 - 55, 0], size: [110, h], align: 'right', font: 23, color: C.gainInk }),
      },
    });
  return comp<arrayattrs>('arrayattrs', {}, node({ ...place, inner: Object.fromEntries(Array.from({ length: ROWS }, (_, i) => [`row_${i + 1}`, row(i)])) }));
}
