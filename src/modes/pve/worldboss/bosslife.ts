import type { Label, Part, ProgressBar } from '../../../engine';
import { intInFull } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import type { Boss } from './worldbossmanager';

/** The boss's name above his hit points. */
export class bosslife extends basecomponent {
  text_name!: Part<Label>;
  bar_hp!: Part<ProgressBar>;
  text_hp!: Part<Label>;

  /** Without `left`, the bar is full and shows no numbers. */
  show({ name, hp }: Boss, left?: number): void {
    this.text_name.text = name;
    this.bar_hp.progress = (left ?? hp) / hp;
    this.text_hp.text = left === undefined ? '' : `${intInFull(left)}/${intInFull(hp)}`;
  }
}
