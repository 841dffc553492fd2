/*
 * Shows the lottery's ranking on the board inherited from eventranktip. The query goes to the
 * server, and the answer comes back as an event that ActivityDraw emits, which onGetRank turns
 * into rows. The event's minimum score decides both who is listed and whether the player has a
 * place.
 */
import type { ScoreRow } from '../../../content/events/lottery';
import type { DrawRank } from '../../../content/protocol/ActivityDraw';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { Server } from '../../net/csdefmanager';
import { logindata } from '../../net/logindata';
import { eventranktip } from '../fair/eventranktip';
import { rankRows } from '../fair/scorerows';
import { myPlace, type RankBracket } from '../pieces/rankboard';

/** A server's number and name; an unknown one has only its number. */
const serverWords = (id: number): string => [id, logindata.instance.getGameServerName(id)].filter(Boolean).join('.');

/** The lottery's ranking. Whoever has too few points isn't listed. */
export class tokenlotteryranktip extends eventranktip<object, ScoreRow> {
  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.WORLD_BOSS_GET_RANK, this.onGetRank);
  }

  /**
   * Read from the event on each use, so the hint and the filter follow the same setting.
   */
  private get least(): number {
    return this.event.setting('list_min_score');
  }

  override updateView(): void {
    super.updateView();
    this.text_desc.text = text('pointsToBeRanked', this.least);
  }

  protected query(): void {
    Server.ActivityDraw.getRank(this.event.id);
  }
  protected brackets(): RankBracket[] {
    return rankRows(this.event.extra);
  }

  /**
   * A score equal to the minimum is listed. With a minimum of 100, a player with 80 points is
   * passed on with rank 0 but keeps the score.
   */
  private onGetRank({ myInfo, rankList }: { myInfo: DrawRank; rankList: DrawRank[] }): void {
    const rows = rankList.filter(({ score }) => score >= this.least);
    // The board's rows take roleID, while the answer spells it roleId. The server is added to the
    // name only if svrID isn't 0 or missing.
    this.showBoard(
      rows.map(row => ({ ...row, roleID: row.roleId, name: row.name + (row.svrID ? `【${serverWords(row.svrID)}】` : '') })),
      myPlace(myInfo.score >= this.least ? myInfo.rank : 0, myInfo.score),
    );
  }
}
