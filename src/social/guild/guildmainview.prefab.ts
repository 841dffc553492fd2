/*
 * Sets the guild's land: a backdrop, five houses that each carry a caption and the system they
 * belong to, a strip with the guild's particulars near the bottom, and the title bar.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { hubHouse } from '../../main/city/pieces';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { panel, picture, scene, text } from '../../widgets/kit';
import { titleBar } from '../../widgets/pieces';
import type { guildmainview } from './guildmainview';

/**
 * Whatever is placed in node_guild goes with it, so guildmainview hides the whole strip through
 * that one node. Boxes inside it are still measured from the screen's corner, not from the
 * strip's: ground repeats its parent's box in order to cover it exactly.
 */
export default prefab<guildmainview>('prefab/guild/guildmainview', {
  img_bg: scene('hub_4'),
  hall: hubHouse('hall', { x: 376, y: 452, name: 'guildHall', system: S.GUILD, scale: 1.04 }),
  ranking: hubHouse('board', { x: 130, y: 660, name: 'guildRankings', system: S.GUILD }),
  check_in: hubHouse('lamp', { x: 570, y: 720, name: 'guildCheckIn', system: S.GUILD }),
  shop: hubHouse('stall', { x: 150, y: 940, name: 'guildShop', system: S.SHOP2 }),
  raid: hubHouse('tent', { x: 540, y: 1030, name: 'guildRaidScreen', system: S.GUILD_COPY, scale: 1 }),

  node_guild: node({ box: [14, 1140, 692, 124], hold: 'foot' }),
  ground: panel({ in: 'node_guild', box: [14, 1140, 692, 124] }),
  img_symbol: picture('', { in: 'node_guild', box: [34, 1154, 96, 96] }),
  text_name: text('proper', { in: 'node_guild', box: [142, 1156, 400, 50], align: 'left', font: 38 }),
  text_level: text('num', { in: 'node_guild', box: [550, 1162, 126, 40], align: 'right', font: 28 }),
  text_members: text('body', { in: 'node_guild', box: [142, 1210, 300, 34], align: 'left' }),
  text_office: text('soft', { in: 'node_guild', box: [476, 1210, 200, 34], align: 'right', font: 23 }),
  node_top: titleBar(),
});
