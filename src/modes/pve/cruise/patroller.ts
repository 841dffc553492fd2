import { tween } from '../../../engine';
import { audiomanager } from '../../../foundation/audiomanager';
import { basecomponent } from '../../../foundation/basecomponent';
import { getRandomNum } from '../../../foundation/dice';
import type { spinebase } from '../../../foundation/spinemanager';
import { petmanager } from '../../../heroes/petmanager';
import { PATROL_SPOTS } from '../../../rules/challenges';
import { stand } from '../pieces/stand';

const SECONDS = 1;

/** The first hero of the team, who walks from spot to spot on the map of the Patrol. He needs a stand on his node. */
export class patroller extends basecomponent {
  isWalking = false;

  private figure?: spinebase;
  private spot?: (typeof PATROL_SPOTS)[number];

  override start(): void {
    super.start();
    this.keepDrawn(this.showHero);
  }

  private showHero(): void {
    const [first] = petmanager.instance.getTeamPetList();
    this.get(stand)!.show(first?.getBaseID() ?? 0, figure => {
      this.figure = figure;
    });
  }

  /** Walks to a random other spot. */
  walk(arrived: () => void): void {
    const others = PATROL_SPOTS.filter(spot => spot !== this.spot);
    this.spot = others[getRandomNum(0, others.length - 1)];
    const [x, y] = this.spot;
    this.isWalking = true;
    audiomanager.instance.playEffect('audio/ui/patrol_ride');
    this.node.scaleX = x < this.node.x ? -1 : 1;
    this.figure?.setAnimation(0, 'run', true);
    tween(this.node)
      .to(SECONDS, { x, y })
      .call(() => {
        this.isWalking = false;
        this.figure?.setAnimation(0, 'wait', true);
        arrived();
      })
      .start();
  }
}
