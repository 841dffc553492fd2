/*
 * Lays out the popup for automatic recruiting: what to look for on top, the strip of guests
 * beneath, the start button at the bottom. A box gives x, y, width and height; an entry with `in`
 * is placed within the node it names, so it moves along with that one.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, mark, paper, picture, popup, sign, text, tick, type Words, well } from '../../widgets/kit';
import { dropdown, list } from '../../widgets/pieces';
import type { autorecruittip } from './autorecruittip';

/**
 * A caption is 300 wide, so one that starts at LEFT, 74, ends at 374, which is RIGHT.
 */
const [LEFT, RIGHT] = [74, 374];
/**
 * A caption shares its middle line with its dropdown: 262 + 40 / 2 and 256 + 52 / 2 are both 282,
 * so move the two together.
 */
const caption = (y: number, words: Words) => text('body', { box: [LEFT, y, 300, 40], align: 'left', text: words });

/**
 * node_lock has no size and sits at the middle of field: 52 + 616 / 2 = 360, 712 + 216 / 2 = 820.
 * Shift both together, and lv_pack with them.
 */
export default prefab<autorecruittip>('prefab/petbox/autorecruittip', {
  ...popup({ box: [30, 190, 660, 910], title: 'autoRecruit' }),
  caption_quality: caption(262, 'lowestQuality'),
  caption_count: caption(328, 'heroesAtOnce'),
  caption_conditions: caption(394, 'wantedAttributes'),
  btn_hp: tick({ box: [LEFT, 436, 180, 60], text: 'heroHp' }),
  btn_atk: tick({ box: [LEFT + 196, 436, 180, 60], text: 'heroAttack' }),
  btn_speed: tick({ box: [LEFT + 392, 436, 180, 60], text: 'heroSpeed' }),
  btn_def1: tick({ box: [LEFT, 496, 194, 60], text: 'heroOuterDefence' }),
  btn_def2: tick({ box: [LEFT + 240, 496, 194, 60], text: 'heroInnerDefence' }),
  sheet: paper({ box: [52, 562, 616, 78] }),
  note: text('paperSoft', { box: [72, 570, 576, 62], wrap: 'fit', font: 21 }),
  caption_pack: text('head', { box: [LEFT, 650, 300, 46], align: 'left', text: 'guestsKeptForYou' }),
  btn_petpack: button('secondary', { box: [486, 646, 172, 54], text: 'guestRooms' }),
  img_red: node({ in: 'btn_petpack', at: [80, 22], inner: { dot: picture('ui/kit/dot_count', { size: [34, 34] }) } }),
  text_num: text('num', { in: 'img_red', at: [0, 1], size: [30, 26], font: 20 }),
  field: well({ box: [52, 712, 616, 216] }),
  lv_pack: list('prefab/petbox/petpackcell', { box: [64, 722, 592, 196], horizontal: true, gap: 8, cellScale: 0.82 }),
  text_empty: text('soft', { box: [90, 800, 540, 40], text: 'noGuestsNow' }),
  node_lock: node({
    box: [360, 820, 0, 0],
    inner: { lamp: mark('nothing', { at: [0, 18], size: [120, 120] }), lock: sign('padlock', { at: [0, 18], size: [40, 40] }) },
  }),
  text_lock: text('soft', { in: 'node_lock', at: [0, -68], size: [520, 36] }),
  btn_save: button('primary', { box: [190, 962, 340, 92], text: 'startAutoRecruit', font: 36 }),
  list_count: dropdown({ box: [RIGHT + 50, 322, 220, 52] }),
  list_quality: dropdown({ box: [RIGHT + 50, 256, 220, 52] }),
});
