import { text } from '../../foundation/clientdb';
import type { ScoreBox } from '../fair/scorerows';
import { claimrow, claimState } from '../pieces/claimrow';

/** A score box in the preview. The preview opens only while no box can be claimed. */
export class tokenlotteryscorecell extends claimrow {
  setData({ have, need, goods, isTaken }: ScoreBox): void {
    this.show({ words: text('pointsOf', need), have: Math.min(have, need), need, goods, state: claimState(isTaken, false), claim() {} });
  }
}
