import type { Button, Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { bountymanager } from './bountymanager';

/** The player's horses, out and at home, and his agency's Stamina. A touch on the horses offers one more. */
export class stablebar extends basecomponent {
  btn_horse!: Part<Button>;
  horse_num!: Part<Label>;
  horse_free!: Part<Label>;
  tired_num!: Part<Label>;

  override onLoad(): void {
    super.onLoad();
    this.btn_horse.onClick(() => tipsmanager.instance.showBountybuyhorsetip());
    this.keepDrawn(this.updateView);
  }

  private updateView(): void {
    const { horseNum, fatigue, config } = bountymanager.instance.getBountyBaseData();
    this.horse_num.text = text('escort') + (config.horseNum - horseNum);
    this.horse_free.text = text('horsesLeft', horseNum);
    this.tired_num.text = `${fatigue}/${config.fatigue}`;
  }
}
