// Pages with one gift, taken by one tap.
import type { Part } from '../../engine';
import { type TextName, text } from '../../foundation/clientdb';
import { Server } from '../../net/csdefmanager';
import { goodsOf } from '../../rules/eventgoods';
import { claimState } from '../pieces/claimrow';
import { eventpage } from '../pieces/eventpage';
import type { giftsheet } from '../pieces/giftsheet';
import { isBeforeToday } from '../pieces/rows';

/**
 * Subclasses supply the words, the claimed test and the request; showGift turns these into the
 * sheet.
 */
abstract class pickpage<P> extends eventpage<P, { number_1: number }> {
  sheet!: Part<giftsheet>;

  /**
   * The request is called as a plain function with the event's ID and the row's number, so it has
   * to work without a `this`.
   */
  protected showGift(words: TextName, isTaken: boolean, request: (id: number, row: number) => void): void {
    const {
      id,
      cases: [row],
    } = this.event;
    // Only the first case is used. An event without cases hides the sheet, and showing it again
    // later needs no other step.
    this.sheet.node.active = !!row;
    // The second argument is true because these gifts have no target to reach: an unclaimed one
    // can be taken at once.
    if (row) this.sheet.show({ words: text(words), goods: goodsOf(row), state: claimState(isTaken, true), claim: () => request(id, row.number_1) });
  }
}

/** Hello Gift, which is claimed once. */
export class activity131 extends pickpage<{ pickFlag: number }> {
  updateView(): void {
    this.showGift('somethingToSayHello', this.event.progress.pickFlag === 1, Server.ActivityDaily.getReward_Tp131);
  }
}

/** Hot Soup, which is claimed once a day. */
export class activity132 extends pickpage<{ pickTIme: number }> {
  updateView(): void {
    // Taken means that the last claim is not before today, so the gift comes back when the day
    // changes and the page is drawn again.
    this.showGift('todaysHelping', !isBeforeToday(this.event.progress.pickTIme ?? 0), Server.ActivityDaily.getReward_Tp132);
  }
}
