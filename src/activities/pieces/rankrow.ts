/*
 * Fills one row of an event's ranking from a player's record. The rankboard uses it both for the
 * cells of its list and for the player's own row, and passes in the reward, so that nothing is
 * looked up by rank here.
 */
import type { Label, Part, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { type TextName, text } from '../../foundation/clientdb';
import type { c_faceicon } from '../../widgets/icons/c_faceicon';
import { type GoodsList, showGoods } from '../../widgets/icons/goods';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import type { rankplace } from '../../widgets/ranks/rankplace';

export interface RankedPlayer {
  /** 0: not ranked. */
  rank: number;
  roleID: number;
  name: string;
  face: number;
  frame?: number;
  score: number;
}

/** One place in the ranking of an event. */
export class rankrow extends basecomponent {
  ground_own!: Part<Sprite>;
  place!: Part<rankplace>;
  head!: Part<c_faceicon>;
  text_name!: Part<Label>;
  text_score!: Part<Label>;
  lv!: Part<hvlistview>;
  text_none!: Part<Label>;

  show({ rank, roleID, name, face, frame, score }: RankedPlayer, pay: GoodsList, isOwn: boolean, counted: TextName): void {
    this.ground_own.node.active = isOwn;
    this.place.show(rank);
    this.head.setData(face, isOwn, roleID, undefined, frame);
    this.text_name.text = name;
    // The caption comes from the text named by counted, so one row serves rankings by different
    // scores.
    this.text_score.text = text(counted) + intToString(score);
    showGoods(this.lv, pay);
    // Goes by the rank, not by pay; myPlace turns a rank of -1 into 0, which shows the words too.
    this.text_none.node.active = !rank;
  }
}
