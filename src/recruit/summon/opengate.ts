import { type Node, type Part, Skeleton } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { showFigure } from '../../heroes/figure';
import type { petdata } from '../../heroes/petdata';

const SHADOW = '#1c120c';

/** The open gate of the draw screens, with the silhouettes of heroes who may come. */
export class opengate extends basecomponent {
  node_guest1!: Part<Node>;
  node_guest2!: Part<Node>;
  node_guest3!: Part<Node>;

  invite(heroes: readonly petdata[]): void {
    [this.node_guest1, this.node_guest2, this.node_guest3].forEach((place, i) => {
      showFigure(place, heroes[i], 1, figure => {
        figure.get(Skeleton)!.color = SHADOW;
      });
    });
  }
}
