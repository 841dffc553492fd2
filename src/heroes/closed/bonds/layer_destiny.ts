/*
 * Runs the three tabs of a hero's bonds and sends the requests to unlock, appraise and save. The
 * ticks live in _destiny: cells change them through updateDestinyData, updateView drops those no
 * longer listed, and appraise and save read them. updateData stores the hero before it goes to the
 * tab, since the tab's handler leads to updateView, which reads him. Answers from the server come
 * as events, apart from the requests that caused them.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { countOf, setting, type TextName, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager, YES } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { C } from '../../../rules/colours';
import { BONDS } from '../../../rules/training';
import type { c_uitablist } from '../../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { checkPrice } from '../../../widgets/obtain/paying';
import { showIcon } from '../../../widgets/showicon';
import type { HeroGrowthPage } from '../../growth/funcsview';
import type { petdata } from '../../petdata';
import { petmanager } from '../../petmanager';
import { showGlow } from '../glow';
import type { cell_jiban } from './cell_jiban';
import { cell_jiban2 } from './cell_jiban2';
import { wouldHold } from './partners';

/**
 * Tabs count from 1; the same numbers are the keys of the titles and the values of page.
 */
const [ACTIVE, INACTIVE, OVERVIEW] = [1, 2, 3];

const slips = () => setting('pet_Destiny_item');
const sayDone = (what: TextName) => tipsmanager.instance.flyMsg(text(what) + text('successful'));

/** A hero's bonds: unlocks them one by one, draws other partners for them, and keeps those. */
export class layer_destiny extends basecomponent implements HeroGrowthPage {
  tabs_bonds!: Part<c_uitablist>;
  text_title!: Part<Label>;
  node_overview!: Part<Node>;
  cell!: Part<cell_jiban[]>;
  lv_bonds!: Part<hvlistview>;
  btn_unlock!: Part<Button>;
  node_appraise!: Part<Node>;
  text_cost!: Part<Label>;
  btn_save!: Part<Button>;
  btn_appraise!: Part<Button>;

  /**
   * Outlives a change of hero: updateData goes back to the tab that was open.
   */
  private page = OVERVIEW;
  private _data!: petdata;
  /** The ticked bonds, by number, in the order of ticking. */
  private _destiny: number[] = [];

  override onLoad(): void {
    super.onLoad();
    this.tabs_bonds.setTabTitleList({ [ACTIVE]: text('bondActive'), [INACTIVE]: text('inactive'), [OVERVIEW]: text('bondOverview') });
    this.tabs_bonds.setTabClickFunc(page => {
      this.page = page;
      // A tick belongs to the tab where it was set, so a change of tab starts with none.
      this._destiny = [];
      this.keepDrawn(this.updateView);
    });
    showIcon(this.text_cost, slips());
    this.btn_unlock.onClick(() => this.unlock());
    this.btn_appraise.onClick(() => this.appraise());
    this.btn_save.onClick(() => this.save());
    this.addEvt(NET_EVT.PET_LOCK_DESTINY, this.onUnlocked);
    // The ticks stay after a draw, so the same bonds can be saved or drawn again at once; a save
    // clears them.
    this.addEvt(NET_EVT.PET_RANDOM_DESTINY, () => sayDone('bondAppraisal'));
    this.addEvt(NET_EVT.PET_SAVE_DESTINY, () => {
      sayDone('bondSave');
      this.updateDestinyData();
    });
  }

  updateData(hero: petdata): void {
    this._data = hero;
    this.tabs_bonds.gotoTab(this.page, true);
  }

  /** Ticks or unticks a bond; without one, unticks all. */
  updateDestinyData(number?: number): void {
    // Bond numbers start at 1, so a missing number can't be mistaken for a bond.
    if (!number) this._destiny = [];
    else this._destiny = this._destiny.includes(number) ? this._destiny.filter(other => other !== number) : [...this._destiny, number];
    this.redraw();
  }

