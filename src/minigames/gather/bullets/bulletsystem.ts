import { takeOut } from '../../../foundation/lists';
import { type AssetOf, AssetType } from '../../../foundation/resmanager';
import type { baseentity } from '../entities/baseentity';
import { gathercomponent } from '../gathercomponent';
import { distance } from '../geometry';
import type { firebase } from '../skills/firebase';
import { BULLET_PARENT_TYPE, type bulletprop } from '../skills/fireprop';
import { type GatherSkillRow, playSkillSound } from '../skills/skillrow';
import type { bullet } from './bullet';

/** The bullets of a run: puts them on the map, ticks them and takes them away. */
export class bulletsystem extends gathercomponent {
  /** The bullets on the map, the oldest first. */
  readonly bulletList: bullet[] = [];
  private readonly kept = new Map<string, unknown>();

  override onLoad(): void {
    super.onLoad();
    this.register('bulletsystem', this);
  }

  /** Loads an asset once and holds it to the end of the run: launchers and bullets come and go too fast to hold what they are made of. */
  keep<K extends AssetType>(kind: K, path: string, use?: (asset: AssetOf<K>) => void): void {
    const known = this.kept.get(path) as AssetOf<K> | undefined;
    if (known) use?.(known);
    else
      this.loadResource(kind, path, (_error, asset) => {
        if (!asset) return;
        this.kept.set(path, asset);
        use?.(asset);
      });
  }

  addBullet<P extends bulletprop>(
    made: bullet<P>,
    owner: baseentity,
    target: baseentity | undefined,
    row: GatherSkillRow,
    group: P,
    launcher?: firebase<P>,
    index = 0,
  ) {
    if (launcher) made.initPos = launcher.fireOriginPos ?? { x: owner.centerWorldPos.x, y: owner.node.y + owner.size.height * group.anchorY };
    made.setData(owner, target, row, group, index);
    this.bulletList.push(made);
    made.node.active = true;
    if (group.parentType === BULLET_PARENT_TYPE.地图顶层) this.gathercontrol.addNodeToTopEft(made.node);
    else this.gathercontrol.addNodeToBtmEft(made.node);
    made.initBullet();
    made.appear();
    for (const { path } of made.figures) if (path) this.keep(AssetType.SkeletonData, path);
    playSkillSound(row.skillMusic2);
  }

  removeBullet(gone: bullet): void {
    takeOut(this.bulletList, gone);
    gone.node.destroy();
  }

  removeBulletBySkillID(skillID: number): void {
    for (let i = this.bulletList.length - 1; i >= 0; i--) if (this.bulletList[i].skillData.skillID === skillID) this.removeBullet(this.bulletList[i]);
  }

  override onTimer(dt: number): void {
    for (let i = this.bulletList.length - 1; i >= 0; i--) this.bulletList[i]?.onTimer(dt);
  }

  /** The figures of bullets stand still while the run does. */
  set paused(isPaused: boolean) {
    for (const one of this.bulletList) one.paused = isPaused;
  }

  /** The opponents of a bullet's owner who are near the bullet and in view. */
  getEnmityListByDis({ bindEntity, node }: bullet, radius: number): baseentity[] {
    const { left, right, bottom, top } = this.mapsystem.getViewValidBound();
    return bindEntity.getFoundList().filter(other => {
      const at = other.centerWorldPos;
      return other.isCanFound && distance(at, node) <= radius && at.x >= left && at.x <= right && at.y >= bottom && at.y <= top;
    });
  }
}
