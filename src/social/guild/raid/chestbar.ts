/*
 * Draws the progress of a damage against one boss. It keeps no state: show works everything out
 * from the boss and the damage, so it serves a running battle, a sweep and a stored record alike.
 */
import type { Label, Part, ProgressBar, Sprite } from '../../../engine';
import { intInFull } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import { chestsAt } from '../../../rules/guilds';
import { chestPicture, hurtLevel, threshold } from './chests';

/** A bar of the damage towards the next chest, and the chests won so far. */
export class chestbar extends basecomponent {
  bar_hurt!: Part<ProgressBar>;
  text_hurt!: Part<Label>;
  img_box!: Part<Sprite>;
  text_count!: Part<Label>;

  show(boss: number, damage: number): void {
    const level = hurtLevel(boss, damage);
    // The goal is taken from at least the boss's first level, 100 * boss + 1, so boss 2 uses 201
    // when the level found is lower. A level without a record gives 0.
    const goal = threshold(Math.max(level, 100 * boss + 1)) ?? 0;
    // A damage of 150 towards 600 fills a quarter. Beyond the goal the bar stays full, and a goal
    // of 0 leaves it empty instead of dividing by zero.
    this.bar_hurt.progress = goal ? Math.min(1, damage / goal) : 0;
    this.text_hurt.text = `${intInFull(damage)}/${intInFull(goal)}`;
    this.img_box.path = chestPicture(level);
    this.text_count.text = `x${chestsAt(level)}`;
  }
}
