/*
 * Lays out the pick screen twice for the same class: as a full screen, and for a team with the
 * cards at the top and the rest at the foot. The helpers take a height and optional extra
 * placement, so both versions share their columns and differ in rows and anchoring.
 */
import { type Place, prefab } from '../../../engine/layout';
import { button, cost, inkPlate, numbered, panel, text, tick, titlePlate, type Words } from '../../../widgets/kit';
import { CARDS, card, SLOTS, slot } from './skillparts';
import type { skillselected } from './skillselected';

const [WIDE, HIGH] = CARDS.large;

/**
 * Three cards of 220 with gaps of 12 start at 18, 250 and 482; the last ends at 702, which leaves
 * 18 on either side of a width of 720.
 */
const cards = (y: number, more: Place = {}) => numbered(3, i => card('large', { box: [18 + i * (WIDE + 12), y, WIDE, HIGH], ...more }));
/**
 * Six slots of 60 with gaps of 12 run from 210 to 630.
 */
const slots = (y: number, more: Place = {}) => numbered(6, i => slot('small', { box: [210 + i * 72, y, SLOTS.small, SLOTS.small], ...more }));
/**
 * The offset of 12 centres the caption's 36 on the 60 of the slots beside it.
 */
const caption = (words: Words, y: number, more: Place = {}) => text('name', { box: [80, y + 12, 120, 36], text: words, ...more });
const controls = (y: number, more: Place = {}) => ({
  btn_auto: tick({ box: [80, y + 4, 190, 64], text: 'pickSkillsForMe', ...more }),
  text_auto: text('tiny', { box: [80, y + 54, 190, 26], active: false, ...more }),
  text_cost: cost({ box: [284, y + 16, 180, 40], ...more }),
  btn_refresh: button('secondary', { box: [470, y, 180, 72], text: 'refreshSkills', ...more }),
});
const FOOT = { hold: 'foot' } as const;

/**
 * The team's layout still contains the passive slots, inactive and on the same spot as the active
 * ones, because start() goes through both rows. Its path ends in skillselected_team, so the name
 * of the class is given separately.
 */
export default [
  prefab<skillselected>('prefab/minigame/gather/tips/skillselected', {
    title: titlePlate({ box: [150, 230, 420, 72], text: 'pickSkill' }),
    card: cards(340),
    ground: panel({ box: [50, 716, 620, 290] }),
    actives: caption('activeSkills', 744),
    active: slots(744),
    passives: caption('passiveSkills', 818),
    passive: slots(818),
    ...controls(904),
  }),
  // a team's run goes on: the middle of the screen stays free for the hero and the finger
  prefab<skillselected>(
    'prefab/minigame/gather/tips/skillselected_team',
    {
      card: cards(104, { hold: 'top' }),
      ground: inkPlate({ box: [0, 1104, 720, 170], ...FOOT }),
      actives: caption('activeSkills', 1120, FOOT),
      active: slots(1120, FOOT),
      passive: slots(1120, { active: false }),
      ...controls(1186, FOOT),
    },
    { name: 'skillselected' },
  ),
];
