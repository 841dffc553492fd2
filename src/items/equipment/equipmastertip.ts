// The masteries of a place: what its four pieces give together, what comes next, and which piece holds it back.
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { rowEffects } from '../../widgets/effectwords';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { equipmanager } from './equipmanager';
import { equipmastercell, TRACKS } from './equipmastercell';

/**
 * The order is that of the tabs and has to match TABS, TRACKS and the getters in updateView, since
 * one kind indexes them all.
 */
const TITLES = ['enhanceMastery', 'refineMastery', 'starMastery'] as const;
const TABS = ['enhanceMasteryTab', 'refineMasteryTab', 'starMasteryTab'] as const;

export class equipmastertip extends basetip {
  text_title!: Part<Label>;
  tabs!: Part<c_uitablist>;
  text_curLevel!: Part<Label>;
  text_nextLevel!: Part<Label>;
  text_cur!: Part<Label>;
  text_next!: Part<Label>;
  lv_equip!: Part<hvlistview>;
  btn_close!: Part<Button>;
  btn_ok!: Part<Button>;

  /**
   * Handed to the manager as it came in pos.
   */
  private place = 1;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.closeWith(this.btn_close, this.btn_ok);
  }

  /**
   * The place and the click function are set before gotoTab, because in this class updateView is
   * reached only through that function and reads the place. page counts from 1 and the tabs from
   * 0, so page 2 opens tab 1.
   */
  override receive({ pos, page }: { pos: number; page: number }): void {
    this.place = pos;
    this.tabs.setTabTitleList(TABS.map(name => text('equip') + text(name)));
    this.tabs.setTabClickFunc(() => this.keepDrawn(this.updateView));
    this.tabs.gotoTab(page - 1, true);
  }

  /**
   * Reads everything anew from the manager: the set's level on this track, the effects of that
   * level and of the one after it, and the pieces themselves.
   */
  updateView(): void {
    const kind = this.tabs.getCurTabIdx() + 1;
    const gear = equipmanager.instance;
    const pieces = gear.getEquipListByPos(this.place);
    const level = gear.getEquipMasterLevelByEquipList(pieces, kind);
    // The chosen getter is later called as plain rows(level), not on gear, so all three have to
    // work without gear as their this.
    const rows = [gear.getEquipLvMasterDataByLevel, gear.getEquipQualityMasterDataByLevel, gear.getEquipStarMasterDataByLevel][kind - 1]!;
    const track = text(TRACKS[kind - 1]!);
    this.text_title.text = text(TITLES[kind - 1]!);
    this.text_curLevel.text = text('masteryNameAndLevel', track, level);
    this.text_nextLevel.text = text('masteryNameAndLevel', track, level + 1);
    this.text_cur.text = rowEffects(rows(level)).join('\n');
    this.text_next.text = rowEffects(rows(level + 1)).join('\n');
    // kind serves as the cell's page: both count from 1 in the order of TRACKS.
    this.lv_equip.show(pieces, equipmastercell, (cell, piece) => cell.setData(piece, kind));
  }
}
