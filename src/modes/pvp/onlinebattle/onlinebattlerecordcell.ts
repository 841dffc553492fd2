/*
 * Turns the report of a past fight into a row, with the bouts counted as won and lost.
 */
import type { MeetReport } from '../../../../content/protocol/OnlineBattle';
import type { Label, Part, Sprite } from '../../../engine';
import { C } from '../../../rules/colours';
import { rivalrow } from '../../../widgets/ranks/rivalrow';
import { nameWithServer } from '../arenaplayer';
import { verdictOf } from './bouts';

/** One past fight: against whom, how its bouts went, and what it did to the score. */
export class onlinebattlerecordcell extends rivalrow {
  img_verdict!: Part<Sprite>;
  text_score!: Part<Label>;

  setData({ opponentID, serverID, name, face, frame, roundResult, score }: MeetReport): void {
    // Only a result above 0 is a bout won: 1, 0, 1 gives "2:1".
    const won = roundResult.filter(result => result > 0).length;
    const lost = roundResult.length - won;
    this.showRival({ roleID: opponentID, name: nameWithServer(name, serverID), face, frame }, `${won}:${lost}`);
    // A draw shows the picture of a defeat, and so does a report without bouts, at 0:0.
    this.img_verdict.path = verdictOf(won > lost);
    // A loss brings its own minus sign; 0 stands without a sign, in the colour of a loss.
    this.text_score.text = score > 0 ? `+${score}` : String(score);
    this.text_score.color = score > 0 ? C.gainInk : C.shortInk;
  }
}
