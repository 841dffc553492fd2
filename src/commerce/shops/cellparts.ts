// The layout of a goods cell, in its two forms.
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { C } from '../../rules/colours';
import { button, numbered, picture, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import { priceTag, ribbon } from '../parts';
import type { shopcell } from './shopcell';

/** A goods cell. isLabelled: the price gets a line of its own above the button, which makes the card taller. */
export function goodsCell(name: string, isLabelled: boolean) {
  const more = isLabelled ? 58 : 0;
  const size = [170, 308 + more] as const;
  return prefab<shopcell>(
    `prefab/shop/${name}`,
    {
      img_bg: picture('ui/shop/card_1', { box: [0, 0, ...size] }),
      text_name: text('body', { box: [8, 8, 154, 46], font: 22 }),
      icon: icon({ box: [35, 56, 100, 100] }),
      node_badges: node({ box: [35, 56, 100, 100] }),
      text_discount: ribbon({ box: [-2, 52, 112, 32] }),
      text_tip1: text('soft', { box: [5, 158, 160, 26], font: 20 }),
      text_tip2: text('soft', { box: [3, 181, 164, 44], font: 20, color: C.short }),
      btn_buy: { ...button('secondary', { box: [10, 224 + more, 150, 74] }), inner: {} },
      text_buy: text('name', { in: 'btn_buy', at: [0, 4], size: [126, 36] }),
      node_price: node({ ...(!isLabelled && { in: 'btn_buy' }), box: [10, 226, 150, 62] }),
      price: numbered(2, () => priceTag({ in: 'node_price', at: [0, 0] })),
    },
    { size, components: { [name]: { isLabelled } } },
  );
}
