/*
 * Draws the doors from towermanager and decides on a tap whether the player may enter. onLoad asks
 * the server for the camps' line-ups; Tower.onQuery stores them and emits TOWER_QUERY, and only
 * then do the camps' doors let anybody in. The index in TOWER_TYPES picks the parts of one door
 * out of each list.
 */
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { setting, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { LAMP_TOWER, TOWER_TYPES } from '../../../rules/challenges';
import { C } from '../../../rules/colours';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { towermanager } from './towermanager';

/**
 * The tint of a door that is shut today or still locked.
 */
const DUSK = '#7d8c94';

/** The doors of the four towers, each with the days on which it opens. */
export class towermainview extends baseview {
  node_top!: Part<basetopview>;
  img_door!: Part<Sprite[]>;
  Text_title!: Part<Label[]>;
  text_floor!: Part<Label[]>;
  text_time!: Part<Label[]>;
  point!: Part<Node[]>;
  btn!: Part<Button[]>;
  btn_click!: Part<Button[]>;

  /** Whether the camps' line-ups have come from the server. */
  private _isGetData = false;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.TOWER_MAIN);
    for (const [i, type] of TOWER_TYPES.entries()) this.btn_click[i].onClick(() => this.enter(type));
    // The line-ups are already in towermanager when this event comes, so a flag is enough.
    this.addEvt(NET_EVT.TOWER_QUERY, () => {
      this._isGetData = true;
    });
    this.keepDrawn(this.refresh);
    this.keepAsked(() => Server.Tower.query());
  }

  private refresh(): void {
    const towers = towermanager.instance;
    for (const [i, type] of TOWER_TYPES.entries()) {
      const { towerName, openDesc } = towers.getTypeRow(type);
      // The day is that of the server's clock, not of the phone.
      const isOpen = towers.isOpenToday(type) && towers.isUnlocked(type);
      this.Text_title[i].text = towerName;
      this.text_floor[i].text = text('towerFloorReached', towers.getTowerDB(type).floor);
      this.text_time[i].text = openDesc;
      this.text_time[i].color = isOpen ? C.light : C.short;
      this.img_door[i].color = isOpen ? '#ffffff' : DUSK;
      // Only the arrow is switched off. The touch area over the whole door stays alive, so that a
      // tap on a shut door still tells the reason.
      this.btn[i].interactable = isOpen;
      this.point[i].active = towers.hasWaiting(type);
    }
  }

  /**
   * The first hindrance found is the one told: the player's level, then line-ups that haven't
   * come, then the day. The Lamp Tower passes the first two at once, as it is always unlocked and
   * doesn't use the camps' line-ups.
   */
  private enter(type: number): void {
    const towers = towermanager.instance;
    if (!towers.isUnlocked(type)) scenemanager.instance.tellOpening(setting('open_lv_racetower'));
    else if (type !== LAMP_TOWER && !this._isGetData) tipsmanager.instance.flyMsg(text('towerDoorSticking'));
    else if (!towers.isOpenToday(type)) tipsmanager.instance.flyMsg(towers.getTypeRow(type).openDesc);
    else scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.TOWER, { type });
  }
}
