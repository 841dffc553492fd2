/*
 * Fills one claim row from a star box and the chapter's star count, and sends the claim to the
 * server.
 */
import { claimrow, claimState } from '../../../activities/pieces/claimrow';
import { text } from '../../../foundation/clientdb';
import { Server } from '../../../net/csdefmanager';
import { trialroadmanager } from './trialroadmanager';

/** One box of a chapter. Its claim takes all that are reached. */
export class trialroadstarrewardcell extends claimrow {
  setData(chapter: number, { need, goods, isTaken, isReached }: ReturnType<trialroadmanager['getBoxes']>[number], way: () => void): void {
    // Capped at need, so 14 stars against a box for 10 read as 10 of 10.
    const have = Math.min(need, trialroadmanager.instance.getChapterStars(chapter));
    this.show({
      words: text('collectTrialStars', need),
      have,
      need,
      goods,
      state: claimState(isTaken, isReached),
      way,
      // Sends the chapter alone, not which box was pressed.
      claim: () => Server.ConditionMap.takeAward(chapter),
    });
  }
}
