/*
 * Lays out the popup that sends a party out: the floor on top, then its possible finds, four hero
 * slots, six condition marks and the buttons. Slots and marks start at x 0, because
 * artifactexploretip spreads them with centreRow once it knows how many are asked.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import { button, mark, numbered, paper, picture, popup, text, type Words, well } from '../../../widgets/kit';
import { icon, rewards } from '../../../widgets/pieces';
import type { artifactexploretip } from './artifactexploretip';
import type { floorbadge } from './floorbadge';

const head = (y: number, words: Words) => text('head', { box: [52, y, 330, 44], align: 'left', text: words, font: 30 });
/**
 * One condition mark. The tip looks its children up by the names sign, count and tick, so a new
 * name here must be changed there as well.
 */
const need = () =>
  node({
    box: [0, 914, 0, 0],
    inner: {
      sign: picture('', { size: [52, 52] }),
      count: text('paper', { at: [0, -42], size: [90, 30], font: 22 }),
      tick: picture('ui/kit/tick', { at: [26, -14] }),
    },
  });

/**
 * node_glow stands at the middle of btn_explore, 342 + 158 = 500 and 1046 + 42 = 1088, so the two
 * must move together.
 */
export default prefab<artifactexploretip>('prefab/artifact/artifactexploretip', {
  ...popup({ box: [20, 140, 680, 1020], title: 'exploreLibrary' }),
  badge: use<floorbadge>('prefab/artifact/floorbadge', { box: [52, 196, 140, 158] }),
  text_boss: text('proper', { box: [214, 196, 450, 48], align: 'left' }),
  text_power: text('num', { box: [214, 244, 450, 36], align: 'left' }),
  text_about: text('soft', { box: [214, 284, 450, 68], align: 'left', wrap: 'fit' }),
  head_finds: head(368, 'rewardPreview'),
  field_finds: well({ box: [38, 414, 644, 160] }),
  lv_finds: rewards({ box: [60, 426, 600, 144], columns: 4, isCentred: true }),
  head_party: head(584, 'explorationHeroes'),
  text_luck: text('body', { box: [420, 588, 244, 36], align: 'right' }),
  field_party: well({ box: [38, 630, 644, 144] }),
  slot: numbered(4, () => icon({ box: [0, 646, 112, 112] })),
  head_needs: head(784, 'explorationConditions'),
  sheet: paper({ box: [38, 830, 644, 156] }),
  text_condition: text('paper', { box: [60, 840, 600, 40] }),
  need: numbered(6, need),
  text_count: text('body', { box: [160, 998, 400, 36] }),
  btn_onekey: button('secondary', { box: [62, 1046, 260, 84], text: 'fillExplorationParty' }),
  node_glow: node({ box: [500, 1088, 0, 0], inner: { glow: mark('glow', { size: [460, 180] }) } }),
  btn_explore: button('primary', { box: [342, 1046, 316, 84], text: 'exploreLibrary' }),
});
