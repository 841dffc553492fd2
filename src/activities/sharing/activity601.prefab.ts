/*
 * Lays out the page for inviting friends, with a friend list that covers it on demand. Everything
 * in node_friendInfo starts hidden along with that node, and its touch area spans the whole page,
 * behind the list and its buttons. The wxsubcontextview node sits 8 inside the well on each side
 * (58 + 8 = 66, 604 - 16 = 588).
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, closeButton, panel, text, touchArea, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import { giftSheet, PAGE } from '../pieces/parts';
import type { activity601 } from './sharepages';

export default prefab<activity601>('prefab/activity/activity601', {
  sheet: giftSheet(244),
  lv_cell: list('prefab/activity/claimrow', { box: [42, 656, 636, 476], gap: 4 }),
  btn_share: button('secondary', { box: [210, 1146, 300, 84], text: 'inviteFriend' }),
  node_friendInfo: node({ box: PAGE.whole, active: false }),
  ground: panel({ in: 'node_friendInfo', box: PAGE.whole }),
  cover: touchArea({ in: 'node_friendInfo', box: PAGE.whole }),
  text_title: text('head', { in: 'node_friendInfo', box: [110, 256, 500, 56], text: 'inviteFriends' }),
  img_list: well({ in: 'node_friendInfo', box: [58, 328, 604, 790] }),
  wxsubcontextview: node({ in: 'node_friendInfo', box: [66, 336, 588, 774] }),
  btn_refush: button('secondary', { in: 'node_friendInfo', box: [210, 1136, 300, 76], text: 'refreshFriends' }),
  img_close: closeButton({ in: 'node_friendInfo', box: [608, 250, 64, 64] }),
});
