import type { Label, Part, ProgressBar } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import type { GatherSkillRow } from '../skills/skillrow';
import type { gatherskillslot } from './gatherskillslot';
import { rowIcon } from './skillicons';

/** How far ahead of the end of the bar the percentage stands. */
const AHEAD = 20;

/** One skill and its share of the damage. */
export class statisticacell extends basecomponent {
  icon!: Part<gatherskillslot>;
  text_name!: Part<Label>;
  bar_share!: Part<ProgressBar>;
  text_share!: Part<Label>;

  show(skill: GatherSkillRow, damage: number, total: number): void {
    this.icon.show(rowIcon(skill));
    this.text_name.text = skill.level > 1 ? `${skill.name} ${text('nightRunLevel', skill.level)}` : skill.name;
    this.bar_share.progress = damage / total;
    this.text_share.text = `${Math.floor((100 * damage) / total)}%`;
    this.text_share.node.x = AHEAD + this.bar_share.node.width * (damage / total - 0.5);
  }
}
