/*
 * Lays out the pop-up of suggested friends: a list on a well, a notice for an empty list, and a
 * refresh button that shares its place with the waiting text. Both are centred on (360, 981), so
 * the friendrecommend class has to show one and blank the other.
 */
import { prefab } from '../../engine/layout';
import { button, popup, text, well } from '../../widgets/kit';
import { list, nothing } from '../../widgets/pieces';
import type { friendrecommend } from './friendrecommend';

export default prefab<friendrecommend>('prefab/friend/friendrecommend', {
  ...popup({ box: [20, 230, 680, 816], title: 'friendSuggestions' }),
  well: well({ box: [34, 286, 652, 636] }),
  lv_people: list('prefab/friend/friendcell2', { box: [46, 294, 628, 620], gap: 8 }),
  node_none: nothing('noFriendSuggestions', { box: [110, 480, 500, 240] }),
  btn_refresh: button('primary', { box: [220, 940, 280, 82], text: 'refresh' }),
  text_wait: text('body', { box: [110, 962, 500, 38] }),
});
