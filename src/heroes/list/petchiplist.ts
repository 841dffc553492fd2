// The page of heroes' shards and other items that summon a hero: how many there are, and the button that summons.
import type { Button, Label, Part } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { basecomponent } from '../../foundation/basecomponent';
import type { iconrecord } from '../../foundation/basedata';
import { text } from '../../foundation/clientdb';
import { NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { petsprite } from '../../foundation/petsprite';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import type { iconinfotip } from '../../widgets/popups/iconinfotip';
import { petmanager } from '../petmanager';
import type { camptabs } from '../pieces/camptabs';
import { summons } from '../ports';
import { petchipcell } from './petchipcell';

/** How many shards or items one summon takes; the hero's row or the item's own says so. */
export const needOf = (record: iconrecord): number => (record instanceof petsprite ? record.getBase().soulNum : record.getBase().compoundCostNum) ?? 0;
/**
 * A record without a count has 0. One that needs 0 passes this test, so offer checks the need
 * separately.
 */
const isEnough = (record: iconrecord): boolean => (record.getCount?.() ?? 0) >= needOf(record);

/**
 * The lists are read afresh at each drawing; the camp tab only filters what is shown.
 */
export class petchiplist extends basecomponent {
  tabs!: Part<camptabs>;
  label_count!: Part<Label>;
  list!: Part<hvlistview>;
  btn_all!: Part<Button>;

  /**
   * Records of all camps, whatever tab is open, since the button for all works on every one of
   * them.
   */
  private all: iconrecord[] = [];
  /**
   * The chosen camp; 0 shows everything.
   */
  private page = 0;

  override onLoad(): void {
    super.onLoad();
    // A summon uses up shards, so the red points have to be reckoned again.
    this.addEvt([NET_EVT.PET_SUMMON, NET_EVT.PET_ALLSUMMON], () => emit(UI_EVT.UPDATE_RED_POINT));
    this.tabs.onChoose(camp => {
      this.page = camp;
      this.redraw();
    });
    this.btn_all.onClick(() => this.callAll());
  }
  override start(): void {
    super.start();
    this.tabs.show(0);
    this.keepDrawn(this.updateView);
  }

  /** Items come first, the best in front; then shards, those that are enough in front. */
  updateView(): void {
    // Sorted as a copy, because `sort` would reorder the array that the manager returned.
    const things = [...summons.getNeedSummonItemList()].sort((a, b) => a.getBase().quality - b.getBase().quality);
    const shards = [...petmanager.instance.getSpiriteList()].sort((a, b) => Number(isEnough(a)) - Number(isEnough(b)));
    // Both lists are sorted upwards and then turned round as one. Items of quality 3 and 5, with
    // shards A (too few) and B (enough), give A, B, 3, 5 and so 5, 3, B, A on the page.
    this.all = [...shards, ...things].reverse();
    // With a camp chosen, only shards of that camp remain; items that summon appear on page 0
    // alone.
    const shown = this.all.filter(record => !this.page || (record instanceof petsprite && record.getBase().camp === this.page));
    this.label_count.text = text('heroCount') + shown.length;
    this.list.show(shown, petchipcell, (cell, record) => cell.show(record, needOf(record), () => this.offer(record)));
  }

  private offer(record: iconrecord): void {
    tipsmanager.instance.showIconInfoTip(record, false, true, node => {
      // Finds the pop-up's component by the method it needs, not by its class, which is imported
      // as a type only.
      const tip = node.components.find(component => 'setConfirmCallFunc' in component) as iconinfotip;
      tip.setConfirmTitle(text('merge'));
      tip.setConfirmCallFunc(() => {
        // Checked at the moment of the tap, not when the pop-up opened, as the count may have
        // changed in between. A need of 0 is refused as well.
        if (!needOf(record) || !isEnough(record)) {
          tipsmanager.instance.refuse(text('notEnoughShards'));
          return;
        }
        // Shards are named by their own ID, items by the ID of their table row.
        askForGoods({}, () => Server.Pet.summon(record instanceof petsprite ? record.getID() : record.getBase().ID));
        tip.close();
        audiomanager.instance.playEffect(AudioConfig.UI_DIANJI_2);
      }, true);
    });
  }

  private callAll(): void {
    // One record with enough is sufficient to ask; the request names no heroes.
    if (!this.all.some(isEnough)) tipsmanager.instance.refuse(text('noHeroHasEnoughShards'));
    else askForGoods(this.btn_all, () => Server.Pet.allSummon());
  }
}
