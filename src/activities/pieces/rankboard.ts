import type { Node, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { type TextName, text } from '../../foundation/clientdb';
import { player } from '../../foundation/ports';
import type { GoodsList } from '../../widgets/icons/goods';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { endList } from '../../widgets/popups/fittolist';
import { type RankedPlayer, rankrow } from './rankrow';

/** The reward for the ranks between `from` and `to`; either may be the smaller. */
export interface RankBracket {
  from: number;
  to: number;
  goods: GoodsList;
}

/** The height of the player's own row plus the gap above it. */
const OWN_ROW = 124;

/** The player's own row. */
export const myPlace = (rank: number, score: number): RankedPlayer => ({
  rank: Math.max(0, rank),
  score,
  roleID: player.getRoleID(),
  name: player.getRoleName(),
  face: player.getFaceID(),
  frame: player.getFaceFrameID(),
});

export function bracketWords({ from, to }: RankBracket): string {
  return from === to ? text('eventRank', from) : text('eventRankRange', Math.min(from, to), Math.max(from, to));
}

/** The ranking of an event, each place with what it will get, and below the last the player's own row, unless he is seen above. */
export class rankboard extends basecomponent {
  lv_rank!: Part<hvlistview>;
  node_none!: Part<Node>;
  row_mine!: Part<rankrow>;

  /** What the ranking goes by. */
  counted: TextName = 'pointsScored';
  /** The room that it leaves free at its foot. */
  spare = 0;
  /** How far the player's own row has risen, to follow the last. */
  private rise = 0;

  /** The player's own row is hidden until the ranking has come. */
  override onLoad(): void {
    super.onLoad();
    this.row_mine.node.active = false;
  }

  show(rows: readonly RankedPlayer[], mine: RankedPlayer, brackets: readonly RankBracket[]): void {
    const payOf = ({ rank }: RankedPlayer) => brackets.find(({ from, to }) => rank >= Math.min(from, to) && rank <= Math.max(from, to))?.goods ?? [];
    this.node_none.active = !rows.length;
    this.lv_rank.show(rows, rankrow, (cell, row) => cell.show(row, payOf(row), row.roleID === mine.roleID, this.counted));
    // where all rows fit and he is among them, they get the room of his own, which would only repeat one
    const isSeen = this.lv_rank.contentLength <= this.node.height && rows.some(({ roleID }) => roleID === mine.roleID);
    const room = isSeen ? OWN_ROW : 0;
    const spare = rows.length ? endList(this.lv_rank, room) : 0;
    this.row_mine.node.y += spare - this.rise;
    this.rise = spare;
    this.row_mine.node.active = !isSeen;
    this.spare = spare + room;
    this.row_mine.show(mine, payOf(mine), true, this.counted);
  }
}
