/*
 * Lays out the popup that buys missing goods: a hint, the goods in a centred row, and a panel with
 * the cost above the button. The panel holds two equal lines, each with a currency's picture, its
 * cost and the amount owned.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, numbered, paper, picture, popup, text } from '../../widgets/kit';
import { icons } from '../../widgets/pieces';
import type { equiponebuytip } from './equiponebuytip';

/**
 * Both lines start at the same spot in node_lines. equiponebuytip moves them apart or hides them,
 * and it finds the parts by the names given in inner, so those names have to stay in step with its
 * code.
 */
export default prefab<equiponebuytip>('prefab/equip/equiponebuytip', {
  ...popup({ box: [80, 420, 560, 440], title: 'buy' }),
  text_hint: text('body', { box: [110, 468, 500, 40], text: 'buysAllThatIsMissing' }),
  lv_goods: icons({ box: [110, 520, 500, 112], isCentred: true }),
  ground: paper({ box: [110, 638, 500, 100] }),
  text_caption: text('paper', { box: [120, 666, 110, 44], align: 'right', text: 'cost' }),
  node_lines: node({ box: [110, 638, 500, 100] }),
  line: numbered(2, () =>
    node({
      in: 'node_lines',
      at: [0, 0],
      inner: {
        img_currency: picture('', { at: [-100, 0], size: [38, 38] }),
        text_cost: text('paper', { at: [-10, 0], size: [130, 38], align: 'right' }),
        slash: text('paperSoft', { at: [70, 0], text: '/' }),
        text_owned: text('paper', { at: [155, 0], size: [140, 38], align: 'left' }),
      },
    }),
  ),
  btn_buy: button('primary', { box: [240, 752, 240, 84], text: 'buy' }),
});
