// The blessing: floors of cards that are turned until the chosen prize is found.
import type { FloorRow } from '../../../content/events/blessing';
import { countOf } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { EVENT } from '../../rules/events';
import type { activitydata } from '../activitydata';
import { registerActivity } from '../types';
import { cardsOn, flopRecord, jackpotOf } from './floors';

export function install(): void {
  registerActivity(EVENT.CARDS_UPSTAIRS, {
    open: record => tipsmanager.instance.showBlessingTip(record),
    query: ({ id }) => Server.Flop.query(id),
    isPrize: canChooseOrTurn,
  });
}

/**
 * False until the record has arrived. Without a jackpot the player can choose one, which needs no
 * tokens. After that he needs the price of a card: at a cost of 5, 4 tokens give false and 5 give
 * true.
 */
function canChooseOrTurn(event: activitydata<object, object, FloorRow>): boolean {
  const record = flopRecord(event.id);
  const floor = event.extra.find(({ step }) => step === record?.level);
  if (!record || !floor) return false;
  // Counts only on the last floor, where a full set of turned cards leaves nothing to do; on a
  // lower floor the way up remains.
  const isEmptied = floor === event.extra.at(-1) && cardsOn(floor, record).every(card => card.prize);
  return !jackpotOf(record) || (!isEmptied && floor.costNum <= countOf(event.setting('cost_item_id')));
}
