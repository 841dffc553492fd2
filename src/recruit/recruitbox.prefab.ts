/*
 * Places the card box, its visitor and the buttons beneath them around one vertical axis. The box
 * and the visitor's figure share the point (360, 664), so that recruitbox can swap one for the
 * other without moving either. The touch area for recruiting is a node of its own, so it keeps its
 * place while the box jumps or is hidden.
 */
import { prefab } from '../engine/layout';
import { node } from '../engine/specs';
import { inkPlate, mark, picture, plate, sign, text, touchArea } from '../widgets/kit';
import { redPoint } from '../widgets/pieces';
import type { recruitbox } from './recruitbox';

/**
 * The shared middle, half of the 720 that node_drop spans. A box with a width starts half of it
 * further left, as the shadow does: 360 - 70 = 290 for a width of 140.
 */
const GATE = 360;
/**
 * The drawn height of a pill, 12 less than the 58 that takes the touch.
 */
const HEIGHT = 46;
/** A button at the foot of the steps, clear of the heroes' names beside it: higher than it looks, so that a thumb finds it. */
const pill = (x: number, y: number, width: number) => ({
  ...touchArea({ box: [x - width / 2, y - 29, width, 58] }),
  inner: { ground: plate({ size: [width, HEIGHT] }), redPoint: redPoint({ at: [width / 2 - 6, HEIGHT / 2 - 4] }) },
});

/**
 * The two lower pills leave little room to grow: centred at 302 and 418 with a width of 112, they
 * span 246 to 358 and 362 to 474, a gap of 4.
 */
export default prefab<recruitbox>('prefab/petbox/recruitbox', {
  node_light: node({ box: [GATE, 540, 0, 0] }),
  rays: mark('rays', { in: 'node_light', size: [420, 420] }),
  img_light: mark('glow', { in: 'node_light', size: [400, 440] }),
  node_reveal: node({ box: [GATE, 570, 0, 0] }),
  shadow: mark('shadow', { box: [GATE - 70, 648, 140, 34] }),
  spine_recruit: node({ box: [GATE, 664, 0, 0] }),
  img_box: picture('ui/home/cardbox', { in: 'spine_recruit', at: [0, 84], size: [220, 180] }),
  label_itemCount: text('paper', { in: 'spine_recruit', at: [0, 50], size: [76, 36], font: 30 }),
  node_pet: node({ box: [GATE, 664, 0, 0] }),
  node_recruit: touchArea({ box: [GATE - 110, 420, 220, 270] }),
  node_name: node({ box: [GATE, 690, 0, 0] }),
  name_ink: inkPlate({ in: 'node_name', at: [0, 0], size: [190, 40] }),
  label_name: text('name', { in: 'node_name', at: [0, 0], size: [170, 34] }),

  btn_level: pill(GATE, 728, 212),
  level_sign: sign('upgrade', { in: 'btn_level', at: [-82, 0], size: [30, 30] }),
  label_level: text('body', { in: 'btn_level', at: [14, 0], size: [158, 32], font: 22 }),
  btn_auto: pill(GATE - 58, 802, 112),
  img_auto: node({ in: 'btn_auto', at: [-32, 0], inner: { sign: sign('cycle', { size: [32, 32] }) } }),
  auto: text('body', { in: 'btn_auto', at: [18, 0], size: [62, 32], text: 'auto', font: 22 }),
  img_red: node({ in: 'btn_auto', at: [46, 22], inner: { dot: picture('ui/kit/dot_count', { size: [34, 34] }) } }),
  text_num: text('num', { in: 'img_red', at: [0, 1], size: [30, 26], font: 20 }),
  btn_selup: pill(GATE + 58, 802, 112),
  selup_sign: sign('envelope', { in: 'btn_selup', at: [-32, 0], size: [30, 30] }),
  selup: text('body', { in: 'btn_selup', at: [18, 0], size: [62, 32], text: 'invite', font: 22 }),
  spine_selup: mark('chosen', { in: 'btn_selup', at: [0, 0], size: [122, 54] }),
  node_drop: node({ box: [0, 0, 720, 1280] }),
});
