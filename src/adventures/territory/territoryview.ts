/*
 * Draws the Homestead from the state that territorymanager keeps, and sends the request to collect
 * from all buildings at once. Loading wires the buttons; starting registers the drawing, the query
 * to the server and a redraw each second. The screen holds no game state of its own, so each
 * redraw reads the manager afresh.
 */
import type { Button, Label, Node, Part } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { setting, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { playerdata } from '../../main/player/playerdata';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { EVERY_BUILDING } from '../../rules/homestead';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { territoryitem } from './territoryitem';
import { territorymanager } from './territorymanager';

/** The Homestead's nine places, with the ways to build and to collect all at once. */
export class territoryview extends baseview {
  node_top!: Part<basetopview>;
  place!: Part<territoryitem[]>;
  text_count!: Part<Label>;
  text_free!: Part<Label>;
  btn_list!: Part<Button>;
  point_list!: Part<Node>;
  btn_all!: Part<Button>;
  point_all!: Part<Node>;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.TERRITORY);
    this.btn_list.onClick(() => tipsmanager.instance.showTerritoryProduceTip());
    this.btn_all.onClick(() => this.harvestAll());
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
    this.keepAsked(() => Server.Territory.query());
    // A harvest ripens by the clock, without a new record from the server, so the red point would
    // lag behind if only new data caused a redraw.
    this.eachSecond(this.redraw);
  }

  private updateView(): void {
    const homestead = territorymanager.instance;
    // Building 1 stands at place[0]. The prefab has nine places, so the table's highest
    // territoryNum must not exceed 9.
    for (const id of homestead.getNumbers()) this.place[id - 1].show(id);
    this.text_count.text = `${text('buildingCount')}${homestead.getUnlocked().length}/${homestead.getTerritoryDataCount()}`;
    this.text_free.text = `${text('freeSpeedUps')}${homestead.getSpeedNum()}`;
    this.btn_all.node.active = playerdata.instance.getMyVipLevel() >= setting('territory_harvest_vip_lv');
    this.point_all.active = homestead.canHarvest();
    this.point_list.active = homestead.isProduceTipRedpoint();
  }

  private harvestAll(): void {
    // This check also marks the first building whose time is up as ready. With none, the player
    // gets a message and no request is sent.
    if (!territorymanager.instance.canHarvest()) {
      tipsmanager.instance.refuse(text('nothingToCollectYet'));
      return;
    }
    audiomanager.instance.playEffect(AudioConfig.UI_DIANJI_2);
    askForGoods(this.btn_all, () => Server.Territory.harvest(EVERY_BUILDING));
  }
}
