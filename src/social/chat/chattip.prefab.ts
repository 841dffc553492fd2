/*
 * Lays out the chat popup: tabs on top, the messages in a well below them, and the line to write
 * in with its button at the bottom. chattip fills these parts by name. The note node_none lies
 * over the middle of the list, and chattip shows it while the channel is empty.
 */
import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { button, edit, field, popup, well } from '../../widgets/kit';
import { list, nothing, redPoint, tabs } from '../../widgets/pieces';
import type { chattip } from './chattip';

export default prefab<chattip>('prefab/chat/chattip', {
  ...popup({ box: [14, 124, 692, 1130], title: 'chatScreen' }),
  tab_title: tabs({ box: [30, 180, 660, 62] }),
  point_world: redPoint({ box: [332, 176, 24, 24] }),
  point_local: redPoint({ box: [664, 176, 24, 24] }),
  well: well({ box: [30, 242, 660, 900], hills: true }),
  lv_messages: list('prefab/chat/chatcell', { box: [38, 250, 644, 884] }),
  node_none: nothing('nobodyHasSpoken', { box: [110, 560, 500, 240] }),
  field: field({ box: [32, 1158, 478, 76] }),
  edit_msg: edit({ box: [42, 1170, 458, 52], font: 25, color: C.light, hintColor: C.lightSoft, hint: 'tapToWrite', maxLength: 120 }),
  btn_send: button('primary', { box: [522, 1156, 166, 80], text: 'sendChat' }),
});
