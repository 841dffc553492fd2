/*
 * Fills an opponent's row with his power and score, after the base class has set up the rest.
 */
import { intToString } from '../../../foundation/amounts';
import { text } from '../../../foundation/clientdb';
import { powerLine } from '../../../widgets/ranks/rivalrow';
import type { arenaplayer } from '../arenaplayer';
import { arenaplayercell } from '../pieces/arenaplayercell';

/** An opponent in the Grand Meet, where nobody is swept. */
export class onlinebattlecell extends arenaplayercell {
  override setData(who: arenaplayer): void {
    super.setData(who);
    this.isSwept = false;
    // An opponent without a `_name` appears as '???'. The spread makes a copy, so his own data
    // stays unchanged.
    this.showRival({ ...who.rival, name: who._name ? who.rival.name : '???' }, powerLine(who._power), text('contestPoints') + intToString(who._score));
  }
}
