// A hero who has just moved in runs from the gate to his place in the team, with a flash of light at either end.
import { type Node, tween } from '../engine';
import { spinemanager } from '../foundation/spinemanager';
import type { petdata } from '../heroes/petdata';
import { animationOf, playEffect } from '../widgets/effects';

/** Seconds that the way takes. */
export const WALK = 0.7;
/** Height of a figure's middle above its feet. */
const MIDDLE = 70;

const flash = (holder: Node, { x, y }: { x: number; y: number }) =>
  playEffect({ path: animationOf('chouka001'), clip: 'wait', in: holder, x, y: y + MIDDLE, scale: 0.5 });

/** Runs the hero from where he stood as a visitor to his place in the team, which stays empty until he is there. */
export function walkHome(from: Node, place: Node, hero: petdata): void {
  place.opacity = 0;
  spinemanager.instance.createSpine(hero.getBase().spineCode, runner => {
    from.destroyAllChildren();
    if (!runner || !from.isValid || !place.isValid) {
      runner?.destroy();
      place.opacity = 255;
      return;
    }
    const holder = from.parent!;
    const feet = place.child('node_pet')!;
    const spot = feet.toWorld();
    const goal = holder.toLocal(spot.x, spot.y);
    flash(holder, from);
    holder.addChild(runner);
    runner.setPosition(from.x, from.y);
    runner.setScale(goal.x < from.x ? -1 : 1, 1);
    runner.setAnimation(0, 'run', true);
    const size = Math.abs(feet.scaleY);
    tween(runner as Node)
      .to(WALK, { ...goal, scaleX: runner.scaleX * size, scaleY: size }, { easing: 'quadInOut' })
      .call(() => {
        runner.destroy();
        flash(holder, goal);
        place.opacity = 255;
      })
      .start();
  });
}
