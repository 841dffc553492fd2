/*
 * Feeds the holiday's ranking into the pop-up it extends: `query` asks the server, the answer
 * arrives as an event and goes to showBoard, and `brackets` supplies the prizes for each range of
 * ranks.
 */
import type { HolidayRankRow } from '../../../content/events/holiday';
import type { PointsRanks } from '../../../content/protocol/ActivityDaily';
import { NET_EVT } from '../../foundation/eventdef';
import { Server } from '../../net/csdefmanager';
import { goodsOf } from '../../rules/eventgoods';
import { eventranktip } from '../fair/eventranktip';
import { myPlace, type RankBracket } from '../pieces/rankboard';

/** The holiday's ranking, by all points that were won. */
export class guoqingranktips extends eventranktip<HolidayRankRow> {
  override onLoad(): void {
    super.onLoad();
    // The server's rows carry `points`, so the value is copied to `score` for the board.
    this.addEvt(NET_EVT.ACTIVITY_GUOQING_GETRANKLIST, ({ personal, rankList }: PointsRanks) =>
      this.showBoard(
        rankList.map(row => ({ ...row, score: row.points })),
        myPlace(personal.rank, personal.points),
      ),
    );
  }

  protected query(): void {
    Server.ActivityDaily.getPointsRankList(this.event.id);
  }
  protected brackets(): RankBracket[] {
    return this.event.cases.map(row => ({ from: row.rankMin, to: row.rankMax, goods: goodsOf(row, 'reward', 'num') }));
  }
}
