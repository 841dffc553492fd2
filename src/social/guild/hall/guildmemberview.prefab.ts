/*
 * Lays out the members page, which consists of a single list of guildmembercell rows.
 */
import { prefab } from '../../../engine/layout';
import { list } from '../../../widgets/pieces';
import type { guildmemberview } from './guildmemberview';

export default prefab<guildmemberview>('prefab/guild/guildmemberview', {
  rows: list('prefab/guild/guildmembercell', { box: [46, 432, 628, 772], gap: 8 }),
});
