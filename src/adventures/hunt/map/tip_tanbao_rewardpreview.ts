/*
 * Fills a pop-up with the contents of a daily box, the condition for opening it and its present
 * state. The caller passes finished strings, so nothing is worked out here and nothing can be
 * claimed from it.
 */
import type { Button, Label, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { type GoodsList, showNamedGoods } from '../../../widgets/icons/goods';
import type { hvlistview } from '../../../widgets/lists/hvlistview';

/** What lies in a daily box that can't be opened now, and why it can't. */
export class tip_tanbao_rewardpreview extends basetip {
  text_condition!: Part<Label>;
  text_state!: Part<Label>;
  lv_item!: Part<hvlistview>;
  btn_close!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  override receive({ rewardList, conditionStr, state }: { rewardList: GoodsList; conditionStr: string; state: string }): void {
    this.text_condition.text = conditionStr;
    this.text_state.text = state;
    showNamedGoods(this.lv_item, rewardList);
  }
}
