/*
 * Lays out the ranking pop-up: the list in its well, and the player's own row at y 1074, just
 * below the well's end at 1060. That row starts hidden until there is a ranking.
 */
import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import { popup, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { guildrankcell } from './guildrankcell';
import type { guildranktip } from './guildranktip';

export default prefab<guildranktip>('prefab/guild/guildranktip', {
  ...popup({ box: [20, 124, 680, 1088], title: 'guildRankings' }),
  well: well({ box: [34, 180, 652, 880] }),
  lv_guilds: list('prefab/guild/guildrankcell', { box: [46, 188, 628, 864], gap: 8 }),
  own: use<guildrankcell>('prefab/guild/guildrankcell', { box: [46, 1074, 628, 116], active: false }),
});
