/*
 * Lays out the window of friends, with one list and one notice that serve all three tabs. The
 * foot, made of text_count and node_buttons, stands below the well and is moved at run time by
 * friendview.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, popup, text, well } from '../../widgets/kit';
import { list, nothing, redPoint, tabs } from '../../widgets/pieces';
import type { friendview } from './friendview';

export default prefab<friendview>('prefab/friend/friendview', {
  ...popup({ box: [20, 124, 680, 1088], title: 'friends' }),
  tabs: tabs({ box: [34, 180, 652, 62] }),
  point_friends: redPoint({ box: [224, 176, 24, 24] }),
  point_requests: redPoint({ box: [442, 176, 24, 24] }),
  well: well({ box: [34, 242, 652, 812] }),
  text_about: text('soft', { box: [50, 252, 620, 36] }),
  lv_people: list('prefab/friend/friendcell1', { box: [46, 296, 628, 750], gap: 8 }),
  node_none: nothing('noFriendsYet', { box: [110, 520, 500, 240] }),
  text_count: text('body', { box: [110, 1062, 500, 36] }),
  node_buttons: node({ box: [34, 1106, 652, 88] }),
  btn_add: button('secondary', { in: 'node_buttons', box: [38, 1110, 194, 78], text: 'addFriend', font: 27 }),
  btn_recommend: button('secondary', { in: 'node_buttons', box: [240, 1110, 194, 78], text: 'friendSuggestions', font: 27 }),
  btn_all: button('primary', { in: 'node_buttons', box: [442, 1110, 240, 78], text: 'sendAndClaimGifts', font: 29 }),
});
