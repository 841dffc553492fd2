/*
 * Lays out a hero's page as one scrolling area with four sections below each other: basic values,
 * combat rates, two skills and the story. Every part but the page itself is put into it through
 * inPage, so heights are counted from the page's top edge. Names have a fixed text here, while the
 * parts called label_, text_ and skill get their content at run time from layer_upgrade, which
 * finds them by these keys.
 */
import { prefab } from '../../engine/layout';
import { scroll } from '../../engine/specs';
import { paper, text, type Words } from '../../widgets/kit';
import { skillIcon } from '../../widgets/pieces';
import type { layer_upgrade } from './layer_upgrade';

/**
 * Both the page's box and inPage use this number, so moving the page takes its content along.
 */
const TOP = 812;
/** Two columns of names and values, from the top of the page. */
const inPage = (x: number, y: number, w: number, h: number) => ({ in: 'page', box: [x, TOP + y, w, h] as const });
/**
 * Even indexes go left, odd ones right, and each pair starts a row 42 lower. With i = 5 and y = 60
 * the cell is at [368, 144].
 */
const place = (i: number, y: number) => [52 + 316 * (i % 2), y + 42 * Math.floor(i / 2)] as const;
const name = (i: number, y: number, words: Words) => {
  const [x, top] = place(i, y);
  return text('paperSoft', { ...inPage(x, top, 186, 36), align: 'left', text: words });
};
const value = (i: number, y: number) => {
  const [x, top] = place(i, y);
  return text('paper', { ...inPage(x + 190, top, 110, 36), align: 'left' });
};
const head = (y: number, words: Words) => text('head', { ...inPage(48, y, 400, 44), align: 'left', text: words, font: 30 });

/**
 * Cell 0 of this block belongs to label_job, which is why hp starts at index 1.
 */
const BASIC = 60;
const RATES = 270;
/**
 * The second skill repeats the first 160 lower. A change to one block's offsets has to be made in
 * the other as well.
 */
const SKILLS = 514;
const STORY = 890;

/**
 * The content height of 1126 has to reach past the lowest panel, which ends at 890 + 10 + 210 =
 * 1110; a longer story panel needs a larger number.
 */
export default prefab<layer_upgrade>(
  'prefab/team/layer_upgrade',
  {
    page: scroll({ box: [24, TOP, 672, 438], content: [672, 1126] }),
    head_basic: head(4, 'basics'),
    ground_basic: paper(inPage(34, 50, 652, 150)),
    label_job: text('paper', { ...inPage(52, BASIC, 300, 36), align: 'left' }),
    hp: name(1, BASIC, 'hp'),
    label_hp: value(1, BASIC),
    atk: name(2, BASIC, 'attack'),
    label_atk: value(2, BASIC),
    speed: name(3, BASIC, 'speed'),
    label_speed: value(3, BASIC),
    def1: name(4, BASIC, 'outerDefence'),
    label_def1: value(4, BASIC),
    def2: name(5, BASIC, 'innerDefence'),
    label_def2: value(5, BASIC),

    head_rates: head(214, 'combatAttributes'),
    ground_rates: paper(inPage(34, 260, 652, 190)),
    addhurt: name(0, RATES, 'damageBonus'),
    label_addhurt: value(0, RATES),
    subhurt: name(1, RATES, 'damageResist'),
    label_subhurt: value(1, RATES),
    exact: name(2, RATES, 'accuracy'),
    label_exact: value(2, RATES),
    dodge: name(3, RATES, 'dodge'),
    label_dodge: value(3, RATES),
    crit: name(4, RATES, 'crit'),
    label_crit: value(4, RATES),
    uncrit: name(5, RATES, 'critResist'),
    label_uncrit: value(5, RATES),
    critHurt: name(6, RATES, 'critDamage'),
    label_critHurt: value(6, RATES),
    critHurtSub: name(7, RATES, 'critDamageResist'),
    label_critHurtSub: value(7, RATES),

    head_skills: head(464, 'skills'),
    ground_skills: paper(inPage(34, 510, 652, 330)),
    skill1: skillIcon(inPage(52, SKILLS + 34, 92, 92)),
    label_skill1: text('paper', { ...inPage(164, SKILLS + 4, 500, 36), align: 'left' }),
    text_skill1: text('paperSoft', { ...inPage(164, SKILLS + 38, 506, 116), align: 'left', wrap: 'fit', font: 20 }),
    skill2: skillIcon(inPage(52, SKILLS + 194, 92, 92)),
    label_skill2: text('paper', { ...inPage(164, SKILLS + 164, 500, 36), align: 'left' }),
    text_skill2: text('paperSoft', { ...inPage(164, SKILLS + 198, 506, 116), align: 'left', wrap: 'fit', font: 20 }),

    head_story: head(854, 'aboutHero'),
    ground_story: paper({ ...inPage(34, STORY + 10, 652, 210), hill: true }),
    label_name: text('paper', { ...inPage(52, STORY + 20, 400, 38), align: 'left', font: 28 }),
    text_story: text('paperSoft', { ...inPage(52, STORY + 60, 616, 150), anchor: [0, 1], align: 'left', wrap: true }),
  },
  { seam: 1000 },
);
