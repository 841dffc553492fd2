import { instantiate, type Node, type Prefab, type SpriteAtlas } from '../../../engine';
import { clientdb, type RowOf } from '../../../foundation/clientdb';
import { takeOut } from '../../../foundation/lists';
import { AssetType } from '../../../foundation/resmanager';
import { gathercache } from '../gathercache';
import { gathercomponent } from '../gathercomponent';
import { GATHER_BATTLE_TYPE, gatherdefine } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import type { Point } from '../geometry';
import type { role } from '../heroes/role';
import { battleitem } from './battleitem';

export const ITEM_ATLAS = 'ui/gather/item/item';
/** Where the first four lie when a monster drops several things. */
// biome-ignore format: one line
const SCATTER = [[-30, 0], [30, 0], [0, 30], [0, -30]];
/** In a run against the gold beast, every drop goes to the player after this many seconds. */
const GOLD_DELAY = 0.5;

/** Rolls what a monster drops, and keeps the pickups on the field. */
export class itemsystem extends gathercomponent {
  node_item!: Prefab;
  item_arrow!: Node;
  itemAtlas: SpriteAtlas | null = null;
  readonly itemList: battleitem[] = [];
  private readonly freeArrows: Node[] = [];

  override onLoad(): void {
    super.onLoad();
    this.register('itemsystem', this);
    this.loadResource(AssetType.SpriteAtlas, ITEM_ATLAS, (_error, atlas) => (this.itemAtlas = atlas));
  }

  override onTimer(dt: number): void {
    for (let i = this.itemList.length - 1; i >= 0 && !gathermanager.instance.pause; i--) this.itemList[i].onTimer(dt);
  }

  createItem({ rewardId, rewardPer }: RowOf<'gathermonster'>, { x, y }: Point): void {
    const dropped = rewardId.filter((_, i) => gathermanager.instance.isChanceHitRand(rewardPer[i]));
    dropped.forEach((id, place) => {
      const row = clientdb.instance.getBaseVoById_not_Clone('gatherfightitem', id);
      const [dx, dy] = (dropped.length > 1 && SCATTER[place]) || [0, 0];
      if (row) this.drop(row).node.setPosition(x + dx, y + dy);
      else console.log(`怪物身上配置的掉落物品 id = ${id} 在fightitem表中没找到`);
    });
  }

  private drop(row: RowOf<'gatherfightitem'>): battleitem {
    const node = gathercache.instance.getRecoverItem() ?? instantiate(this.node_item);
    this.gathercontrol.addNodeToEntity(node);
    const item = node.get(battleitem)!;
    item.itemData = row;
    if (row.ID === gatherdefine.ITEM_TianShu) item.setTianShuArrow(this.createArrow());
    if (gathermanager.instance.battleType === GATHER_BATTLE_TYPE.吞金兽) item.isFollowRole(this.rolesystem.getMyRole()!, GOLD_DELAY);
    this.itemList.push(item);
    return item;
  }

  /** Takes a pickup off the field and into the pool; a collected one first flies to its collector. */
  removeItem(item: battleitem, collector?: role): void {
    takeOut(this.itemList, item);
    const recover = () => gathercache.instance.recoverItem(item.node);
    if (collector) item.flyTo(collector, recover);
    else recover();
  }

  /** A pointer, still hidden. */
  createArrow(): Node {
    const arrow = this.freeArrows.pop() ?? this.item_arrow.clone();
    this.gathercontrol.addNodeToTopEft(arrow);
    return arrow;
  }

  releaseArrow(arrow: Node): void {
    arrow.active = false;
    this.freeArrows.push(arrow);
  }
}
