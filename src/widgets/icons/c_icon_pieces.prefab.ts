// The pieces that only some icons show. Each is built when an icon first needs it; they lie above each other in this order.
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { inkPlate, mark, picture, plate, stamp, text } from '../kit';

/**
 * The tile's size, given to the root and to the full-face pictures alike, so that they change
 * together. The other pieces carry numbers of their own and don't follow.
 */
const whole = { size: [112, 112] } as const;
/**
 * A function, so that node_equip and node_artifact each get a description of their own. Anchored
 * at its left middle, the number starts at x -49, 7 inside the tile's edge at -56, and grows to
 * the right.
 */
const level = () => text('num', { at: [-49, 41], size: [84, 26], align: 'left', font: 21, anchor: [0, 0.5] });
/**
 * The two names it is used under end in _1, as img_star_1 does. That is the child showRow of
 * iconparts looks for: called with the name without the ending, it takes this one as the first
 * picture and clones it for the rest.
 */
const refined = () => picture('', { size: [28, 28] });

/**
 * Positions count from the tile's centre with y upwards, so its edges lie at 56 and -56. Some
 * pieces reach past them: node_head is 112 * 0.42 = 47 wide around x -36 and sticks out 3.5 at the
 * left and the top, and the plate of node_btm fills y -60 to -92, wholly below the tile. The
 * counts at the right are anchored at their right end, so longer numbers grow inwards.
 */
export default prefab<object>(
  'prefab/common/c_icon_pieces',
  {
    node_fragement: picture('', whole),
    node_pet: node({
      inner: {
        img_fg: picture('', whole),
        img_type: picture('', { at: [-40, 40], size: [40, 40] }),
        img_quality: picture('', { at: [41, 41], size: [30, 26] }),
      },
    }),
    node_equip: node({ inner: { img_fg: picture('', whole), label_lv: level(), img_refined1_1: refined(), img_refined2_1: refined() } }),
    node_artifact: node({
      inner: { img_fg: picture('', whole), img_quality: picture('', { at: [-27, 39], size: [54, 28] }), label_lv: level() },
    }),
    // between the face of whoever wears it and the red point
    node_shenbing: node({ inner: { label_lv: text('num', { at: [34, 41], size: [84, 26], align: 'right', font: 21, anchor: [1, 0.5] }) } }),
    node_heartlaw: node({ inner: { text_lv: text('num', { at: [49, -40], size: [84, 26], align: 'right', font: 21, anchor: [1, 0.5] }) } }),
    node_head: node({
      at: [-36, 36],
      scale: 0.42,
      inner: {
        img_bg: picture('ui2/common3/common3_1601', whole),
        node_icon: node({ inner: { img_icon: picture('', { size: [84, 84] }) } }),
        img_fg: picture('ui2/common3/common3_1701', whole),
      },
    }),
    node_star: node({ at: [0, -45], inner: { img_star_1: picture('ui/common3/common3_1405', { size: [24, 24] }) } }),
    node_count: text('num', { at: [51, -39], size: [116, 30], align: 'right', anchor: [1, 0.5] }),
    node_preCount: node({
      at: [51, -39],
      inner: { label_cur: text('num', { anchor: [1, 0.5], font: 21 }), label_max: text('num', { anchor: [1, 0.5], font: 21 }) },
    }),
    node_bounty: node({
      at: [0, 42],
      inner: {
        ink: inkPlate({ size: [84, 30] }),
        star: picture('ui/common3/common3_1405', { at: [-20, 0], size: [26, 26] }),
        text_bounty_star: text('num', { at: [14, 0], font: 21 }),
      },
    }),
    node_btm: node({
      at: [0, -76],
      inner: {
        img_frame: plate({ size: [124, 32] }),
        text_name: text('body', { at: [0, -4], size: [144, 52], font: 20, lineHeight: 21, wrap: 'fit' }),
        img_gradeFrame: picture('ui/kit/tag', { at: [40, 0], size: [44, 26] }),
        text_grade: text('tiny', { at: [40, 0], size: [40, 24] }),
        text_lv: text('name', { size: [90, 28], font: 20 }),
      },
    }),
    node_add: node({ inner: { img_addbg: picture('', { size: [74, 74] }), plus: text('power', { text: '+', font: 68 }) } }),
    node_lock: node({
      inner: { img_lock: picture('ui/sign/padlock', { at: [0, 10], size: [48, 48] }), text_lock: text('tiny', { at: [0, -30], size: [104, 26] }) },
    }),
    node_got: node({
      inner: {
        shade: picture('ui/kit/veil', { size: [100, 100], opacity: 150 }),
        seal: stamp({ size: [104, 58] }),
        label_got: text('body', { size: [76, 44], color: '#ffd9c8', font: 24, angle: 8 }),
      },
    }),
    node_sel: node({ inner: { corners: mark('chosen', { size: [120, 120] }), tick: picture('ui/kit/tick') } }),
  },
  { name: '', ...whole },
);
