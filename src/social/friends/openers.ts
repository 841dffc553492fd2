// Named openers of the pop-ups about friends.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { friendadd } from './friendadd';
import type { friendinfo } from './friendinfo';
import type { friendrecommend } from './friendrecommend';

/**
 * Ties each opener's name to the path of its prefab and the class on it. The path must be the one
 * given to prefab(), as in friendrecommend.prefab.ts.
 */
const tips = openers({
  showAddFriend: opens<friendadd>('prefab/friend/friendadd'),
  showRecommendFriend: opens<friendrecommend>('prefab/friend/friendrecommend'),
  showPlayerInfo: opens<friendinfo>('prefab/friend/friendinfo'),
});
/**
 * Adds the names to the type of tipsmanager, so that calls such as showAddFriend in friendview
 * compile. This declaration leaves no code at run time; the methods themselves depend on the call
 * of openers above.
 */
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
