/*
 * Lays out the pop-up in which the player types a new name, with the price and two buttons below
 * the edit box. The code of rename fills in the price and a proposed name, and shows or hides
 * text_1, the note on the free change.
 */
import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { button, cost, edit, field, popup, text } from '../../widgets/kit';
import type { rename } from './rename';

export default prefab<rename>('prefab/playerinfo/rename', {
  ...popup({ box: [80, 420, 560, 410], title: 'nameChange' }),
  text_2: text('soft', { box: [112, 486, 496, 36], text: 'chooseNameThatCarries' }),
  field: field({ box: [112, 532, 496, 78] }),
  EditBox: edit({ box: [138, 546, 444, 50], font: 29, color: C.light, hintColor: C.lightSoft, maxLength: 24 }),
  text_cost: text('body', { box: [190, 634, 130, 36], align: 'right', text: 'cost' }),
  text_costnum: cost({ box: [332, 630, 150, 44], icon: 'icon/item/item_43501' }),
  text_1: text('gain', { box: [112, 678, 496, 32], text: 'firstNameChangeFree' }),
  btnCancel: button('secondary', { box: [112, 724, 232, 78], text: 'cancel' }),
  btnOK: button('primary', { box: [368, 724, 240, 78], text: 'ok' }),
});
