/*
 * Shows one ranking of the theme week. When the page is enabled, query chooses the server's
 * ranking or the global one by the event's type and asks for it. The answer arrives as an event,
 * showRanking stores it and redraws, and updateView builds the board from the stored answer, so
 * the board stays untouched until one has come.
 */
import type { ThemeRankRow } from '../../../content/events/theme';
import type { ThemeRank } from '../../../content/protocol/ThemeAct';
import type { Button, Part } from '../../engine';
import { text } from '../../foundation/clientdb';
import { joined, NET_EVT } from '../../foundation/eventdef';
import { scenemanager } from '../../foundation/scenemanager';
import { Server } from '../../net/csdefmanager';
import { goodsOf } from '../../rules/eventgoods';
import { EVENT } from '../../rules/events';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { eventpage } from '../pieces/eventpage';
import { myPlace, type rankboard } from '../pieces/rankboard';

/** A ranking of the theme week: of this server, or of all. */
export class themerank extends eventpage<object, ThemeRankRow> {
  btn_go!: Part<Button>;
  board!: Part<rankboard>;

  private ranking?: ThemeRank;

  override onLoad(): void {
    super.onLoad();
    this.btn_go.onClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.TEAM, { isClearTips: true }));
  }

  /** Each time the page is shown it has the newest ranking. */
  override onEnable(): void {
    super.onEnable();
    this.keepAsked(this.query);
  }

  private query(): void {
    const { control, casesByKey } = this.event;
    // The first case names the ranking for the entire event; without it, or without a control
    // record, nothing is asked.
    const rankType = casesByKey[1]?.condType;
    if (!control || !rankType) return;
    const isGlobal = control.tp === EVENT.ALL_ROADS;
    // Listening comes before asking. The name is joined with the rank type just as ThemeAct joins
    // it when it emits, so a ranking of another type does not reach this page.
    this.addEvt(joined(isGlobal ? NET_EVT.THEME_ACTIVITY_GLOBAL_GETRANK : NET_EVT.THEME_ACTIVITY_GETRANK, rankType), this.showRanking);
    if (isGlobal) Server.ThemeAct.getGlobalRank(rankType);
    else Server.ThemeAct.getRank(rankType);
  }

  private showRanking(ranking: ThemeRank): void {
    this.ranking = ranking;
    this.redraw();
  }

  override updateView(): void {
    if (!this.ranking) return;
    const { rankArray, hots, myRank = 0, myScore = 0 } = this.ranking;
    // A role without an entry in hots is left out, but the others keep their places: if the second
    // of three is missing, the board gets ranks 1 and 3.
    const rows = rankArray.flatMap((roleID, i) => {
      const hot = hots[roleID];
      return hot ? [{ ...hot, roleID, rank: i + 1, score: hot.power ?? 0, name: hot.name + (hot.svrID ? text('afar') : '') }] : [];
    });
    const brackets = this.event.cases.map(row => ({ from: row.rankMin, to: row.rankMax, goods: goodsOf(row) }));
    this.board.show(rows, myPlace(myRank, myScore), brackets);
  }
}
