/*
 * Lets the player fill a tempering cost from a list of stones and spare weapons, then sends the
 * chosen amounts to the server. updateView reads the cost and the materials at hand and carries
 * the earlier choice over; touches on the list or the choose-all button change the choice, and
 * showChoice draws it. They share the need, the materials and the choice, and what is still
 * missing is worked out from these rather than stored.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import type { iconrecord } from '../../../foundation/basedata';
import { clientdb, countOf, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import type { ByType } from '../../../rules/effects';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { thingcell } from '../../pieces/thingcell';
import type { shenbingdata } from '../shenbingdata';
import { shenbingmanager } from '../shenbingmanager';
import type { weaponstand } from '../weaponstand';
import { compare, showLevels, weaponpage } from './weaponpage';

/** id: of the item, or a weapon's server id. */
interface Material {
  id: number;
  record: iconrecord;
  units: number;
}

/** Tempering: the player chooses the stones and spare weapons that it uses up. */
export class layer_shenbing_quench extends weaponpage {
  node_pair!: Part<Node>;
  node_left!: Part<weaponstand>;
  node_right!: Part<weaponstand>;
  node_lv!: Part<Node>;
  text_curlv!: Part<Label>;
  text_nextlv!: Part<Label>;
  text_maxlv!: Part<Label>;
  panel_cost!: Part<Node>;
  sv_icon!: Part<hvlistview>;
  text_selNum!: Part<Label>;
  panel_btn!: Part<Node>;
  btn_ok!: Part<Button>;
  btn_onesel!: Part<Button>;
  node_no!: Part<Node>;
  btn_getway!: Part<Button>;
  node_max!: Part<Label>;

  /**
   * In list order, stones first, which is also the order in which chooseAll fills the need.
   */
  private materials: Material[] = [];
  /**
   * Units that the next step takes; one stone and one spare weapon count the same.
   */
  private need = 0;
  /** How many of each material are chosen, by id. */
  private chosen: ByType = {};

  override onLoad(): void {
    super.onLoad();
    this.btn_onesel.onClick(() => this.chooseAll());
    this.btn_getway.onClick(() => scenemanager.instance.changeViewBySysID(S.MINING_MAIN_VIEW));
    this.btn_ok.onClick(() => {
      // Any number but 0 stops the request here, so it goes out only when the choice meets the
      // need exactly.
      if (this.missing) tipsmanager.instance.refuse(text('chooseMoreTemperMaterials'));
      else
        askServer(
          this.btn_ok,
          () => Server.ShenBing.quench((this.asked = this.weapon).getID(), this.chosen),
          () => this.startOver(),
        );
    });
    this.celebrateWith('prefab/shenbing/tip_shenbing_quenchsuccess', NET_EVT.SHENBING_QUENCH);
  }

  override updatePage(weapon: shenbingdata): void {
    // Another weapon starts with nothing chosen, while the same one keeps its choice. The
    // comparison must come before super, which overwrites this.weapon.
    if (weapon !== this.weapon) this.chosen = {};
    super.updatePage(weapon);
  }
  private startOver(): void {
    // Emptied before the redraw, because updateView would otherwise choose again whatever is still
    // in stock.
    this.chosen = {};
    this.redraw();
  }

  updateView(): void {
    const { weapon } = this;
    const level = weapon.quenchLevel;
    // Without a cost there is no next step: the page shows a single weapon and the end label, and
    // returns before it lists materials.
    const [cost] = clientdb.instance.getShenbingQuenchCost(weapon.baseID, level);
    compare(this, weapon, cost && { quench: level + 1 });
    showLevels(this, text('temperLevel', level), cost && String(level + 1));
    this.changes.show(weapon.getQuenchAttrByLv(level), cost && weapon.getQuenchAttrByLv(level + 1));
    this.panel_cost.active = !!cost;
    this.node_max.node.active = !cost;
    if (!cost) return;
    const stones = { id: cost.itemId, record: clientdb.instance.getDataByID(cost.itemId)!, units: countOf(cost.itemId) };
    const spare = shenbingmanager.instance.getShenbingQuenchMaterialListByType(weapon.type, weapon.getID());
    // The stones form one entry with their whole stock, each weapon an entry of one unit. The
    // filter drops the stones when there are none.
    this.materials = [stones, ...spare.map(record => ({ id: record.getID(), record, units: 1 }))].filter(({ units }) => units > 0);
    this.need = cost.need;
    // what was chosen stays so, as far as it is still there
    const before = this.chosen;
    // Built up again through choose, so that each amount is capped by the present stock and by
    // what is missing: with a need of 5, 4 stones chosen before and 3 left, 3 stay chosen.
    this.chosen = {};
    for (const { id, units } of this.materials) if (before[id]) this.choose(id, Math.min(units, before[id]));
    this.node_no.active = !this.materials.length;
    this.panel_btn.active = this.materials.length > 0;
    this.showChoice();
  }

  private get missing(): number {
    return Object.values(this.chosen).reduce((left, units) => left - units, this.need);
  }

  /** Chooses as many of these as are still missing. */
  private choose(id: number, units: number): void {
    // With nothing missing no entry is made, so that the choice sent to the server holds no zeros.
    if (this.missing) this.chosen[id] = Math.min(units, this.missing);
  }

  private toggle({ id, units }: Material): void {
    // A second touch takes back the whole entry, for stones all of their chosen units at once.
    if (this.chosen[id]) delete this.chosen[id];
    else if (this.missing) this.choose(id, units);
    else tipsmanager.instance.refuse(text('enoughTemperMaterials'));
    this.showChoice();
  }

  private chooseAll(): void {
    this.chosen = {};
    // Earlier entries fill the need first: a need of 5 with 3 stones takes all 3 and the first 2
    // weapons.
    for (const { id, units } of this.materials) this.choose(id, units);
    this.showChoice();
  }

  private showChoice(): void {
    this.text_selNum.text = text('temperMaterialsChosen', this.need - this.missing, this.need);
    this.sv_icon.show(this.materials, thingcell, (cell, one) =>
      cell.show(one.record, { count: one.units, isChosen: !!this.chosen[one.id] }, () => this.toggle(one)),
    );
  }
}
