/*
 * Lays out the furnace yard: a large furnace with its time and speed-up buttons on the left, and
 * eight small ones in a well on the right. Both sizes use the c_smelter prefab, and isMain tells
 * the large one apart.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import { ADVERT } from '../../../rules/adverts';
import { button, clock, numbered, panel, text, well } from '../../../widgets/kit';
import { advertButton } from '../../../widgets/pieces';
import type { c_smelter } from './c_smelter';
import type { furnaceyard } from './furnaceyard';

/**
 * The small furnaces fill rows of four. For i = 5 the column is 1 and the row is 1, which gives x
 * = 229 + 112 = 341 and y = 24 + 184 = 208. text_idle overlaps node_melting, since furnaceyard
 * shows one or the other.
 */
export default prefab<furnaceyard>(
  'prefab/mining/furnaceyard',
  {
    panel: panel({ box: [0, 0, 692, 410] }),
    ts_curSmelter: use<c_smelter>('prefab/mining/c_smelter', { box: [64, 50, 112, 180], scale: 1.5, props: { isMain: true } }),
    text_idle: text('soft', { box: [24, 220, 192, 120], wrap: 'fit' }),
    node_melting: node({ box: [16, 190, 208, 210] }),
    text_time1: clock({ in: 'node_melting', box: [84, 192, 120, 30] }),
    btn_speed: button('secondary', { in: 'node_melting', box: [24, 224, 196, 58], text: 'speedUpSmelting' }),
    text_saves: text('gain', { in: 'node_melting', box: [46, 280, 174, 26], font: 20 }),
    btn_ad_speed: advertButton(ADVERT.FURNACE_RUSH, { in: 'node_melting', box: [24, 308, 196, 84] }),
    well: well({ box: [226, 16, 454, 378] }),
    smelter: numbered(8, i => use<c_smelter>('prefab/mining/c_smelter', { box: [229 + 112 * (i % 4), 24 + 184 * Math.floor(i / 4), 112, 180] })),
  },
  { size: [692, 410] },
);
