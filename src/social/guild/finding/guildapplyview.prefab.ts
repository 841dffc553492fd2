/*
 * Lays out the window for finding a guild: a search line, the list and a button at the foot. The
 * list is 628 wide, like the cells of guildapplycell. btn_create and btn_back have the same box,
 * and btn_back starts inactive, so whoever shows one must hide the other.
 */
import { prefab } from '../../../engine/layout';
import { C } from '../../../rules/colours';
import { button, edit, field, popup, well } from '../../../widgets/kit';
import { list, nothing } from '../../../widgets/pieces';
import type { guildapplyview } from './guildapplyview';

export default prefab<guildapplyview>('prefab/guild/guildapplyview', {
  ...popup({ box: [20, 124, 680, 1088], title: 'joinGuild' }),
  field: field({ box: [36, 184, 470, 68] }),
  edit_name: edit({ box: [48, 192, 446, 52], font: 26, color: C.light, hintColor: C.lightSoft, hint: 'enterGuildName', maxLength: 18 }),
  btn_search: button('secondary', { box: [516, 182, 168, 72], text: 'searchGuild', font: 28 }),
  well: well({ box: [34, 266, 652, 828] }),
  lv_guilds: list('prefab/guild/guildapplycell', { box: [46, 274, 628, 812], gap: 8 }),
  node_none: nothing('noGuildsYet', { box: [110, 540, 500, 240] }),
  btn_create: button('primary', { box: [200, 1108, 320, 84], text: 'createGuild' }),
  btn_back: button('secondary', { box: [200, 1108, 320, 84], text: 'back', active: false }),
});
