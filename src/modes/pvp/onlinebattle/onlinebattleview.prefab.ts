/*
 * Lays out the contest's main screen from the shared contest pieces and the controls that are its
 * own. The keys match the fields of onlinebattleview, which fills them and gives the buttons their
 * actions.
 */
import { prefab } from '../../../engine/layout';
import { button, cost, text, well } from '../../../widgets/kit';
import { titleBar } from '../../../widgets/pieces';
import { challengeButton, contestGround, footDisc, standingsParts } from '../parts';
import type { onlinebattleview } from './onlinebattleview';

/**
 * The heights fit together: the ribbons' well ends at 184 + 104 = 288, so the ranking starts at
 * 296, and standingsParts runs it down to 1000, just above the own row at 1006. The four discs
 * start at x 36, 140, 244 and 348; the last ends at 420, left of the challenge button at 456.
 */
export default prefab<onlinebattleview>('prefab/onlinebattle/onlinebattleview', {
  ...contestGround('night'),
  ribbons: well({ box: [36, 184, 648, 104] }),
  text_currency: cost({ box: [56, 194, 300, 50] }),
  text_yield: text('soft', { box: [60, 246, 420, 30], align: 'left' }),
  btn_collect: button('secondary', { box: [496, 202, 170, 68], text: 'claim', font: 28 }),
  ...standingsParts(296),
  btn_reward: footDisc(0, 'present', 'rewards'),
  btn_shop: footDisc(1, 'shop', 'contestShop'),
  btn_record: footDisc(2, 'scroll_unfurled', 'contestRecord'),
  btn_team: footDisc(3, 'three_friends', 'contestTeams'),
  btn_challenge: challengeButton(),
  node_top: titleBar(),
});
