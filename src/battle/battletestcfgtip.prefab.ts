/*
 * Builds the layout of the pop-up for test battles out of two lists in testvalues: a touch area
 * for each place, and a label with an edit box for each value. It runs once, when the module
 * loads. battletestcfgtip finds the nodes by name (node_pet_ and the place, or the bare name of
 * the value), so a name changed here has to change there, too.
 */
import type { AnySpec } from '../engine/layout';
import { prefab } from '../engine/layout';
import { button, edit, field, mark, popup, text, touchArea, well } from '../widgets/kit';
import type { battletestcfgtip } from './battletestcfgtip';
import { ENEMIES, OURS, VALUES } from './testvalues';

/** Both teams in rows of six, then two columns of fields; the long list of buffs has a row of its own. */
const slots: Record<string, AnySpec> = {};
[OURS, ENEMIES].forEach((team, row) => {
  team.forEach((slot, i) => {
    const box = [44 + i * 106, 214 + row * 140, 102, 130] as const;
    slots[`well_${slot}`] = well({ box });
    slots[`node_pet_${slot}`] = touchArea({ box });
  });
});

const fields: Record<string, AnySpec> = {};
Object.entries(VALUES).forEach(([name, { words }], i, all) => {
  // The last value takes the whole width. That needs an odd number of values: with 15 its index is
  // 14, so y is 946 and its field ends at 1034, just above the button at 1056. With an even number
  // it would cover the value to its left.
  const isLast = i === all.length - 1;
  const [x, y] = [44 + (i % 2) * 322, 512 + Math.floor(i / 2) * 62];
  const box = isLast ? ([44, y + 34, 632, 54] as const) : ([x + 122, y, 188, 54] as const);
  fields[`words_${name}`] = text('body', { box: isLast ? [44, y - 2, 632, 34] : [x, y, 116, 54], text: words, align: isLast ? 'left' : 'right' });
  fields[`field_${name}`] = field({ box });
  fields[name] = edit({ box });
});

export default prefab<battletestcfgtip>('prefab/battle/battletestcfgtip', {
  ...popup({ box: [20, 158, 680, 1010], titleName: 'text_title' }),
  ...slots,
  img_sel: mark('chosen', { size: [112, 140] }),
  ...fields,
  btn_fight: button('hot', { box: [200, 1056, 320, 88], text: 'startTestFight' }),
});
