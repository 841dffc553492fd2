/*
 * Lays out the pop-up in which a player picks how many of an item to use. The boxes share one set
 * of coordinates with the panel: the icon at 92, 466 lies inside a panel that begins at 60, 400.
 */
import { prefab } from '../../engine/layout';
import { button, popup, text } from '../kit';
import { counter, icon } from '../pieces';
import type { onekeytip } from './onekeytip';

/**
 * onekeytip also works with btn_close, which isn't among the parts named here, so it has to come
 * with the spread parts of popup.
 */
export default prefab<onekeytip>('prefab/tips/onekeytip', {
  ...popup({ box: [60, 400, 600, 450], title: 'useManyTitle' }),
  icon: icon({ box: [92, 466, 108, 108] }),
  text_name: text('proper', { box: [220, 470, 400, 50], align: 'left' }),
  text_owned: text('soft', { box: [220, 526, 400, 34], align: 'left' }),
  text_short: text('soft', { box: [90, 584, 540, 32], text: 'vigourRunningLow' }),
  count: counter({ box: [92, 634, 440, 68] }),
  btn_max: button('secondary', { box: [544, 638, 92, 60], text: 'useMaxItems' }),
  btn_cancel: button('secondary', { box: [100, 736, 240, 80], text: 'cancelUseMany' }),
  btn_ok: button('primary', { box: [380, 736, 240, 80], text: 'confirmUseMany' }),
});
