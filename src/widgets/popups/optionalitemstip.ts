/*
 * Lets the player pick one candidate and gives it to the asking screen on OK. Each tap goes
 * through choose, which keeps the choice and redraws both the large icon and the whole grid, so
 * the two can't disagree.
 */
import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import type { c_icon } from '../icons/c_icon';
import { c_rewarditem } from '../icons/c_rewarditem';
import type { hvlistview } from '../lists/hvlistview';
import { fitToList } from './fittolist';

interface Candidate {
  objectID: number;
  objectNum: number;
}
interface Asked {
  data: { canChoiceList?: readonly Candidate[] };
  callback?: (chosen: Candidate) => void;
}

/** The pop-up for choosing one thing from a grid; it appears in the empty place above. A second tap takes the choice back. */
export class optionalitemstip extends basetip {
  icon!: Part<c_icon>;
  lv_item!: Part<hvlistview>;
  btn_close!: Part<Button>;
  btn_ok!: Part<Button>;

  private candidates: readonly Candidate[] = [];
  private chosen: Candidate | null = null;
  private callback?: (chosen: Candidate) => void;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    // The pop-up closes first in either case. Without a choice the callback isn't called, and a
    // flying message says so.
    this.btn_ok.onClick(() => {
      this.close();
      if (this.chosen) this.callback?.(this.chosen);
      else tipsmanager.instance.flyMsg(text('noRewardChosen'));
    });
  }

  override receive({ data, callback }: Asked): void {
    this.callback = callback;
    // Entries with an ID or a number of 0 are left out. The filter keeps the objects themselves,
    // so the callback gets the very object that the screen passed in.
    this.candidates = (data.canChoiceList ?? []).filter(({ objectID, objectNum }) => objectID && objectNum);
    // Forgets the choice of an earlier request and fills the list, which must happen before
    // fitToList gets it.
    this.choose(null);
    fitToList(this, this.lv_item);
  }

  private choose(chosen: Candidate | null): void {
    this.chosen = chosen;
    if (chosen) {
      this.icon.setItemId(chosen.objectID);
      this.icon.setCount(chosen.objectNum);
    } else this.icon.showAdd();
    this.icon.enableIconClick(() => this.chosen && this.choose(null));
    this.lv_item.show(this.candidates, c_rewarditem, (cell, candidate) => {
      cell.setItem(candidate.objectID, candidate.objectNum);
      // Compared by identity, not by ID: two separate entries with the same ID and number are
      // still two choices.
      cell.setSelState(candidate === this.chosen);
      const toggle = () => this.choose(candidate === this.chosen ? null : candidate);
      cell.setCallBack(toggle);
      // The icon inside a cell gets the same handler as the cell, so a tap on either one toggles
      // the choice.
      cell.node_icon.enableIconClick(toggle);
    });
  }
}
