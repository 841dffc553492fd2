/*
 * Lays out the small popup where a player's name is typed: a line of text, the field with its
 * input inside, and the button. The input takes at most 24 characters.
 */
import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { button, edit, field, popup, text } from '../../widgets/kit';
import type { friendadd } from './friendadd';

export default prefab<friendadd>('prefab/friend/friendadd', {
  ...popup({ box: [80, 440, 560, 340], title: 'addFriend' }),
  text_about: text('soft', { box: [112, 506, 496, 36], font: 23 }),
  field: field({ box: [112, 556, 496, 78] }),
  edit_name: edit({ box: [126, 570, 468, 50], font: 28, color: C.light, hintColor: C.lightSoft, hint: 'enterPlayerName', maxLength: 24 }),
  btn_add: button('primary', { box: [220, 666, 280, 80], text: 'addFriend' }),
});
