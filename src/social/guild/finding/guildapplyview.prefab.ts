import { prefab } from '../../../engine/layout';
import { edit } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { button, field, popup, well } from '../../../widgets/kit';
import { list, nothing } from '../../../widgets/pieces';
import type { guildapplyview } from './guildapplyview';

export default prefab<guildapplyview>('prefab/guild/guildapplyview', {
  ...popup({ box: [20, 124, 680, 1088], title: 116016 }),
  field: field({ box: [36, 184, 470, 68] }),
  edit_name: edit({ box: [48, 192, 446, 52], font: 26, color: C.light, hintColor: C.lightSoft, hint: 116024, maxLength: 18 }),
  btn_search: button('secondary', { box: [516, 182, 168, 72], text: 116117, font: 28 }),
  well: well({ box: [34, 266, 652, 828] }),
  lv_guilds: list('prefab/guild/guildapplycell', { box: [46, 274, 628, 812], gap: 8 }),
  node_none: nothing(116313, { box: [110, 540, 500, 240] }),
  btn_create: button('primary', { box: [200, 1108, 320, 84], text: 116158 }),
  btn_back: button('secondary', { box: [200, 1108, 320, 84], text: 104037, active: false }),
});
