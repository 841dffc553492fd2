// Pieces for pages on which something takes its next step, and for the altar's pages, which take the steps back.
import type { Place, Spec } from '../../engine/layout';
import { comp, node, use } from '../../engine/specs';
import { altarPanel } from '../../heroes/altar/parts';
import { button, cost, text, type Words, well } from '../../widgets/kit';
import { icons, nothing } from '../../widgets/pieces';
import type { changerows } from './changerows';
import { thingGrid } from './parts';
import type { pricebar } from './pricebar';

/** `count` rows of changes, which share the height of the box; on lacquer. scale: that of each row. this.changes.show(now, next). */
export function changeRows({ count, scale, ...place }: Place & { box: NonNullable<Place['box']>; count: number }): Spec<changerows> {
  const pitch = place.box[3] / count;
  const rows = Array.from({ length: count }, (_, i) => [
    `row_${i + 1}`,
    use('prefab/common/c_eftchangecell', { at: [0, pitch * ((count - 1) / 2 - i)], scale }),
  ]);
  return comp<changerows>('changerows', {}, node({ ...place, inner: Object.fromEntries(rows) }));
}

/** A pricebar at the foot of a full screen. */
export const priceBar = (): Spec<pricebar> => use<pricebar>('prefab/common/pricebar', { box: [34, 1072, 652, 176] });

/** All parts of a refundpage; its seam is 640. The texts: what happens here, that there is nothing to choose, the button. */
export const refundParts = (about: Words, none: Words, action: Words) => ({
  panel: altarPanel(),
  text_tip: text('soft', { box: [40, 192, 640, 40], text: about }),
  well: well({ box: [30, 240, 660, 660] }),
  grid: thingGrid({ box: [40, 248, 640, 644] }),
  node_nobody: nothing(none, { box: [110, 460, 500, 240], hold: 'middle' }),
  node_comp: node({ box: [30, 910, 660, 340] }),
  text_tip1: text('name', { in: 'node_comp', box: [40, 916, 640, 40], text: 'materialsReturned' }),
  well_return: well({ in: 'node_comp', box: [30, 962, 660, 140] }),
  lv_return: icons({ in: 'node_comp', box: [44, 984, 632, 96], isCentred: true }),
  text_costTitle: text('soft', { in: 'node_comp', box: [50, 1158, 100, 40], text: 'growthCost', align: 'right' }),
  text_cost: cost({ in: 'node_comp', box: [164, 1154, 170, 48] }),
  btn_comp: button('primary', { in: 'node_comp', box: [350, 1130, 320, 96], text: action }),
});
