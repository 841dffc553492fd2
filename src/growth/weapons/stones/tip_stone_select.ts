/*
 * Lists the free stones whose type the slot accepts, and closes when a stone has been set. receive
 * only hands the slot to showStones, which checks that the slot is still as it was before it draws
 * the rows.
 */
import type { Button, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { NET_EVT } from '../../../foundation/eventdef';
import { scenemanager } from '../../../foundation/scenemanager';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import type { StoneSlot } from '../shenbingdata';
import { stonemanager } from '../stonemanager';
import { cell_stone_select } from './cell_stone_select';

/** The free stones that fit a place, the best first. */
export class tip_stone_select extends basetip {
  btn_close!: Part<Button>;
  rows!: Part<hvlistview>;
  node_none!: Part<Node>;
  btn_getway!: Part<Button>;

  protected override _isCanTouchMask = false;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_getway.onClick(() => scenemanager.instance.changeViewBySysID(S.MINING_MAIN_VIEW));
    this.addEvt(NET_EVT.SHENBING_STONE_USE, this.hide);
  }

  override receive(slot: StoneSlot): void {
    this.keepDrawn(() => this.showStones(slot));
  }

  private showStones(slot: StoneSlot): void {
    // after a lost answer the place may hold another stone
    if (slot.shenbing.stoneList[slot.posIndex].stoneId !== slot.stoneId) {
      this.hide();
      // Without this, rows would be drawn for a slot whose stone has changed.
      return;
    }
    // Level 3 comes before level 2, and within a level the lower baseID first. Only kinds with a
    // free copy are listed, so the stone now in the slot appears only if there is another of its
    // kind.
    const stones = stonemanager.instance.getStoneListByTypeArray(slot.needType).sort((a, b) => b.level - a.level || a.baseID - b.baseID);
    this.rows.show(stones, cell_stone_select, (cell, stone) => cell.setData(stone, slot));
    this.node_none.active = !stones.length;
    fitToList(this, this.rows);
  }
}
