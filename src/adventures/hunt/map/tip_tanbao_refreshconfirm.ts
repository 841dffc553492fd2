/*
 * Holds the refresh handed to receive and runs it only if the player agrees. The tick's mark node
 * is itself the record of the choice, with no separate field.
 */
import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { tanbaomanager } from '../tanbaomanager';

/** Asks before a refresh takes away a treasure's clue. */
export class tip_tanbao_refreshconfirm extends basetip {
  btn_skip!: Part<Button>;
  btn_cancel!: Part<Button>;
  btn_ok!: Part<Button>;

  override isHideOtherTip = false;
  private refresh?: () => void;

  override receive(refresh: () => void): void {
    this.refresh = refresh;
  }

  override onLoad(): void {
    super.onLoad();
    const mark = this.btn_skip.node.child('mark')!;
    // Both answers save the tick, so cancelling with it set also silences the question for later
    // refreshes.
    const answer = (isYes: boolean) => {
      tanbaomanager.instance.setIgnoreRefreshTip(mark.active);
      if (isYes) this.refresh?.();
      this.close();
    };
    mark.active = tanbaomanager.instance.isIgnoreRefreshTip();
    this.btn_skip.onClick(() => (mark.active = !mark.active));
    this.btn_cancel.onClick(() => answer(false));
    this.btn_ok.onClick(() => answer(true));
  }
}
