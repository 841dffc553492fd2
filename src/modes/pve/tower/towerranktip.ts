/*
 * Fills the ranking pop-up from the reply to a rank request. The reply gives the order as role IDs
 * in rank and the details of each role in hots; the two are joined row by row.
 */
import type { Reply } from '../../../../content/schema';
import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { player } from '../../../foundation/ports';
import { TOWER_RANKED } from '../../../rules/challenges';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import { rivalrow } from '../../../widgets/ranks/rivalrow';
import { towermanager } from './towermanager';

export type TowerRanks = Reply<'Tower', 'onGetRank'>['data'];

/** Who has climbed a tower highest. */
export class towerranktip extends basetip {
  btn_close!: Part<Button>;
  lv_rank!: Part<hvlistview>;
  row_mine!: Part<rivalrow>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  setData(type: number, { rank, hots, myRank }: TowerRanks): void {
    // The place is the position in the list, so rank has to come sorted, the highest climber
    // first; index 0 shows as 1.
    this.lv_rank.show(rank, rivalrow, (cell, roleID, i) =>
      cell.showRival({ ...hots[roleID], roleID, rank: i + 1 }, text('towerFloorCaption') + hots[roleID].floor),
    );
    fitToList(this, this.lv_rank);
    // A place beyond TOWER_RANKED is passed on as 0. The floor in this row comes from the player's
    // own record, not from the reply.
    const me = { roleID: player.getRoleID(), name: player.getRoleName(), face: player.getFaceID(), rank: myRank <= TOWER_RANKED ? myRank : 0 };
    this.row_mine.showRival(me, text('towerFloorCaption') + towermanager.instance.getTowerDB(type).floor);
  }
}
