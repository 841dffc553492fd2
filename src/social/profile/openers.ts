// Named openers of the pop-ups about another player.
import type { RoleDetail } from '../../../content/protocol/Player';
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { opponentinfo } from './opponentinfo';
import type { otherplayerheroinfo } from './otherplayerheroinfo';

const tips = openers({
  /** source: the screen that opens it. mayBefriend: false where nobody is asked for friendship. */
  showOpponentInfo(detail: RoleDetail, source?: unknown, mayBefriend?: boolean | number): void {
    this.showTip<opponentinfo>('prefab/tips/opponentinfo', { ...detail, source, isHideFriend: !!(mayBefriend ?? true) });
  },
  showOtherPlayerInfoTip: opens<otherplayerheroinfo>('prefab/tips/otherplayerheroinfo'),
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
