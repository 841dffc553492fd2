/*
 * Shows a tile for each login day and, on the sheet below, the gift of one chosen day. A tap on a
 * tile only changes the choice and redraws; the claim is made from the sheet. Tiles and sheet take
 * their state from the same test, so they agree within a drawing.
 */
import type { LoginDays } from '../../../content/events/ladders';
import type { Part } from '../../engine';
import { text } from '../../foundation/clientdb';
import { Server } from '../../net/csdefmanager';
import { goodsOf } from '../../rules/eventgoods';
import { EVENT } from '../../rules/events';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { bannertip } from '../pieces/bannertip';
import { claimState } from '../pieces/claimrow';
import type { giftsheet } from '../pieces/giftsheet';
import { gifttile } from '../pieces/gifttile';

/** A gift for each of seven login days, claimed in any order. */
export class sevenlogintip extends bannertip<LoginDays, { number: number }> {
  node_day!: Part<hvlistview>;
  sheet!: Part<giftsheet>;

  protected readonly tp = EVENT.HOUSEWARMING;
  protected readonly about = 'giftEachOfSevenDays';

  /** The day that the player has chosen; 0 for today. */
  private chosen = 0;

  protected showBody(): void {
    const { id, cases, casesByKey, progress } = this.event;
    const { day = 0, take = [] } = progress;
    // On day 3 with day 1 taken, day 1 is claimed, days 2 and 3 can be claimed, and day 4 is not
    // yet reached.
    const stateOf = (number: number) => claimState(take.includes(number), number <= day);
    // Until the player picks a tile, the choice follows the login day. Day 9 with 7 rows gives 7,
    // and day 0 gives 1, so that the sheet has a day to show.
    const chosen = this.chosen || Math.min(day, cases.length) || 1;
    this.node_day.show(cases, gifttile, (cell, row) =>
      cell.show({
        words: text('dayNumber', row.number),
        good: goodsOf(row)[0],
        state: stateOf(row.number),
        isChosen: row.number === chosen,
        tap: () => this.choose(row.number),
      }),
    );
    this.sheet.show({
      words: text('dayNumber', chosen) + text('rewards'),
      goods: goodsOf(casesByKey[chosen]),
      state: stateOf(chosen),
      wayWords: text('dayNotYet'),
      // Sends the day of this drawing, so a later choice needs the redraw in choose to reach the
      // request.
      claim: () => Server.ActivityDaily.takeLoginGift(id, chosen),
    });
  }

  private choose(day: number): void {
    this.chosen = day;
    this.redraw();
  }
}
