/*
 * Lays out the log page as a list with a notice in the same area, shown when the log is empty.
 */
import { prefab } from '../../../engine/layout';
import { list, nothing } from '../../../widgets/pieces';
import type { guildnoteview } from './guildnoteview';

export default prefab<guildnoteview>('prefab/guild/guildnoteview', {
  rows: list('prefab/guild/guildnotecell', { box: [46, 432, 628, 772], gap: 6 }),
  node_none: nothing('guildLogEmpty', { box: [110, 680, 500, 240] }),
});
