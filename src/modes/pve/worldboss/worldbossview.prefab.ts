/*
 * Lays out the boss's screen and gives its parts the names under which worldbossview finds and
 * fills them. The boss and his life bar take the upper part, and the foot panel holds the pay, the
 * cost of the next fight and the advert button.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { ADVERT } from '../../../rules/adverts';
import { backdrop, panel, shade, text } from '../../../widgets/kit';
import { advertButton, icons, titleBar } from '../../../widgets/pieces';
import { fightButton, onInk, standing, wayOut } from '../pieces/parts';
import type { bosslife } from './bosslife';
import type { worldbossview } from './worldbossview';

/** Where the round buttons begin: at the left, where the chat's button never floats. */
const WAYS: [number, number] = [24, 236];

/**
 * The foot panel covers x 14 to 706 and y 1050 to 1266, and the goods, both texts and the advert
 * button are placed inside it. The goods end at x 440 and the advert button begins at 460, so
 * widening one means moving the other.
 */
export default prefab<worldbossview>(
  'prefab/worldboss/worldbossview',
  {
    img_bg: backdrop('ui/worldboss/summit'),
    boss: standing({ x: 370, y: 800, scale: 1.7 }),
    night: shade('top', 220),
    life: use<bosslife>('prefab/worldboss/bosslife', { box: [60, 96, 600, 86] }),
    btn_rank: wayOut(0, 'podium', 'rankings', WAYS),
    btn_reward: wayOut(1, 'present', 'bossRewards', WAYS),
    btn_shop: wayOut(2, 'shop', 'exchangeScreen', WAYS),
    text_state: onInk('name', { box: [110, 830, 500, 80] }),
    btn_battle: fightButton('challengeBoss'),
    foot: panel({ box: [14, 1050, 692, 216] }),
    text_rewards: text('name', { box: [42, 1080, 260, 36], align: 'left', text: 'rewards' }),
    text_free: text('body', { box: [340, 1080, 336, 36], align: 'right' }),
    lv_scroll: icons({ box: [40, 1142, 400, 92] }),
    btn_ad: advertButton(ADVERT.KUNLUN_FIGHT, { box: [460, 1148, 220, 84] }),
    node_top: titleBar(),
  },
  { seam: [210, 1040] },
);
