/*
 * Lays out the applications page: the entry rule and the button that changes it stand above a
 * divider, and the rows follow below it. The notice for an empty list lies inside the area of the
 * rows (720 to 960 within 536 to 1204), so the two take the same place.
 */
import { prefab } from '../../../engine/layout';
import { button, divider, text } from '../../../widgets/kit';
import { list, nothing } from '../../../widgets/pieces';
import type { guildmemberapplyview } from './guildmemberapplyview';

export default prefab<guildmemberapplyview>('prefab/guild/guildmemberapplyview', {
  text_condition: text('body', { box: [62, 456, 380, 36], align: 'left' }),
  btn_condition: button('secondary', { box: [460, 440, 208, 68], text: 'openGuildEntryRule', font: 26 }),
  divider: divider({ box: [60, 514, 600, 16] }),
  rows: list('prefab/guild/guildmemberapplycell', { box: [46, 536, 628, 668], gap: 6 }),
  node_none: nothing('noGuildApplications', { box: [110, 720, 500, 240] }),
});
