/*
 * Shows the entry rules as tick rows and hands the ticked one to whoever opened the pop-up. A
 * click only moves the tick; the callback from setData runs once the pop-up is hidden.
 */
import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { conditionText } from './entryrules';
import { guildmanager } from './guildmanager';

/** Whom the guild lets in: one of the rows of guildjoinset is ticked. */
export class guildjoinconditiontip extends basetip {
  btn_close!: Part<Button>;
  btn_option!: Part<Button[]>;

  private condition = 1;
  private chosen?: (condition: number) => void;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_option.forEach((option, i) => {
      option.text = conditionText(i + 1);
      option.onClick(() => this.select(i + 1));
    });
  }

  setData(condition: number | undefined, chosen: (condition: number) => void): void {
    this.chosen = chosen;
    // Without a condition from the caller, the guild's present rule is ticked, or else the first.
    this.select(condition ?? guildmanager.instance.getBaseInfo().condition ?? 1);
  }

  private select(condition: number): void {
    this.condition = condition;
    for (const [i, { node }] of this.btn_option.entries()) node.child('mark')!.active = i + 1 === condition;
  }

  /**
   * This reports the current rule even if the player changed nothing.
   */
  override hideOver(): void {
    this.chosen?.(this.condition);
  }
}
