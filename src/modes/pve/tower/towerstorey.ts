import { type Label, type Node, type Part, type Sprite, screen } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { goodsOf } from '../../../rules/eventgoods';
import type { c_icon } from '../../../widgets/icons/c_icon';
import type { stand } from '../pieces/stand';
import { type TowerFloorRow, towermanager } from './towermanager';

/** The room above the design from which on the upper floor's number isn't behind the title bar. */
const HEAD = 90;
/** The tint and opacity of the floors above the next one, which lie in the dark. */
const UNLIT = { house: '#66737f', foe: 170 };

/** One storey of a tower: its number, who waits there, and the gift at his feet. */
export class towerstorey extends basecomponent {
  img_house!: Part<Sprite>;
  foe!: Part<stand>;
  node_plaque!: Part<Node>;
  text_floor!: Part<Label>;
  node_box!: Part<Node>;
  icon_box!: Part<c_icon>;

  /** ahead: how many floors above the highest one cleared. */
  show(type: number, ahead: number): void {
    const towers = towermanager.instance;
    const row = towers.getFloor(type, towers.getTowerDB(type).floor + ahead);
    this.img_house.path = `ui/tower/storey_${type}`;
    // below the first floor stands the gate house
    this.img_house.node.active = !!row || !ahead;
    this.img_house.color = ahead > 1 ? UNLIT.house : '#ffffff';
    const isInSight = ahead === 1 || ahead === 2;
    this.foe.show(ahead <= 2 ? (row?.monsterID ?? 0) : 0);
    this.foe.node.opacity = ahead > 1 ? UNLIT.foe : 255;
    this.node_plaque.active = ahead === 1 || (ahead === 2 && screen.above >= HEAD);
    this.text_floor.text = row ? text('floorNumber', row.floor) : text('onlySkyAbove');
    this.node_box.active = isInSight && !!row;
    if (row) this.showGift(row);
  }

  private showGift(row: TowerFloorRow): void {
    const gifts = goodsOf(row, 'reward', 'num').map(([id, count]) => ({ id, count }));
    this.icon_box.setItemId(row.reward1);
    this.icon_box.setCount(row.num1);
    this.icon_box.enableIconClick(() => tipsmanager.instance.showRewardPreviewTip(text('floorRewards'), gifts));
  }
}
