/*
 * Labels the skip button when it loads and makes a tap call finish, which ends the whole running
 * group and not just the current step.
 */
import type { Button, Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { guidemanager } from './guidemanager';

/** The button that ends the tutorial at once. */
export class guideskip extends basecomponent {
  btn_skip!: Part<Button>;
  text_skip!: Part<Label>;

  override onLoad(): void {
    super.onLoad();
    this.text_skip.text = text('skipScene');
    this.btn_skip.onClick(() => guidemanager.instance.finish());
  }
}
