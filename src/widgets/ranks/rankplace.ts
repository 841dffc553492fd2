import type { Label, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';

const MEDALS = 3;

/** A place in a ranking: a medal for the first three, a number on a plate for the others, and words for rank 0. */
export class rankplace extends basecomponent {
  img_medal!: Part<Sprite>;
  text_medal!: Part<Label>;
  img_plate!: Part<Sprite>;
  text_rank!: Part<Label>;
  text_unranked!: Part<Label>;

  show(rank: number): void {
    const hasMedal = rank >= 1 && rank <= MEDALS;
    this.img_medal.node.active = this.text_medal.node.active = hasMedal;
    if (hasMedal) this.img_medal.path = `ui/ranking/ranking_00${rank}`;
    this.img_plate.node.active = this.text_rank.node.active = rank > MEDALS;
    this.text_rank.text = this.text_medal.text = String(rank);
    this.text_unranked.node.active = rank < 1;
  }
}
