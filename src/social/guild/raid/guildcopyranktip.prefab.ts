/*
 * Lays out the pop-up with the raid's ranking: the frame and title, a sunken ground, and on it the
 * list. The notice that nobody has fought lies in the list's area and takes its place when there
 * are no rows.
 */
import { prefab } from '../../../engine/layout';
import { popup, well } from '../../../widgets/kit';
import { list, nothing } from '../../../widgets/pieces';
import type { guildcopyranktip } from './guildcopyranktip';

export default prefab<guildcopyranktip>('prefab/guild/guildcopyranktip', {
  ...popup({ box: [20, 124, 680, 1088], title: 'rankings' }),
  well: well({ box: [34, 180, 652, 1014] }),
  lv_members: list('prefab/common/rivalrow', { box: [46, 188, 628, 998], gap: 8 }),
  node_none: nothing('nobodyFoughtGuildRaidBoss', { box: [110, 540, 500, 240] }),
});
