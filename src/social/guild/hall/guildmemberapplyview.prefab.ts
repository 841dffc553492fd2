import { prefab } from '../../../engine/layout';
import { button, divider, text } from '../../../widgets/kit';
import { list, nothing } from '../../../widgets/pieces';
import type { guildmemberapplyview } from './guildmemberapplyview';

export default prefab<guildmemberapplyview>('prefab/guild/guildmemberapplyview', {
  lv_requests: list('prefab/guild/guildmemberapplycell', { box: [46, 432, 628, 668], gap: 6 }),
  node_none: nothing('noGuildApplications', { box: [110, 630, 500, 240] }),
  divider: divider({ box: [60, 1104, 600, 16] }),
  text_condition: text('body', { box: [62, 1144, 380, 36], align: 'left' }),
  btn_condition: button('secondary', { box: [460, 1128, 208, 68], text: 'openGuildEntryRule', font: 26 }),
});
