/*
 * Fills the inherited ranking board with the donors of one event. The request goes out in query,
 * and its answer comes back as an event, which the listener added in onLoad turns into board rows.
 */
import type { DonationRow } from '../../../content/events/donation';
import type { FestivalRank } from '../../../content/protocol/ActivitySpringFestival';
import { NET_EVT } from '../../foundation/eventdef';
import { Server } from '../../net/csdefmanager';
import { eventranktip } from '../fair/eventranktip';
import { rankRows } from '../fair/scorerows';
import { myPlace, type RankBracket } from '../pieces/rankboard';

/** Roadwork's ranking: who has donated most. */
export class activity118ranktip extends eventranktip<object, DonationRow> {
  override onLoad(): void {
    super.onLoad();
    this.board.counted = 'contributed';
    // The server's rows name the player ID, so it is repeated as roleID. A missing rankList gives
    // an empty board.
    this.addEvt(NET_EVT.ACTIVITY_NEWYEAR_GETRANK, ({ rankList = [], myRank }: { rankList?: FestivalRank[]; myRank: FestivalRank }) =>
      this.showBoard(
        rankList.map(row => ({ ...row, roleID: row.ID })),
        myPlace(myRank.rank, myRank.score),
      ),
    );
  }

  protected query(): void {
    Server.ActivitySpringFestival.getRank(this.event.id);
  }
  protected brackets(): RankBracket[] {
    return rankRows(this.event.extra);
  }
}
