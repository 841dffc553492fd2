import type { baseentity } from '../entities/baseentity';
import { gathercomponent } from '../gathercomponent';
import { ENTITY_TYPE, FULL } from '../gatherdefine';
import { distance, type Point } from '../geometry';
import { type baseprop, fillProp, SECTION_FIRE_OPPO, type Written } from './fireprop';
import { type GatherSkillRow, playSkillSound } from './skillrow';

/** The buffs of a launcher: at every firing, and when it is gone. */
const BUFFS = { start: 0, end: 1 } as const;

/** Base of the launchers, which give a skill its rhythm. A launcher's node is a child of its owner's; its own children are the templates of bullets. */
export abstract class firebase<P extends baseprop = baseprop> extends gathercomponent {
  /** The property groups of the launcher's layout. */
  propList: Written<P>[] = [];
  bindEntity!: baseentity;
  skillData!: GatherSkillRow;
  /** The property group in use; without one the launcher does nothing. */
  baseProp?: P;
  /** Milliseconds until the next firing. */
  time = 0;
  /** The opponent that the launcher found last. */
  lockEntity?: baseentity;
  /** Where the bullets start, if not at the owner. */
  fireOriginPos?: Point;
  /** Whether an opponent is within reach just now. */
  isWatkAtk = false;
  private _fireID = 0;
  private fired = 0;

  /** A new property group of this launcher's kind, with only the defaults. */
  protected abstract newProp(): P;
  /** Makes the bullets of one firing, and calls done after the last. */
  protected abstract createBullet(group: P, done: () => void): void;

  get fireID(): number {
    return this._fireID;
  }
  /** Chooses the group and starts to count down. Owner and skill must be known. */
  set fireID(id: number) {
    this._fireID = id;
    this.updateProp();
    if (this.baseProp) this.time = this.quickened(this.baseProp.firstTiggerTime);
  }

  updateProp(): void {
    const given = this.propList.findLast(group => (group.id ?? 0) === this._fireID);
    this.baseProp = given && fillProp(this.newProp(), given);
  }

  override onLoad(): void {
    for (const template of this.node.children) template.active = false;
  }

  override onTimer(dt: number): void {
    const group = this.baseProp;
    this.isWatkAtk = false;
    if (!group || this.isSpent(group)) return;
    if (this.time > 0) this.time -= dt * 1000;
    if (group.isCheckTriggerDis && !this.lockOn(group.triggerDis)) return;
    if (this.time > 0) return;
    this.time += this.quickened(group.triggerTime); // added, so that the rhythm doesn't drift
    this.fire(group);
  }

  private quickened(ms: number): number {
    const { coolReduce, atkSpeed } = this.bindEntity.attrPart;
    return ms / (1 + coolReduce / FULL) / (this.skillData.weaponType ? 1 + atkSpeed / FULL : 1);
  }

  private isSpent({ fireCount }: P): boolean {
    return fireCount > 0 && this.fired >= fireCount;
  }

  private lockOn(reach: number): boolean {
    const owner = this.bindEntity;
    const nearest = this.gathercontrol.getMinDisEntity(owner, owner.node);
    if (!nearest || distance(nearest.centerWorldPos, owner.centerWorldPos) > reach) return false;
    this.isWatkAtk = true;
    this.lockEntity = nearest;
    return true;
  }

  private fire(group: P): void {
    const owner = this.bindEntity;
    owner.skillPart.checkSectionFire(this.skillData, group, SECTION_FIRE_OPPO.发射器触发时触发);
    const isLast = ++this.fired === group.fireCount;
    this.checkTriggerBuff(BUFFS.start, owner);
    owner.doAtk(group.isOpenWarn ? group.warnTime : 0);
    this.createBullet(group, () => isLast && owner.skillPart.removeFire(this));
    playSkillSound(this.skillData.skillMusic1);
  }

  checkTriggerBuff(mode: number, entity: baseentity): void {
    const { aBuff, sBuff, eBuff } = this.skillData;
    if (mode === BUFFS.start && entity.type === ENTITY_TYPE.ANIM) {
      const hero = (entity as baseentity & { bindEntity?: baseentity }).bindEntity;
      hero?.buffPart.trigBuffs(aBuff, hero);
    }
    entity.buffPart.trigBuffs(mode === BUFFS.start ? sBuff : eBuff, entity);
  }

  override onDestroy(): void {
    super.onDestroy();
    const owner = this.bindEntity;
    if (!this.baseProp || !owner.isValid || owner.isDead) return;
    this.checkTriggerBuff(BUFFS.end, owner);
    owner.skillPart.checkSectionFire(this.skillData, this.baseProp, SECTION_FIRE_OPPO.发射器销毁时触发);
  }
}
