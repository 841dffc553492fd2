import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { constants } from '../../../rules/constants';
import { showIcon } from '../../../widgets/showicon';
import { tanbaomanager, type tanbaomapdata, type tanbaopointdata } from '../tanbaomanager';
import { isOfOwnGuild, isOwn, showSpot } from './holders';
import type { tip_tanbao_info } from './tip_tanbao_info';

/** A point in the list of its level. */
export class cell_tanbao_pointinfo extends basecomponent {
  btn_cell!: Part<Button>;
  img_ground!: Part<Sprite>;
  img_spot!: Part<Sprite>;
  node_figure!: Part<Node>;
  node_special!: Part<Node>;
  text_output!: Part<Label>;
  text_name!: Part<Label>;
  text_guild!: Part<Label>;
  text_server!: Part<Label>;

  private point!: tanbaopointdata;
  private map!: tanbaomapdata;

  override onLoad(): void {
    super.onLoad();
    this.btn_cell.onClick(() => this.visit());
  }

  getData = (): tanbaopointdata => this.point;
  /** map: the place whose clue has led here. */
  setData(point: tanbaopointdata, map: tanbaomapdata): void {
    this.point = point;
    this.map = map;
    this.node.name = `point_${point.slotId}`;
    showSpot(this, point);
    showIcon(this.text_output, constants.ITEM_CRUISESCORE);
    this.text_output.text = `${text('spotYield')} ${tanbaomanager.instance.getPointCfgBySlotId(point.slotId).xiayiReward}`;
    this.img_ground.path = isOwn(point) ? 'ui/tanbao/tanbao_201' : isOfOwnGuild(point) ? 'ui/tanbao/tanbao_203' : 'ui/tanbao/tanbao_202';
  }

  private visit(): void {
    const { point } = this;
    const hunt = tanbaomanager.instance;
    // a team of the player's may stand here for another clue of the same level
    const mapData = (isOwn(point) && hunt.getMapDataByMapId(point.mapId)) || this.map;
    const open = () => tipsmanager.instance.showTip<tip_tanbao_info>('prefab/tanbao/tip_tanbao_info', { pointData: point, mapData });
    // a team whose time is up has left its point already, so any of them pays it
    if (hunt.isOver(mapData)) askForGoods(this.btn_cell, () => Server.TreasureHunt.rewardMapData(mapData.mapId));
    else if (isOwn(point)) open();
    else if (isOfOwnGuild(point)) tipsmanager.instance.flyMsg(text('ownGuildOnSpot'));
    else if (mapData.teamId) tipsmanager.instance.flyMsg(text('ownTeamOnClue'));
    else open();
  }
}
