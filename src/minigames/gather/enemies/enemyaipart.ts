// The ways in which monsters walk.
import { basepart } from '../entities/basepart';
import { ENEMY_STATUS } from '../gatherdefine';
import { angleTo, distance, face, RAD } from '../geometry';
import type { role } from '../heroes/role';
import type { enemy } from './enemy';

/** Base of the monsters' ways of walking: checks whether the monster may walk, and moves it. */
export class enemyaipart extends basepart<enemy> {
  readonly name: string = '';

  override onTimer(dt: number): void {
    const monster = this.bindEntity;
    if (!monster || monster.isWaitCreate || monster.isRepel || monster.status === ENEMY_STATUS.ATK) return;
    const step = monster.moveSpeed * dt;
    const hero = this.rolesystem.getNearestRole(monster.node);
    if (step <= 0 || !hero || this.hasArrived(hero)) return;
    if (monster.status === ENEMY_STATUS.WAIT) monster.status = ENEMY_STATUS.RUN;
    if (monster.status === ENEMY_STATUS.RUN) this.walk(step, hero, dt);
  }

  protected hasArrived(_hero: role): boolean {
    return false;
  }

  protected walk(_step: number, _hero: role, _dt: number): void {}

  /** Does it stand still, because the launcher that fires next has somebody in range? A boss never does. */
  checkTargetAtkDis(): boolean {
    if (this.bindEntity.enemyData.isBoss) return false;
    const launchers = this.bindEntity.skillPart.fireList;
    let next = launchers.at(0);
    for (const launcher of launchers) if (launcher.time < next!.time) next = launcher;
    return !!next?.isWatkAtk;
  }

  protected turn(angle: number): void {
    const { node, moveDir } = this.bindEntity;
    this.bindEntity.angle = angle;
    moveDir.x = Math.cos(angle * RAD);
    moveDir.y = Math.sin(angle * RAD);
    face(node, moveDir.x < 0);
  }

  protected advance(step: number): void {
    const { node, moveDir } = this.bindEntity;
    if (!this.checkTargetAtkDis()) node.setPosition(node.x + moveDir.x * step, node.y + moveDir.y * step);
  }
}

/** A boss who is further than `off` from his hero walks faster by this share with every second, until he is near again. */
const CHASE = { off: 350, near: 160, gain: 0.15 };

/** Follows the nearest hero, and turns once a second. */
export class enemyaipart1 extends enemyaipart {
  override readonly name = 'enemyaipart1';
  /** The monster backs away from a hero who is nearer than this. */
  keepDis = 0;
  private _updateAngleTime = 0;
  /** A boss's speed as a multiple of his own. */
  private haste = 1;

  protected override hasArrived(hero: role): boolean {
    const { node, circleCollider: own } = this.bindEntity;
    const his = hero.circleCollider;
    const dx = node.x + own.offsetX - hero.node.x - his.offsetX;
    const dy = node.y + own.offsetY - hero.node.y - his.offsetY;
    return dx * dx + dy * dy < (0.8 * (own.radius + his.radius)) ** 2;
  }

  protected override walk(step: number, hero: role, dt: number): void {
    this._updateAngleTime -= dt;
    if (this._updateAngleTime <= 0) {
      this._updateAngleTime = 1;
      const from = this.bindEntity.centerWorldPos;
      const to = hero.centerWorldPos;
      this.turn((angleTo(from, to) + (distance(from, to) < this.keepDis ? 180 : 0)) % 360);
      face(this.bindEntity.node, from.x > to.x);
    }
    if (this.bindEntity.enemyData.isBoss) this.chase(distance(this.bindEntity.node, hero.node), dt);
    this.advance(step * this.haste);
  }

  /** Nobody keeps a boss at a distance for ever: the run's clock waits for the end of their fight. */
  private chase(far: number, dt: number): void {
    if (far > CHASE.off) this.haste += CHASE.gain * dt;
    else if (far < CHASE.near) this.haste = 1;
  }
}

/** Runs straight through where a hero stood when it set out, or would be by now, until it has come far enough. */
export class enemyaipart2 extends enemyaipart {
  override readonly name = 'enemyaipart2';
  private _maxDis = 0;
  private _angle?: number;
  private lead = 0;

  setData(maxDis: number, lead = 0): void {
    this._maxDis = maxDis;
    this.lead = lead;
  }

  protected override walk(step: number, hero: role): void {
    this._angle ??= this.lead ? angleTo(this.bindEntity.centerWorldPos, hero.placeIn(this.lead)) : angleTo(this.bindEntity.node, hero.node);
    this.turn(this._angle);
    this._maxDis -= step;
    if (this._maxDis <= 0) this.bindEntity.status = ENEMY_STATUS.DIE;
    else this.advance(step);
  }
}

const GOAL = { x: 0, y: -640 };
const GATE = { halfWidth: 130, top: -300, bottom: -440 };

/** Makes for the gate below the middle of the map, and gets away there. */
export class enemyaipart3 extends enemyaipart {
  override readonly name = 'enemyaipart3';

  protected override walk(step: number): void {
    const monster = this.bindEntity;
    this.turn(angleTo(monster.node, GOAL));
    const x = monster.node.x + monster.moveDir.x * step;
    const y = monster.node.y + monster.moveDir.y * step;
    if (y <= GATE.bottom || (y <= GATE.top && Math.abs(x) <= GATE.halfWidth)) monster.status = ENEMY_STATUS.MISS;
    this.advance(step);
  }
}
