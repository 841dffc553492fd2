/*
 * Lays out the result of a fight, for a victory and a defeat alike. Both headings are present, and
 * onlinebattlewintip switches on the one that applies, then fills the two sides, the score between
 * them and the three rows of bouts.
 */
import { defeat, victory, waysOn } from '../../../battle/result/pieces';
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import { numbered, panel, picture, text } from '../../../widgets/kit';
import { face, icons } from '../../../widgets/pieces';
import type { boutrow } from './boutrow';
import type { onlinebattlewintip } from './onlinebattlewintip';

/**
 * Taken apart because the pieces behave differently: the rays sit inside node_won and vanish on a
 * defeat, while node_skel stays and only gets another animation.
 */
const { rays, node_skel, label_word } = victory('victory');
/** The x of each side's middle. */
const x = (side: number) => 156 + 408 * side;

/**
 * The sides have their middles at 156 and 564, equally far from the screen's middle at 360. Around
 * each, the old score ends 20 before the middle, the arrow covers 14 either way and the new score
 * starts 20 after it. The bouts start at 544, 698 and 852 with gaps of 6; the last ends at 1000,
 * above the hint at 1014.
 */
export default prefab<onlinebattlewintip>('prefab/onlinebattle/onlinebattlewintip', {
  node_won: node({ inner: { rays } }),
  // the bouts take the place of the heroes who cheer
  node_team: node(),
  node_skel,
  label_won: label_word,
  label_lost: defeat('defeat').label_word,
  panel: panel({ box: [20, 336, 680, 730], curls: true }),
  head: numbered(2, i => face({ box: [x(i) - 50, 356, 100, 100] })),
  text_name: numbered(2, i => text('name', { box: [x(i) - 120, 460, 240, 34], font: 22 })),
  text_before: numbered(2, i => text('num', { box: [x(i) - 110, 496, 90, 32], align: 'right' })),
  arrow: numbered(2, i => picture('ui/kit/next', { box: [x(i) - 14, 498, 28, 28] })),
  text_after: numbered(2, i => text('num', { box: [x(i) + 20, 496, 90, 32], align: 'left' })),
  text_result: text('power', { box: [270, 366, 180, 70], font: 56 }),
  lv_drop: icons({ box: [284, 446, 152, 80], isCentred: true }),
  bout: numbered(3, i => use<boutrow>('prefab/onlinebattle/boutrow', { box: [36, 544 + 154 * i, 648, 148] })),
  text_hint: text('soft', { box: [110, 1014, 500, 32], text: 'tapBoutForDetails' }),
  ...waysOn(),
});
