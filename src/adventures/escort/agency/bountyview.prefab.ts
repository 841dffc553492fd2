/*
 * Lays out the hall of the player's own agency: the parts from hallParts, then the level corner,
 * three round buttons to the lists, and the refresh button with its price, advert and red points.
 * The keys that bountyview declares as parts must keep the same names there.
 */
import { prefab } from '../../../engine/layout';
import { ADVERT } from '../../../rules/adverts';
import { button, cost, disc, house, panel, sign, text, touchArea, type Words } from '../../../widgets/kit';
import { advertButton, redPoint } from '../../../widgets/pieces';
import { hallParts } from '../parts';
import type { bountyview } from './bountyview';

/**
 * The discs stand 116 apart from x 52, so 0, 1 and 2 land at 52, 168 and 284. Each is 80 wide,
 * which leaves 36 between them.
 */
const way = (i: number, icon: string, words: Words) => disc({ box: [52 + 116 * i, 1046, 80, 80], icon: `ui/sign/${icon}`, text: words });

export default prefab<bountyview>(
  'prefab/bounty/bountyview',
  {
    ...hallParts('dawn', 'allEscortsDelivered'),
    btn_lv: touchArea({ box: [28, 108, 216, 86] }),
    inn: house('cart', { in: 'btn_lv', box: [22, 84, 98, 110] }),
    lv_text: text('power', { in: 'btn_lv', box: [118, 128, 90, 44], font: 30 }),
    arrow: sign('upgrade', { in: 'btn_lv', box: [208, 134, 32, 32] }),
    foot: panel({ box: [14, 1012, 692, 254] }),
    btn_bountyList: way(0, 'ninja_mask', 'robEscort'),
    btn_bountyDetail: way(1, 'cartwheel', 'escortUnderWay'),
    btn_record: way(2, 'scroll_unfurled', 'agencyLog'),
    point_record: redPoint({ box: [356, 1054, 0, 0] }),
    btn_refresh: button('primary', { box: [410, 1040, 268, 88], text: 'refresh' }),
    point_refresh: redPoint({ box: [670, 1048, 0, 0] }),
    text_cost: cost({ box: [494, 1130, 130, 36], icon: 'icon/item/item_43501', text: 'escortRefreshFree' }),
    btn_ad: advertButton(ADVERT.ESCORT_REFRESH, { box: [434, 1172, 220, 76] }),
    text_time: text('soft', { box: [40, 1194, 376, 44], wrap: 'fit' }),
  },
  { seam: 1004 },
);
