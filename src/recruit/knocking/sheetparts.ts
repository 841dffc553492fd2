// The parts of a herosheet, in the order that a sheet of that width wants.
import type { Parts } from '../../engine/layout';
import { node } from '../../engine/specs';
import { band, paper, picture, text, type Words } from '../../widgets/kit';
import { skillIcon } from '../../widgets/pieces';
import type { herosheet } from './herosheet';

const [PURPLE, BROWN] = ['#7a4a9a', '#9a6a2c'];
/**
 * The order of the keys is the order of the rows, and each key ends the names of three parts, as
 * in title_hp, label_hp and mark_hp.
 */
const TITLES = { hp: 'hp', atk: 'attack', def1: 'outerDefence', def2: 'innerDefence', speed: 'speed' } as const;
type Attribute = keyof typeof TITLES;
const ROW = 34;
type Corner = readonly [x: number, y: number];

/** extras, skills: left upper corners of the attributes that come with a higher quality, and of the two skills. */
export function sheetParts([width, height]: Corner, extras: Corner, skills: Corner): Parts<herosheet> {
  // One attribute's title, value and mark on a common line. Across, the title covers -138 to 0,
  // the value 2 to 104 and the mark 114 to 142, so they don't overlap. Row i lies 34 * i below the
  // first, which puts speed, the fifth, at -136.
  const row = (name: Attribute, i: number) => ({
    [`title_${name}`]: text('paperSoft', { at: [-138, -ROW * i], anchor: [0, 0.5], size: [138, 32], align: 'left', text: TITLES[name], font: 23 }),
    [`label_${name}`]: text('paper', { at: [104, -ROW * i], anchor: [1, 0.5], size: [102, 34], align: 'right', font: 26 }),
    [`mark_${name}`]: picture('', { at: [128, -ROW * i], size: [28, 28] }),
  });
  const rows = (Object.keys(TITLES) as Attribute[]).map(row);
  const [ex, ey] = extras;
  // The value starts 164 right of its title, which is 160 wide, so a gap of 4 stays between them.
  // Line n lies 32 lower for each step.
  const extra = (n: number, side: 'left' | 'right') =>
    text('paperSoft', { box: [side === 'left' ? ex : ex + 164, ey + 32 * n, side === 'left' ? 160 : 78, 32], align: side, color: PURPLE, font: 23 });
  // Icon, name and mark of a skill all count from this corner, so they move together. A name
  // reaches from 16 left of it to 112 right; the next name begins at 146 - 16 = 130, which leaves
  // 18 between two names.
  const skill = (n: number): Corner => [skills[0] + 146 * n, skills[1]];
  const icon = (n: number) => skillIcon({ box: [skill(n)[0] + 10, skill(n)[1], 74, 74] });
  const name = (n: number) => text('paper', { box: [skill(n)[0] - 16, skill(n)[1] + 76, 128, 44], font: 20 });
  const mark = (n: number) => picture('', { box: [skill(n)[0] + 92, skill(n)[1] + 24, 28, 28] });
  const head = ([x, y]: Corner, words: Words) => text('paper', { box: [x, y, 160, 28], align: 'left', text: words, font: 21, color: BROWN });
  // Only the ground, the band and the stage follow the width: the stage ends 16 before the right
  // edge, as the quality begins 16 after the left one. Everything else stands at fixed places or
  // counts from extras and skills.
  const parts = {
    ground: paper({ box: [0, 0, width, height] }),
    img_band: band({ box: [3, 3, width - 6, 50] }),
    label_quality: text('head', { box: [16, 6, 140, 42], align: 'left', font: 33 }),
    label_stage: text('name', { box: [width - 166, 8, 150, 38], align: 'right', font: 22 }),
    head_attr: head([20, 56], 'visitorAttributes'),
    head_skills: head([skills[0] - 4, skills[1] - 44], 'visitorSkills'),
    node_attr: node({ box: [0, 82, 316, 40], inner: Object.assign({}, ...rows) }),
    label_ext1: extra(0, 'left'),
    value_ext1: extra(0, 'right'),
    label_ext2: extra(1, 'left'),
    value_ext2: extra(1, 'right'),
    skill1: icon(0),
    skill2: icon(1),
    name1: name(0),
    name2: name(1),
    mark1: mark(0),
    mark2: mark(1),
  };
  return parts;
}
