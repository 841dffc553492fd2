import { Collider, Skeleton } from '../../../engine';
import { takeOut } from '../../../foundation/lists';
import { baseentity } from '../entities/baseentity';
import { gathercomponent } from '../gathercomponent';
import { COLLIDER_TYPE, ENTITY_TYPE, FULL, gatherdefine } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import type { Point } from '../geometry';
import { type bulletprop, FIRE_TARGET_TYPE, SECTION_FIRE_OPPO } from '../skills/fireprop';
import { warn } from '../skills/firewarn';
import { type GatherSkillRow, playSkillSound } from '../skills/skillrow';

const REPEL_SECONDS = 1;

/** Base of whatever a launcher puts on the map: its side, its life, its warning and its hits. The kinds say where it goes. */
export class bullet<P extends bulletprop = bulletprop> extends gathercomponent {
  bindEntity!: baseentity;
  lockEntity?: baseentity;
  skillData!: GatherSkillRow;
  initPos: Point = { x: 0, y: 0 };
  /** The skeletons of the bullet's node and of its children. */
  figures: Skeleton[] = [];
  protected group!: P;
  /** The bullet's index within its firing. */
  protected index = 0;
  /** Milliseconds of life left. */
  private life = 0;
  private sinceHit = 0;
  private isWaiting = false;
  private readonly contacts: Collider[] = [];

  setData(owner: baseentity, target: baseentity | undefined, row: GatherSkillRow, group: P, index: number): void {
    this.bindEntity = owner;
    this.lockEntity = target;
    this.skillData = row;
    this.group = group;
    this.index = index;
  }

  /** Called when the bullet has been put on the map. */
  initBullet(): void {
    const { node, group } = this;
    const { buletScale, skillTime } = this.bindEntity.attrPart;
    const scale = group.scale * (1 + buletScale / FULL);
    node.setPosition(this.initPos.x, this.initPos.y);
    node.setScale(node.scaleX * scale, node.scaleY * scale);
    this.life = group.lifeTime * (1 + skillTime / FULL);
    this.figures = [node, ...node.children].flatMap(part => part.getAll(Skeleton));
    const collider = this.get(Collider);
    if (collider) {
      collider.group = this.hurtsMonsters ? COLLIDER_TYPE.ROLE_BULLET : COLLIDER_TYPE.ENEMY_BULLET;
      collider.onBegin((self, other) => this.onContactBegin(self, other));
      collider.onEnd((self, other) => this.onContactEnd(self, other));
    }
    this.reach(SECTION_FIRE_OPPO.子弹生成时触发);
  }

  private get hurtsMonsters(): boolean {
    const { type } = this.bindEntity;
    const isOfHeroes = type === ENTITY_TYPE.ROLE || type === ENTITY_TYPE.ANIM;
    return isOfHeroes !== (this.skillData.fireTarget === FIRE_TARGET_TYPE.友方);
  }

  /** Shows the group's warning, if it has one; the bullet stays away until that is over. */
  protected warnFirst(angle: number): void {
    const { node, group } = this;
    if (!group.isOpenWarn) return;
    this.isWaiting = true;
    node.active = false;
    warn(group, node, { size: group.warnSize, angle, position: node }, () => {
      this.isWaiting = false;
      if (this.isValid) this.appear();
    });
  }

  /** Warnings and volleys go on while the run is paused; what appears then hits nobody before the run resumes. */
  appear(): void {
    const { pause } = gathermanager.instance;
    this.paused = pause;
    if (pause) this.arm(false);
    this.node.active = !this.isWaiting;
  }

  set paused(isPaused: boolean) {
    for (const figure of this.figures) figure.paused = isPaused;
    if (!isPaused) this.arm(true);
  }

  private arm(isArmed: boolean): void {
    const collider = this.get(Collider);
    if (collider) collider.enabled = isArmed;
  }

  // ---- time ----

  /** Hits the entities that stay inside the bullet again, every hurtDelay. */
  override onTimer(dt: number): void {
    const { hurtDelay } = this.group;
    if (hurtDelay <= 0) return;
    this.sinceHit += dt * 1000;
    if (this.sinceHit < hurtDelay) return;
    this.sinceHit -= hurtDelay;
    for (const other of this.contacts.toReversed()) {
      const entity = other.isValid && other.get(baseentity);
      if (entity) this.cacudamage(entity);
    }
  }

  /** Counts the bullet's life down, once the warning is over. Returns whether it acts in this tick. */
  protected age(dt: number): boolean {
    if (this.isWaiting) return false;
    this.life -= dt * 1000;
    if (this.life <= 0) this.remove();
    return this.life > 0;
  }

  protected remove(): void {
    this.bulletsystem.removeBullet(this);
  }

  override onDestroy(): void {
    super.onDestroy();
    this.reach(SECTION_FIRE_OPPO.子弹销毁时触发);
  }

  private reach(moment: number): void {
    this.bindEntity.skillPart.checkSectionFire(this.skillData, this.group, moment, this.node);
  }

  // ---- hits ----

  onContactBegin(_self: Collider, other: Collider): void {
    const entity = other.get(baseentity);
    if (!entity || entity.isDead) return;
    if (!this.contacts.includes(other)) this.contacts.push(other);
    this.cacudamage(entity);
  }

  onContactEnd(_self: Collider, other: Collider): void {
    takeOut(this.contacts, other);
  }

  cacudamage(entity: baseentity): void {
    const { bindEntity: owner, group, skillData } = this;
    if (!group.isCheckDamage) return;
    if (group.repel > 0 && !entity.buffPart.isImmunityByType(gatherdefine.IM_HITBACK, owner)) entity.repel(owner, group.repel, REPEL_SECONDS);
    this.gathercontrol.cacudamage(owner, entity, skillData);
    this.checkTriggerBuff(entity);
    this.reach(SECTION_FIRE_OPPO.子弹命中后触发);
    playSkillSound(skillData.skillMusic3);
  }

  checkTriggerBuff(entity: baseentity): void {
    entity.buffPart.trigBuffs(this.skillData.hBuff, this.bindEntity);
  }
}