  updateView(): void {
    const hero = this._data;
    const bonds = hero.getAllGroup();
    const isOverview = this.page === OVERVIEW;
    // A bond that isn't unlocked has no entry, and undefined equals neither true nor false, so it
    // is in neither list. With two unlocked, number 3 looks up index 2 and is left out of both
    // tabs.
    const listed = isOverview ? [] : BONDS.filter(number => bonds[number - 1]?.isActive === (this.page === ACTIVE));
    // Must come before the cost is written and the cells are filled, as both read the ticks. A
    // bond that has moved to the other tab loses its tick here, and the rest keep their order.
    this._destiny = this._destiny.filter(number => listed.some(other => other === number));
    this.text_title.text = text(isOverview ? 'aboutBonds' : 'aboutAppraisal');
    this.node_overview.active = isOverview;
    if (isOverview) for (const number of BONDS) this.cell[number - 1].setData(hero, number);
    this.lv_bonds.node.active = !isOverview;
    this.lv_bonds.show(listed, cell_jiban2, (cell, number) => cell.setData(hero, number, this, this._destiny.includes(number)));

    this.node_appraise.active = listed.length > 0;
    // Looks at all the hero's unlocked bonds, not just those of the open tab.
    this.btn_save.node.active = bonds.some(({ pet2 }) => pet2.length);
    // Each ticked bond costs one item: five held and two ticked read 5/2. With none ticked the
    // need is 0, which counts as enough.
    this.text_cost.text = `${countOf(slips())}/${this._destiny.length}`;
    this.text_cost.color = countOf(slips()) >= this._destiny.length ? C.gain : C.short;
    this.btn_unlock.node.active = this.page === OVERVIEW && this._data.getAllGroup().length < BONDS.length;
    showGlow(this.btn_unlock.node, petmanager.instance.isPetCanUnLockDestinyByPetData(this._data));
  }

  /** Sends a request; when its answer is lost the ticks are cleared, since it may have been carried out. */
  private ask(button: Button, request: (id: number) => void): void {
    askServer(
      button,
      () => request(this._data.getID()),
      isAnswered => isAnswered || this.updateDestinyData(),
    );
  }

  private unlock(): void {
    // The next bond to unlock is the one after those unlocked: with two, index 2 of BONDS. This
    // needs one to be left, which updateView sees to by hiding the button when the counts are
    // equal.
    const opensAt = petmanager.instance.getDestinyOpenLv(BONDS[this._data.getAllGroup().length]);
    if (this._data.getAwake() < opensAt) tipsmanager.instance.refuse(text('opensAtAwakening', opensAt));
    else this.ask(this.btn_unlock, id => Server.Pet.lockDestiny(id));
  }
  private onUnlocked({ index }: { index: number }): void {
    sayDone('bondUnlock');
    // The overview's cells are the ones with this animation, and index counts from 1.
    if (this.page === OVERVIEW) this.cell[index - 1].playUnlock();
  }

  private appraise(): void {
    // A change of ticks makes a new array and leaves this one as it is, so a draw confirmed later
    // still sends the bonds that were priced and asked about.
    const chosen = this._destiny;
    const draw = () => this.ask(this.btn_appraise, id => Server.Pet.randomDestiny(id, chosen));
    // The question comes last, after the ticks and the price have passed, and just when the drawn
    // partners of at least one ticked bond all stand in the team.
    if (!chosen.length) tipsmanager.instance.refuse(text('chooseBondsToAppraise'));
    else if (!checkPrice([{ itemId: slips(), need: chosen.length }])) return;
    else if (!chosen.some(number => wouldHold(this._data, number))) draw();
    else
      tipsmanager.instance.showConfirm(answer => answer === YES && draw(), '', text('askAppraiseBondsAgain'), text('cancelAppraisal'), text('appraiseBonds'));
  }

  private save(): void {
    // Ticks without drawn partners are left out: with 1 and 3 ticked and partners drawn for 3
    // alone, [3] is sent. If nothing remains, the ticks are cleared and no request goes out.
    const drawn = this._destiny.filter(number => this._data.getAllGroup()[number - 1].pet2.length);
    if (drawn.length) this.ask(this.btn_save, id => Server.Pet.saveDestiny(id, drawn));
    else if (this._destiny.length) this.updateDestinyData();
    else tipsmanager.instance.refuse(text('chooseBondsToSave'));
  }
}
