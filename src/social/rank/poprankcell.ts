/*
 * Fills one row of a board and sends the like given from it. setData turns an entry into the
 * shared rival row, then chooses between button, stamp and count. It also keeps the role and board
 * in shown, which praise reads when the button is tapped.
 */
import type { Button, Label, Part, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { clientdb, text } from '../../foundation/clientdb';
import { player } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { BOARD } from '../../rules/contests';
import { powerLine, rivalrow } from '../../widgets/ranks/rivalrow';
import { type rankentry, rankmanager } from './rankmanager';

/** Somebody on a board of the Rankings: a like for him, or the likes that he has had. */
export class poprankcell extends rivalrow {
  btn_praise!: Part<Button>;
  img_praised!: Part<Sprite>;
  text_count!: Part<Label>;

  private shown = { roleID: 0, board: 0 };

  override onLoad(): void {
    super.onLoad();
    this.btn_praise.onClick(() => this.praise());
  }

  setData(board: number, entry: rankentry): void {
    const { ID: roleID, lvl = 1, power, alliance_name, praise = 0 } = entry;
    const line = board === BOARD.LEVEL ? text('levelLabel') + clientdb.instance.playerLvToLvStr(lvl) : powerLine(power);
    // The likes board and the player's own row offer neither button nor stamp.
    const takesLikes = board !== BOARD.LIKES && roleID !== player.getRoleID();
    const isLiked = rankmanager.instance.hasPraise(roleID);
    this.shown = { roleID, board };
    // Entries count ranks from 0, so rank 0 is passed on as 1 and an unranked -1 as 0.
    this.showRival({ ...entry, roleID, rank: entry.rank + 1 }, line, text('rankedPlayerGuild', alliance_name || text('none')));
    this.btn_praise.node.active = takesLikes && !isLiked;
    this.img_praised.node.active = takesLikes && isLiked;
    // The player's own row is one cell for all boards, so a count left from the likes board has to
    // be emptied on the others.
    this.text_count.text = board === BOARD.LIKES ? text('likesReceived') + intToString(praise) : '';
  }

  private praise(): void {
    const { roleID, board } = this.shown;
    // With no likes left the tap ends here and no request goes out.
    if (rankmanager.instance.getPraiseCount() < 1) tipsmanager.instance.refuse(text('noLikesLeftToday'));
    else {
      askForGoods(
        this.btn_praise,
        () => Server.Rank.praise(roleID, board),
        // the like may have counted, though its answer was lost
        isAnswered => isAnswered || Server.Rank.getRank(board),
      );
    }
  }
}
