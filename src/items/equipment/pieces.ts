// Parts that the pages of the gear screen share.
import type { Place } from '../../engine/layout';
import { node, spine, use } from '../../engine/specs';
import { button, paper, picture, text, type Words } from '../../widgets/kit';
import { costItem } from '../../widgets/pieces';
import type { masterystrip } from './masterystrip';

/** The foot of a page on which a piece grows: up to four costs, the button, and what is said when there is nothing more to reach. */
export const growthFoot = (o: { caption?: Words; button: Words; max: Words }) => ({
  node_cost: node({ box: [14, 1056, 692, 200] }),
  cost1: costItem({ in: 'node_cost', box: [30, 1072, 130, 176] }),
  cost2: costItem({ in: 'node_cost', box: [214, 1072, 130, 176] }),
  cost3: costItem({ in: 'node_cost', box: [214, 1072, 130, 176] }),
  cost4: costItem({ in: 'node_cost', box: [214, 1072, 130, 176] }),
  text_caption: text('soft', { in: 'node_cost', box: [386, 1080, 292, 32], text: o.caption }),
  btn_grow: button('primary', { in: 'node_cost', box: [386, 1120, 292, 96], text: o.button, font: 34 }),
  node_glow: node({
    in: 'node_cost',
    box: [386, 1120, 292, 96],
    active: false,
    inner: { eft: spine('spine/ui_button/ui_button', { at: [0, 2], scale: 1.18, animation: 'wait', loop: true }) },
  }),
  text_max: text('head', { box: [60, 1110, 600, 90], text: o.max, font: 32, active: false }),
});

/** A paper for the current values on its left half, and the next ones on its right. */
export const nowAndNext = (y: number, h: number) => ({
  ground: paper({ box: [34, y, 652, h], hill: true }),
  img_arrow: picture('ui/common/common_1012', { box: [343, y + h / 2 - 17, 34, 34], angle: 90 }),
});

/** The mastery of the whole set; 652 by 92. */
export const masteryStrip = (y: number) => use<masterystrip>('prefab/equip/masterystrip', { box: [34, y, 652, 92] });

/** Five star marks, `step` apart. */
export const starMarks = (o: Place, step: number) => {
  const [, , width = 0] = o.box ?? [];
  const marks = [0, 1, 2, 3, 4].map(i => [`img_star${i + 1}`, picture('', { at: [step * i + step / 2 - width / 2, 0], size: [step, step] })] as const);
  return node({ ...o, inner: Object.fromEntries(marks) });
};
