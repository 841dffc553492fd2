/*
 * Lays out the entry rule pop-up: six tick rows 70 apart, the last ending at 857, inside the well
 * that ends at 874.
 */
import { prefab } from '../../engine/layout';
import { numbered, popup, tick, well } from '../../widgets/kit';
import type { guildjoinconditiontip } from './guildjoinconditiontip';

export default prefab<guildjoinconditiontip>('prefab/guild/guildjoinconditiontip', {
  ...popup({ box: [110, 370, 500, 530], title: 'guildEntryRule' }),
  well: well({ box: [136, 428, 448, 446] }),
  btn_option: numbered(6, i => tick({ box: [170, 441 + 70 * i, 380, 66] })),
});
