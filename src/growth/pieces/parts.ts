// The pieces that the growth systems share, ready for layouts.
import type { Place, Spec } from '../../engine/layout';
import { comp, node } from '../../engine/specs';
import { C } from '../../rules/colours';
import { picture, text } from '../../widgets/kit';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { list } from '../../widgets/pieces';
import type { attrlines } from './attrlines';
import type { starrow } from './starrow';

type Box = NonNullable<Place['box']>;
const GUTTER = 28;

/** `count` lines of attributes, which share the box row by row; on paper unless said otherwise. amount: the width of the numbers. this.attrs.show([{ type, value }, …]). */
export function attrLines(o: Place & { box: Box; count: number; columns?: number; amount?: number; onLacquer?: boolean }): Spec<attrlines> {
  const { count, columns = 1, amount = 104, onLacquer = false, ...place } = o;
  const [, , width, height] = o.box;
  const [w, h] = [(width - GUTTER * (columns - 1)) / columns, height / Math.ceil(count / columns)];
  const line = (i: number) =>
    node({
      at: [(w - width) / 2 + (w + GUTTER) * (i % columns), (height - h) / 2 - h * Math.floor(i / columns)],
      inner: {
        text_words: text(onLacquer ? 'body' : 'paper', { size: [w, h], align: 'left', font: 23 }),
        text_name: text(onLacquer ? 'body' : 'paper', { at: [-amount / 2, 0], size: [w - amount, h], align: 'left', font: 23 }),
        text_value: text('body', { at: [(w - amount) / 2, 0], size: [amount, h], align: 'right', font: 23, color: onLacquer ? C.gain : C.gainInk }),
      },
    });
  const inner = Object.fromEntries(Array.from({ length: count }, (_, i) => [`line_${i + 1}`, line(i)]));
  return comp<attrlines>('attrlines', {}, node({ ...place, inner }));
}

/** Things to choose from, on lacquer, each 128 by 156: this.grid.show(things, thingcell, (cell, thing) => cell.show(thing, { isChosen }, touch)). */
export const thingGrid = (o: Place & { columns?: number }): Spec<hvlistview> => list('prefab/common/thingcell', { columns: 5, ...o });

/** A centred row of up to five stars, `step` apart: this.stars.show(3). */
export function starRow(o: Place, step = 28, hasUnlit = false): Spec<starrow> {
  const star = picture('ui/common3/common3_1405', { size: [step + 2, step + 2], active: false });
  return comp<starrow>('starrow', { step, hasUnlit }, node({ ...o, inner: Object.fromEntries([1, 2, 3, 4, 5].map(n => [`star_${n}`, star])) }));
}
