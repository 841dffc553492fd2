import type { Node, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { type ranked, rankrow } from './rankrow';
import type { goods } from './rows';

/** What the ranks between these two get, whichever is the smaller. */
export interface bracket {
  from: number;
  to: number;
  goods: goods;
}

/** The ranking of an event, each place with what it will get, and the player's own row at the foot. */
export class rankboard extends basecomponent {
  lv_rank!: Part<hvlistview>;
  node_none!: Part<Node>;
  row_mine!: Part<rankrow>;

  show(rows: readonly ranked[], mine: ranked, brackets: readonly bracket[]): void {
    const payOf = ({ rank }: ranked) => brackets.find(({ from, to }) => rank >= Math.min(from, to) && rank <= Math.max(from, to))?.goods ?? [];
    this.node_none.active = !rows.length;
    this.lv_rank.show(rows, rankrow, (cell, row) => cell.show(row, payOf(row), row.roleID === mine.roleID));
    this.row_mine.show(mine, payOf(mine), true);
  }
}
